import type { PictureSource } from "@/core/theme/PictureSource";

export interface SelectionMenuItemRecord {
  testID?: string;
  text: string;
  /** Openers dismiss the menu here. */
  onPress(): void;
  icon?: PictureSource;
  /** The country whose flag stands before the label. */
  flag?: string;
}
