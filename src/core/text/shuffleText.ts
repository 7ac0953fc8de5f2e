import { cutWords } from "./cutWords";

/** The words of a text in random order. */
export function shuffleText(text: string): string[] {
  const words = cutWords(text).map(({ word }) => word);
  for (let last = words.length - 1; last > 0; last--) {
    const other = Math.floor(Math.random() * (last + 1));
    [words[last], words[other]] = [words[other]!, words[last]!];
  }
  return words;
}
