import type { ReactElement } from "react";
import type { ColorValue } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import type { ButtonStyles } from "../../controls/ButtonStyles";
import type { Layout } from "../../styles/Layout";

/** A button of a dialog. Openers dismiss the dialog in `onPress` when it should go. */
export interface DialogButtonRecord {
  testID?: string;
  text?: string;
  onPress?(): void;
  styles?(theme: Theme, screenLayout: Layout): ButtonStyles;
  /** Wins over every other colour of the label. */
  color?: ColorValue;
  numberOfLines?: number;
  /** Its kind in choice dialogs. */
  type?: "cancel" | "delete" | "save" | "border" | "text";
  icon?: ReactElement;
  iconPosition?: "left" | "right";
  disabled?: boolean;
}
