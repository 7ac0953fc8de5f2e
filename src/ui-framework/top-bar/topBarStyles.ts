import type { TextStyle, ViewStyle } from "react-native";
import { config } from "@/core/config/config";

const { light, dark, azure, lightPrimaryColor, blue1 } = config.styles;

/** What a screen's option set may change of the bar. */
export interface TopBarStyles {
  title: TextStyle;
  /** Text and icons of buttons. */
  button: TextStyle;
  /** Points, streak and coins. */
  number: TextStyle;
  /** The ring of today's goal, and what fills it. */
  track: ViewStyle;
  fill: TextStyle;
  /** The round button of the day's check-in. */
  checkIn: ViewStyle;
  touchable: ViewStyle;
  touchable_text: TextStyle;
}

export const topBarStyles: { light: TopBarStyles; dark: TopBarStyles } = {
  light: {
    title: { color: light.highEmphasis },
    button: { color: light.secondaryTextColor },
    number: { color: light.highEmphasis },
    track: { borderColor: light.secondaryBorderColor },
    fill: { color: azure },
    checkIn: { backgroundColor: blue1 },
    touchable: { backgroundColor: light.background3 },
    touchable_text: { color: light.secondaryTextColor },
  },
  dark: {
    title: { color: dark.highEmphasis },
    button: { color: dark.secondaryTextColor },
    number: { color: dark.highEmphasis },
    track: { borderColor: dark.secondaryBorderColor },
    fill: { color: lightPrimaryColor },
    checkIn: { backgroundColor: dark.threeBg },
    touchable: { backgroundColor: dark.quietBackgroundColor },
    touchable_text: { color: dark.secondaryTextColor },
  },
};
