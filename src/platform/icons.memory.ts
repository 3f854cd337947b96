export async function loadIconFonts(): Promise<void> {}
