/** A whole number between the two, which may come too. */
export const getRandomInt = (from: number, to: number): number =>
  Math.floor(from + Math.random() * (to - from + 1));
