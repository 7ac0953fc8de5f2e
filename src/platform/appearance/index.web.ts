import type { Appearance, ColorScheme } from "./types";

const dark = window.matchMedia("(prefers-color-scheme: dark)");
const getColorScheme = (): ColorScheme => (dark.matches ? "dark" : "light");

export const appearance = {
  getColorScheme,
  setColorScheme(colorScheme) {
    document.documentElement.style.colorScheme = colorScheme === "auto" ? getColorScheme() : colorScheme;
    // The browser's own bar takes the colour that the page now has.
    const { backgroundColor } = getComputedStyle(document.body);
    document.querySelector("meta[name=theme-color]")?.setAttribute("content", backgroundColor);
  },
  subscribe(listener) {
    const tell = () => listener(getColorScheme());
    dark.addEventListener("change", tell);
    return () => dark.removeEventListener("change", tell);
  },
} satisfies Appearance;
