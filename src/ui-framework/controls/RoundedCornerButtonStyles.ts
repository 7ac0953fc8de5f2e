/*
 * Builds the styles of solid and outlined buttons on top of those of the text button. `baseStyles`
 * first asks `textButtonStyles` for height, padding and font with the same scale and size, then
 * lays the corners, the ground or border and the text colour over them.
 */
import type { ButtonSize } from "@/core/enums/ButtonSize";
import type { Layout } from "../styles/Layout";
import { paint } from "../styles/paint";
import { type ByBreakpoints, ResponsiveStyleSheet, type Scale } from "../styles/ResponsiveStyleSheet";
import { getButtonMetric } from "./getButtonMetric";
import { type ButtonEntry, textButtonStyles } from "./TextButtonStyles";

interface RoundedCornerButtonOptions {
  kind: "solid" | "outline";
  size: ButtonSize;
  /**
   * Used as given, while the border width goes through `scale`.
   */
  borderRadius: number;
  /**
   * Read only for the solid kind; an outline leaves it out.
   */
  backgroundColor?: string;
  textColor: string;
}

class RoundedCornerButtonStyles extends ResponsiveStyleSheet<ButtonEntry, RoundedCornerButtonOptions> {
  override baseStyles(
    scale: Scale,
    byBreakpoints: ByBreakpoints,
    layout: Layout,
    { kind, size, borderRadius, backgroundColor, textColor }: RoundedCornerButtonOptions,
  ) {
    const text = textButtonStyles.baseStyles(scale, byBreakpoints, layout, { size, fontWeight: "bold" });
    const isSolid = kind === "solid";
    const ground = isSolid
      ? { backgroundColor }
      : { borderWidth: scale(this.getBorderWidthBySize(size)), borderColor: textColor };
    // The spread stands first so that the entries below replace it. `disabledTextStyle` is the one
    // that stays as the text button has it.
    return {
      ...text,
      buttonStyle: { ...text.buttonStyle, borderRadius, ...ground },
      textStyle: { ...text.textStyle, color: textColor },
      disabledButtonStyle: isSolid ? { backgroundColor: paint.disabled } : { borderColor: paint.disabled },
    };
  }

  getBorderWidthBySize = (size: ButtonSize) => getButtonMetric("borderWidth", size);
}

export const roundedCornerButtonStyles = new RoundedCornerButtonStyles();
