/*
 * Works out the height, side padding, font size and colours of a button from its size and font
 * weight. `roundedCornerButtonStyles` calls `baseStyles` on the instance exported here and builds
 * on the result, so a change to these measures reaches the solid and outlined buttons too.
 */
import type { ButtonSize } from "@/core/enums/ButtonSize";
import type { Layout } from "../styles/Layout";
import { paint } from "../styles/paint";
import { type ByBreakpoints, ResponsiveStyleSheet, type Scale } from "../styles/ResponsiveStyleSheet";
import type { ButtonStyles } from "./ButtonStyles";
import { getButtonMetric } from "./getButtonMetric";

interface TextButtonOptions {
  size: ButtonSize;
  fontWeight: "normal" | "bold";
}

/**
 * Taken from the keys of `ButtonStyles`, so the entries are named in one place.
 */
export type ButtonEntry = keyof ButtonStyles;

class TextButtonStyles extends ResponsiveStyleSheet<ButtonEntry, TextButtonOptions> {
  /**
   * Breakpoints and layout aren't used, but must keep their places because the options come
   * fourth.
   */
  override baseStyles(
    scale: Scale,
    _by: ByBreakpoints,
    _size: Layout,
    { size, fontWeight }: TextButtonOptions,
  ) {
    return {
      buttonStyle: {
        height: scale(this.getHeightBySize(size)),
        paddingHorizontal: scale(this.getPaddingHorizontalBySize(size)),
      },
      textStyle: {
        color: paint.accent,
        fontSize: scale(this.getFontSizeBySize(size)),
        fontWeight,
      },
      disabledButtonStyle: {},
      disabledTextStyle: { color: paint.white },
    };
  }

  /**
   * These three give the measure before scaling; `baseStyles` applies `scale` to it.
   */
  getHeightBySize = (size: ButtonSize) => getButtonMetric("height", size);
  getPaddingHorizontalBySize = (size: ButtonSize) => getButtonMetric("paddingHorizontal", size);
  getFontSizeBySize = (size: ButtonSize) => getButtonMetric("fontSize", size);
}

export const textButtonStyles = new TextButtonStyles();
