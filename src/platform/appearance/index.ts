import { Appearance as System } from "react-native";
import type { Appearance, ColorScheme } from "./types";

const toColorScheme = (preference: unknown): ColorScheme => (preference === "dark" ? "dark" : "light");

export const appearance = {
  getColorScheme: () => toColorScheme(System.getColorScheme()),
  setColorScheme: (colorScheme) => System.setColorScheme(colorScheme),
  subscribe(listener) {
    const subscription = System.addChangeListener(({ colorScheme }) => listener(toColorScheme(colorScheme)));
    return () => subscription.remove();
  },
} satisfies Appearance;
