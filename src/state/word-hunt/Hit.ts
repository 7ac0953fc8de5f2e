import type { DialogLine, VideoRecord } from "../video/VideoRecord";
import type { WordHuntHit } from "./WordHuntHit";

/** A video in which the text is spoken, with the first lines that hold it. */
export interface Hit extends WordHuntHit {
  title: string;
  image: string;
  video?: VideoRecord["video"];
  totalHits: number;
  hits: readonly DialogLine[];
}
