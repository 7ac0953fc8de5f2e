import { config } from "@/core/config/config";
import { Theme } from "@/core/enums/Theme";

const { light, dark, nightCard: card, ...both } = config.styles;

/** The colours of a theme by what they are for. */
export interface Palette {
  page: string;
  /** Screens without cards. */
  sheet: string;
  /** Cards and dialogs. */
  surface: string;
  /** Quiet buttons and pressed rows. */
  quiet: string;
  text: string;
  secondaryText: string;
  note: string;
  /** Too faint for anything that must be read. */
  decoration: string;
  hairline: string;
  outline: string;
  /** Links and icons. */
  accentText: string;
  tint: string;
  textOnTint: string;
  success: string;
  /** Under figures that went well. */
  successTint: string;
  /** Half right: large text. */
  almost: string;
  error: string;
}

const palettes: Record<"light" | "dark", Palette> = {
  light: {
    page: light.secondaryBackgroundColor,
    sheet: light.primaryBackgroundColor,
    surface: light.primaryBackgroundColor,
    quiet: light.background3,
    text: light.highEmphasis,
    secondaryText: light.secondaryTextColor,
    note: light.lowEmphasis,
    decoration: light.lowestEmphasis,
    hairline: light.primaryBorderColor,
    outline: light.secondaryBorderColor,
    accentText: both.azure,
    tint: both.blue1,
    textOnTint: both.azure,
    success: both.successGreen,
    successTint: light.successBackgroundColor,
    almost: both.warningExtreme,
    error: light.errorTextColor,
  },
  dark: {
    page: dark.secondaryBackgroundColor,
    sheet: dark.secondaryBackgroundColor,
    surface: dark.primaryBackgroundColor,
    quiet: dark.quietBackgroundColor,
    text: dark.highEmphasis,
    secondaryText: dark.secondaryTextColor,
    note: dark.lowEmphasis,
    decoration: dark.lowestEmphasis,
    hairline: dark.primaryBorderColor,
    outline: dark.secondaryBorderColor,
    accentText: both.lightPrimaryColor,
    tint: dark.threeBg,
    textOnTint: dark.threeTextColor,
    success: both.successLime,
    successTint: dark.successBackgroundColor,
    almost: both.warningSmooth,
    error: dark.errorTextColor,
  },
};

export const getPalette = (theme: Theme): Palette => palettes[theme === Theme.LIGHT ? "light" : "dark"];

/** Of the dark theme's cards on a stage: they are lighter than its night, as the white ones are. */
const nightCard: Palette = {
  ...palettes.dark,
  page: both.bgPrimaryColor,
  sheet: card.backgroundColor,
  surface: card.backgroundColor,
  quiet: dark.threeBg,
  text: card.highEmphasis,
  secondaryText: card.lowEmphasis,
  note: card.lowEmphasis,
  hairline: both.bgPrimaryColor,
  outline: card.borderColor,
  accentText: card.lowEmphasis,
  success: card.successTextColor,
  error: card.errorTextColor,
};

/** The colours of what lies as a card on a stage. */
export const getCardPalette = (theme: Theme): Palette => (theme === Theme.LIGHT ? palettes.light : nightCard);
