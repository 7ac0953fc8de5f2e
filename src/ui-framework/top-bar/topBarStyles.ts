import type { TextStyle, ViewStyle } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { getPalette } from "../styles/getPalette";

const light = getPalette(Theme.LIGHT);
const dark = getPalette(Theme.DARK);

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
    title: { color: light.text },
    button: { color: light.secondaryText },
    number: { color: light.text },
    track: { borderColor: light.outline },
    fill: { color: light.accentText },
    checkIn: { backgroundColor: light.tint },
    touchable: { backgroundColor: light.quiet },
    touchable_text: { color: light.secondaryText },
  },
  dark: {
    title: { color: dark.text },
    button: { color: dark.secondaryText },
    number: { color: dark.text },
    track: { borderColor: dark.outline },
    fill: { color: dark.accentText },
    checkIn: { backgroundColor: dark.tint },
    touchable: { backgroundColor: dark.quiet },
    touchable_text: { color: dark.secondaryText },
  },
};
