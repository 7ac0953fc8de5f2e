import type { DialogLine } from "@/state/video/VideoRecord";

/** A subtitle line with its translation. */
export interface DualLine extends DialogLine {
  /** Empty where nobody has translated it. */
  translation: string;
}
