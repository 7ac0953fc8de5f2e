/*
 * Makes the styles of buttons with fully rounded ends and takes all the rest from
 * `roundedCornerButtonStyles`. The two getters turn their arguments into options for the inherited
 * `compile`, while `baseStyles` adds the radius and delegates.
 */
import type { ButtonSize } from "@/core/enums/ButtonSize";
import type { Theme } from "@/core/enums/Theme";
import { corners } from "@/core/theme/measures";
import { getPalette } from "../styles/getPalette";
import type { Layout } from "../styles/Layout";
import { type ByBreakpoints, ResponsiveStyleSheet, type Scale } from "../styles/ResponsiveStyleSheet";
import type { ButtonStyles } from "./ButtonStyles";
import { type RoundedCornerButtonOptions, roundedCornerButtonStyles } from "./RoundedCornerButtonStyles";
import type { ButtonEntry } from "./TextButtonStyles";

/**
 * Callers cannot pass a radius, as this sheet sets its own.
 */
type Options = Omit<RoundedCornerButtonOptions, "borderRadius">;

class FullRoundedButtonStyles extends ResponsiveStyleSheet<ButtonEntry, Options> {
  override baseStyles(scale: Scale, byBreakpoints: ByBreakpoints, layout: Layout, options: Options) {
    const borderRadius = corners.full;
    // Changes to the base styles of rounded corner buttons therefore show up here too. The radius
    // stands after the spread, so it would win over one in `options`.
    return roundedCornerButtonStyles.baseStyles(scale, byBreakpoints, layout, { ...options, borderRadius });
  }

  getSolidBackgroundStyles(
    size: ButtonSize,
    backgroundColor: string,
    textColor: string,
    theme: Theme,
    layout: Layout,
  ): ButtonStyles {
    return this.compile(layout, theme, { kind: "solid", size, backgroundColor, textColor });
  }

  getPrimaryOutlineStyles(size: ButtonSize, theme: Theme, layout: Layout): ButtonStyles {
    return this.compile(layout, theme, { kind: "outline", size, textColor: getPalette(theme).accentText });
  }
}

export const fullRoundedButtonStyles = new FullRoundedButtonStyles();
