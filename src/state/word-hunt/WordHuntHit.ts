import type { DialogLine, VideoRecord } from "../video/VideoRecord";

/** A place in a video where the word is spoken, as the service answers it. */
export interface WordHuntHit {
  _id: string;
  [field: string]: unknown;
}

/** A video in which the text is spoken, with the first lines that hold it. */
export interface Hit extends WordHuntHit {
  title: string;
  image: string;
  video?: VideoRecord["video"];
  totalHits: number;
  hits: readonly DialogLine[];
}
