import { Theme } from "@/core/enums/Theme";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { paint } from "@/ui-framework/styles/paint";

const dark = getPalette(Theme.DARK);

/** The colours of the night on which games are played, in both themes. */
export const stage = {
  ground: paint.night,
  control: dark.tint,
  text: paint.white,
  secondaryText: dark.textOnTint,
  accent: paint.marker,
} as const;
