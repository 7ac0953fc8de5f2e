/** A line of a photo, and its box in pixels of the upright photo. */
export interface RecognizedLine {
  text: string;
  left: number;
  top: number;
  width: number;
  height: number;
}

/** Reads a photo with Latin letters. Gives its lines in the order of reading; none when nothing can be read. */
export type RecognizeText = (photo: string) => Promise<RecognizedLine[]>;
