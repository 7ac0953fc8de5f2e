/** How one word of an expected text was said. */
export interface SpokenWord {
  /** With the blank that follows it. */
  value: string;
  /** As the text writes it. */
  oriValue: string;
  /** From 0 to 1. */
  point: number;
  isCorrect: boolean;
  /** How many characters of `value` the points stand for. */
  incorrectNum: number;
  isSelected: boolean;
}

export const mapToOldData = (words: readonly { value: string; point: number }[]): SpokenWord[] =>
  words.map(({ value: word, point }, index) => {
    const value = index < words.length - 1 ? `${word} ` : word;
    return {
      value,
      oriValue: word,
      point,
      isCorrect: point === 1,
      incorrectNum: Math.round(point * value.length),
      isSelected: false,
    };
  });
