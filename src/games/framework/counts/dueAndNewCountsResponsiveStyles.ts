/*
 * Defines the look of the counts in three parts: a base whose least height follows the scale it is
 * given, and a light and a dark part that each add the text colour from their theme's palette.
 */
import { Theme } from "@/core/enums/Theme";
import { defineStyleSheet } from "@/ui-framework/styles/defineStyleSheet";
import { getPalette } from "@/ui-framework/styles/getPalette";

export const dueAndNewCountsResponsiveStyles = defineStyleSheet({
  baseStyles: (scale) => ({
    container: { flexDirection: "row", justifyContent: "center", minHeight: scale(44), alignItems: "center" },
    sentence: { flexShrink: 1, flexDirection: "row", flexWrap: "wrap", justifyContent: "center" },
    // Its reach lies over the words beside it.
    count: { zIndex: 1 },
    counts: { textAlign: "center" },
    highlighted_count: { color: "#66BB6A" },
  }),
  lightStyles: () => ({ counts: { color: getPalette(Theme.LIGHT).secondaryText } }),
  darkStyles: () => ({ counts: { color: getPalette(Theme.DARK).secondaryText } }),
});
