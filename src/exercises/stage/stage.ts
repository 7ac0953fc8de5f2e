import { config } from "@/core/config/config";

const { bgPrimaryColor, white, warningSmooth, dark } = config.styles;

/** The colours of the night on which games are played, in both themes. */
export const stage = {
  ground: bgPrimaryColor,
  control: dark.threeBg,
  text: white,
  secondaryText: dark.threeTextColor,
  accent: warningSmooth,
} as const;
