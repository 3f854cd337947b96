/** Weights along a seat's own way, from its first point to its last; "5*3" stands for three fives. */
export const row = (words: string): readonly number[] =>
  words.split(" ").flatMap((word) => {
    const [weight, times = 1] = word.split("*").map(Number);
    return Array<number>(times).fill(weight);
  });
