import { setBackgroundColorAsync } from "expo-system-ui";
import { Appearance as System } from "react-native";
import type { Appearance, ColorScheme } from "./types";

const toColorScheme = (preference: unknown): ColorScheme => (preference === "dark" ? "dark" : "light");

export const appearance = {
  getColorScheme: () => toColorScheme(System.getColorScheme()),
  setColorScheme: (colorScheme) => System.setColorScheme(colorScheme),
  setGround(color) {
    // It fails when the app has just been left, and is seen by nobody then.
    setBackgroundColorAsync(color).catch(() => {});
  },
  subscribe(listener) {
    const subscription = System.addChangeListener(({ colorScheme }) => listener(toColorScheme(colorScheme)));
    return () => subscription.remove();
  },
} satisfies Appearance;
