/*
 * Styles the example screen: a style class made from the secondary screen's for this screen name,
 * and a sheet for the page's content and its form row.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { createScreenStyles } from "../../styles/createScreenStyles";
import { defineStyleSheet } from "../../styles/defineStyleSheet";
import { SecondaryScreenStyle } from "../../styles/SecondaryScreenStyle";

export const ExampleScreenStyle = createScreenStyles(SecondaryScreenStyle, ScreenName.EXAMPLE_SCREEN);

export const exampleScreenResponsiveStyles = defineStyleSheet({
  // The row aligns its children at the top, so the button's margin counts from the field's upper
  // edge. That margin is fixed, while the gap and padding go through `scale`.
  baseStyles: (scale, byBreakpoints) => ({
    content: { flex: 1, paddingHorizontal: byBreakpoints([16, 56, 106, 196]) },
    form: { flexDirection: "row", alignItems: "flex-start", gap: scale(12), paddingVertical: scale(16) },
    field: { flex: 1 },
    // Level with the field, below its label.
    button: { marginTop: 22 },
  }),
});
