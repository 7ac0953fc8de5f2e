import type { Drawing } from "@/core/theme/PictureSource";

/** One of the answers to choose from. */
export interface CourseChoice {
  text: string;
  /** The address of a picture. */
  image?: string;
  /** A picture that the app brings along. */
  drawing?: Drawing;
  /** The address of a recording. */
  audio?: string;
  /** Shown once it was chosen. */
  explain?: string;
  isCorrect: boolean;
}
