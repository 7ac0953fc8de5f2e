import type { DialogLine } from "@/state/video/VideoRecord";
import type { WordHuntHit } from "@/state/wordHunt/ObservableWordHuntStore";

/** A video in which the text is spoken, with the first lines that hold it. */
export interface Hit extends WordHuntHit {
  title: string;
  image: string;
  totalHits: number;
  hits: readonly DialogLine[];
}
