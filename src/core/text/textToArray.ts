import { cutWords } from "./cutWords";

export interface ReadAloudPiece {
  word: string;
  /** Where the piece begins in the text. */
  index: number;
  /** Present on words, absent on what stands between them. */
  dID?: string;
}

/** Pieces that cover the text in order: words, and before, between and after them the gaps, which may be empty. */
export async function textToArray(text = "", languageCode = ""): Promise<ReadAloudPiece[]> {
  const pieces: ReadAloudPiece[] = [];
  let end = 0;
  for (const { word, index } of cutWords(text, languageCode)) {
    pieces.push({ word: text.slice(end, index), index: end }, { word, index, dID: "" });
    end = index + word.length;
  }
  return [...pieces, { word: text.slice(end), index: end }];
}
