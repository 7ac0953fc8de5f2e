export interface Character {
  text: string;
  /** Has to be found; anything else is shown. */
  isLetter: boolean;
}

/** The characters of a term as a reader counts them: an accent belongs to its letter. */
export const splitLetters = (term: string): Character[] =>
  (term.normalize("NFC").match(/\P{M}\p{M}*/gu) ?? []).map((text) => ({
    text,
    isLetter: /[\p{L}\p{N}]/u.test(text),
  }));
