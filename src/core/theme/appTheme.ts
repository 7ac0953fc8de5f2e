import { PixelRatio, StyleSheet } from "react-native";
import { styles } from "../config/styles";
import { ScreenFunc } from "../screen/ScreenFunc";
import { colors } from "./colors";
import { common } from "./common";
import { scenes } from "./Images";
import { icons } from "./icons";
import { spacing } from "./measures";
import type { IconPicture } from "./PictureSource";
import { popupColorReader } from "./popupColorReader";
import { ScreenSize } from "./ScreenSize";
import { sharedStyles } from "./sharedStyles";
import { typography } from "./typography";

const THIN = StyleSheet.hairlineWidth;

/**
 * The tables of the theme under one roof, for what is looked up by its name. Views are not written with it: they take
 * sizes from `measures`, fonts from `DefaultText` and colours from `paint` and `usePalette`.
 */
export const appTheme = {
  spacing,
  Screen: ScreenSize,
  ScreenFunc,
  border: {
    width: { thin: THIN, medium: 2 * THIN, semiBold: 3 * THIN, bold: 4 * THIN },
    colors: { normal: styles.silver },
  },
  colors,
  common,
  fonts: {
    default: {
      regular: typography.body.fontFamily,
      bold: typography.title.fontFamily,
      italic: "BeVietnamPro_400Regular_Italic",
      displayRegular: typography.body.fontFamily,
      displayLight: typography.body.fontFamily,
      displaySemibold: typography.label.fontFamily,
      displayBold: typography.title.fontFamily,
    },
    size: {
      medium: typography.label.fontSize,
      big: typography.listTitle.fontSize,
      custom: ScreenSize.responsiveFontSize,
    },
  },
  icons,
  images: {
    overlayLarge: scenes.city,
    dicFloat: { icon: "book-open", size: 20, color: styles.warningSmooth } satisfies IconPicture,
  },
  modify: { roundPixel: PixelRatio.roundToNearestPixel },
  popupColorReader,
  default: sharedStyles,
};
