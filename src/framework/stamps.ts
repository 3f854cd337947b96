const two = (n: number): string => String(n).padStart(2, "0");

/** Stands before every line of the chat. */
export function getCTime(): string {
  const now = new Date();
  return `<${two(now.getHours())}:${two(now.getMinutes())}:${two(now.getSeconds())}>`;
}

/** Stands before every match in the local results. */
export function getCDateTime(now = new Date()): string {
  const date = `${two(now.getDate())}.${two(now.getMonth() + 1)}.${now.getFullYear()}`;
  return `<${date} ${two(now.getHours())}:${two(now.getMinutes())}>`;
}
