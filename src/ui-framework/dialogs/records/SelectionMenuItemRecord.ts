import type { ColorValue } from "react-native";
import type { PictureSource } from "@/core/theme/PictureSource";

export interface SelectionMenuItemRecord {
  testID?: string;
  text: string;
  /** Openers dismiss the menu here. */
  onPress(): void;
  icon?: PictureSource;
  /** In menus of sets: the country whose flag stands for the language that the set teaches. */
  flag?: string;
  textColor?: ColorValue;
}
