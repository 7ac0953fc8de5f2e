/*
 * Reads the scheme from a single media query and writes the app's own choice onto the root
 * element, so that choice never changes what getColorScheme answers.
 */
import type { Appearance, ColorScheme } from "./types";

const dark = window.matchMedia("(prefers-color-scheme: dark)");
const getColorScheme = (): ColorScheme => (dark.matches ? "dark" : "light");

export const appearance = {
  getColorScheme,
  setColorScheme(colorScheme) {
    // "auto" is resolved at this moment, so a later change of the system needs another call.
    document.documentElement.style.colorScheme = colorScheme === "auto" ? getColorScheme() : colorScheme;
  },
  setGround(color) {
    document.documentElement.style.background = color;
    // The browser's own bar.
    document.querySelector("meta[name=theme-color]")?.setAttribute("content", color);
  },
  subscribe(listener) {
    const tell = () => listener(getColorScheme());
    dark.addEventListener("change", tell);
    return () => dark.removeEventListener("change", tell);
  },
} satisfies Appearance;
