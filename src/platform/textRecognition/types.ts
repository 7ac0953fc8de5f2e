/** Reads the text in a photo with Latin letters. Gives its paragraphs or lines; empty when there is none. */
export type RecognizeText = (photo: string) => Promise<string>;
