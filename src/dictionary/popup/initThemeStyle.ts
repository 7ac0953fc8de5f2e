import { Theme } from "@/core/enums/Theme";
import { popupColorReader } from "@/core/theme/popupColorReader";

export type PopupColors = (typeof popupColorReader)[number];

/** The look that the learner chose in a reader; elsewhere the card follows the theme. */
export const initThemeStyle = (
  theme: Theme,
  id = theme === Theme.LIGHT ? "color_1" : "color_3",
): PopupColors => popupColorReader.find((colors) => colors.id === id) ?? popupColorReader[0];
