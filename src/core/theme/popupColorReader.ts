/*
 * Spreads five colours over the many named parts of the look-up card, once for each look, when the
 * module loads.
 */
import { styles } from "../config/styles";
import { fade } from "./changeColor";

/**
 * `accent` and `quiet` go through `fade`, which throws for anything but #RRGGBB or #RRGGBBAA.
 * Taking away 0.9 leaves a tenth: "#8A4B12" becomes rgba(138, 75, 18, 0.1) in the footer.
 */
const createTheme = (
  id: string,
  ground: string,
  text: string,
  quiet: string,
  accent: string,
  tagGround: string,
) => ({
  id,
  value: ground,
  backgroundColor: ground,
  tagGround,
  titleColor: text,
  definition: text,
  example: quiet,
  pronunColor: quiet,
  posColor: accent,
  footerBGColor: fade(accent, 0.9),
  footerText: text,
  iconFooterColor: accent,
  progressFill: accent,
  progressFull: fade(quiet, 0.7),
  thumbColor: accent,
  wordBookArrow: quiet,
  wordbookText: text,
});

const { light, dark } = styles;

/** The looks of the look-up card that readers choose from: paper, warm paper and night. */
export const popupColorReader = [
  createTheme(
    "color_1",
    light.primaryBackgroundColor,
    light.primaryTextColor,
    light.secondaryTextColor,
    styles.azure,
    light.background3,
  ),
  createTheme("color_2", "#FBF1DC", "#3B2F1E", "#6B5A41", "#8A4B12", "#F0E0BF"),
  createTheme(
    "color_3",
    dark.primaryBackgroundColor,
    dark.primaryTextColor,
    dark.secondaryTextColor,
    styles.lightPrimaryColor,
    dark.quietBackgroundColor,
  ),
] as const;
