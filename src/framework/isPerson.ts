/** Whether a person sits there: a computer's seat is named "Computer" and its number. */
export function isPerson(name: string): boolean {
  return name !== "" && !/^Computer([2-9]|10)$/.test(name);
}
