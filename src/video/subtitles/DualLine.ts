import type { DialogLine } from "@/state/video/VideoRecord";

/** A subtitle line with its translation. */
export interface DualLine extends DialogLine {
  /** Empty where nobody has translated it, or where its translation stands with another line. */
  translation: string;
  /** All that runs while the line is said, also what began with the line before. */
  heardTranslation: string;
}
