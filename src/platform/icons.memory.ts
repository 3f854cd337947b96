export async function loadIconFonts(): Promise<void> {}

export const MaterialCommunityIcons = (): null => null;
