import type { IconPicture } from "@/core/theme/PictureSource";

/** An action of a menu. Its label is its key: no two in one menu are the same. */
export interface ActionMenuItemRecord {
  testID?: string;
  text: string;
  /** Openers dismiss the menu here. */
  onPress(): void;
  icon?: IconPicture["icon"];
  textColor?: string;
}
