import type { TextStyle, ViewStyle } from "react-native";

/** What a `DefaultButton` looks like. The style sheets of buttons make it. */
export interface ButtonStyles {
  buttonStyle?: ViewStyle;
  textStyle?: TextStyle;
  disabledButtonStyle?: ViewStyle;
  disabledTextStyle?: TextStyle;
}
