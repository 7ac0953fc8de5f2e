/*
 * Builds ready-made style objects from the theme's colours, typography and screen sizes. Entries
 * that depend on the window are getters or functions and read `ScreenSize` at each access, while
 * plain colours, hairlines and flex rules are made once, when the module loads. A button is put
 * together from three parts: a base for its box, a mode for ground and shadow, and a text for its
 * label. Icon styles go through a cache instead, so that equal requests share one object.
 */
import { PixelRatio, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { styles } from "../config/styles";
import { colors } from "./colors";
import { common } from "./common";
import { ScreenSize } from "./ScreenSize";
import { typography } from "./typography";

const { set, freeSet, button } = colors;
const THIN = StyleSheet.hairlineWidth;

/**
 * A function rather than a constant, so that the height is computed from the window at the time of
 * the call.
 */
const getButtonHeight = (): number => ScreenSize.responsiveHeight(50);

/**
 * `width` is the size as drawn. At a raw screen rate of 2, growth is softened to 1.15, so 167
 * becomes 192.
 */
const base = (width: number): ViewStyle => ({
  alignItems: "center",
  justifyContent: "center",
  width: ScreenSize.responsiveWidth(width),
  height: getButtonHeight(),
  borderRadius: PixelRatio.roundToNearestPixel(ScreenSize.responsiveWidth(8)),
});

/**
 * `depth` stays unscaled, unlike the radius: a pressed button has an offset of 8 on any window,
 * which the test of these styles expects.
 */
const mode = (backgroundColor: string, shadowColor: string, depth: number): ViewStyle => ({
  backgroundColor,
  shadowColor,
  shadowOffset: { width: 0, height: depth },
  shadowRadius: ScreenSize.responsiveWidth(4),
  shadowOpacity: 1,
});

/**
 * Takes `fontSize` as final; scaling, where wanted, is up to the caller.
 */
const label = (fontSize: number): TextStyle => ({
  fontFamily: typography.title.fontFamily,
  fontSize,
  textAlign: "center",
  width: "100%",
  color: set.white,
});

const iconStyles = new Map<string, TextStyle>();

/**
 * The answered object is shared by all who ask for the same size and colour, so it must not be
 * changed. Its stable identity also spares comparisons by reference from seeing a new style at
 * each render.
 */
const getIconStyle = (size = 15, color: string = styles.white): TextStyle => {
  // The rate belongs to the key because `fontSize` is scaled with it: after a change of rate, the
  // old entry no longer matches and a new style is made.
  const key = `${size} ${color} ${ScreenSize.rateScreen}`;
  const known = iconStyles.get(key);
  if (known) return known;
  const style = {
    color,
    fontSize: ScreenSize.responsiveFontSize(size),
    marginTop: ScreenSize.responsiveHeight(2),
  };
  iconStyles.set(key, style);
  return style;
};

const textColor = (color: string): TextStyle => ({ color });
const ground = (backgroundColor: string): ViewStyle => ({ backgroundColor });
/**
 * `as const` keeps the literal types; widened to `string`, these values would not fit `ViewStyle`
 * where they are spread.
 */
const centred = { alignItems: "center", justifyContent: "center" } as const;

/** Part of `appTheme`. Entries with sizes are made anew at each use: windows change. */
export const sharedStyles = {
  border: { thin: { borderWidth: THIN, borderColor: styles.silver } },
  button: {
    base: {
      // Read this while rendering: a copy kept in a constant would hold the sizes of the moment it
      // was taken.
      get medium() {
        return base(167);
      },
      get large() {
        return base(343);
      },
    },
    mode: {
      get activeLight() {
        return mode(button.activeBackground, button.lightModeShadow, 2);
      },
      get activeDark() {
        return mode(button.activeBackground, button.darkModeShadow, 2);
      },
      get pressedLight() {
        return mode(button.pressedBackground, button.lightModeShadow, 8);
      },
      get pressedDark() {
        return mode(button.pressedBackground, button.darkModeShadow, 8);
      },
      get disabled() {
        return mode(button.disabledBackground, button.lightModeShadow, 2);
      },
    },
    text: {
      // Takes the fixed size of the `label` text style, whereas `large` scales its 17 with the
      // window.
      get medium() {
        return label(typography.label.fontSize);
      },
      get large() {
        return label(ScreenSize.responsiveFontSize(17));
      },
    },
  },
  utils: {
    absolute: { position: "absolute" },
    absoluteFill: StyleSheet.absoluteFill,
    absoluteFillCenter: { position: "absolute", top: 0, right: 0, bottom: 0, left: 0, ...centred },
    flex1Center: { flex: 1, ...centred },
    flexCenter: centred,
    flexDirectionRow: { flexDirection: "row" },
    simpleFlex1: { flex: 1 },
    hide: { opacity: 0 },
    show: { opacity: 1 },

    azureColor: textColor(set.azure),
    commonText: textColor(colors.textDefault),
    frenchBlueColor: textColor(set.frenchBlue),
    frogGreenColor: textColor(set.frogGreen),
    primaryColor: textColor(colors.primaryColor),
    reddishPinkColor: textColor(set.reddishPink),
    rustyRedColor: textColor(set.rustyRed),
    silverColor: textColor(set.silver),
    tomatoColor: textColor(set.tomato),
    waterMelonColor: textColor(set.watermelon),
    yellowishOrangeColor: textColor(set.yellowishOrange),

    azureColorBg: ground(set.azure),
    frogGreenBg: ground(set.frogGreen),
    greyishColorBg: ground(set.greyish),
    tomatoColorBg: ground(set.tomato),
    transparentBg: ground(styles.transparent),
    whiteColorBg: ground(set.white),

    // Width follows the screen's rate, heights follow `hBase`: with an `hBase` of 600, `res35`
    // gives 31 and `res4` stays 4.
    get levelBar(): ViewStyle {
      return {
        flexDirection: "row",
        ...centred,
        width: ScreenSize.responsiveWidth(198),
        height: common.height.res35,
        paddingBottom: common.height.res4,
      };
    },
  },
  icons: { get: getIconStyle },
  object: {
    itemShadow: {
      elevation: 1,
      shadowColor: styles.black,
      shadowOffset: { width: 0, height: 2 },
      shadowOpacity: 0.2,
    },
    itemShadow1: {
      elevation: 1,
      shadowColor: set.black,
      shadowOffset: { width: 0, height: 0 },
      shadowOpacity: 0.1,
    },
    itemBorderBottom: { borderBottomWidth: THIN, borderBottomColor: styles.silver },
    itemBorderBottom1: { borderBottomWidth: THIN, borderBottomColor: set.line },
    itemTextShadow: {
      textShadowColor: freeSet.blackOpacity40,
      textShadowRadius: 2,
      textShadowOffset: { width: 1, height: 1 },
      elevation: 2,
    },
  },
} as const;
