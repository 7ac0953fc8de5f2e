const INK = "#1C2138";
const NIGHT = "#1E2A4F";

/** The colours of the app and its two bold fonts. Names without a theme hold in both. */
export const styles = {
  androidMainFontBold: "BeVietnamPro_700Bold",
  iosMainFontBold: "BeVietnamPro_700Bold",

  none: "transparent",
  transparent: "transparent",
  white: "#FFFFFF",
  black: "#000000",

  primaryColor: "#566BE6",
  secondaryLilac: "#566BE6",
  /** Links and small accent text in the light theme. */
  azure: "#3D53CC",
  /** The same in the dark theme. */
  lightPrimaryColor: "#A9B8FF",
  blue1: "#E9EDFD",

  /** The stage of lessons. */
  bgPrimaryColor: NIGHT,
  darkPrimaryColor: NIGHT,
  darkPrimary1Color: "#232323",
  darkPrimary2Color: "#232323",

  successGreen: "#2B7A4B",
  greenColor: "#2B7A4B",
  successLime: "#7AC70C",
  secondaryPistachio: "#54822C",
  failRed: "#C62F35",
  errorSmooth: "#C62F35",
  /** The marked word. */
  warningSmooth: "#FFC94A",
  warningExtreme: "#E8590C",
  /** Write dark on these two. */
  aiGreen: "#11A37F",
  dueOrange: "#F78203",

  /** Terms within their examples, and the links of articles. */
  /** What is due and new, after a game. */
  countGreen: "#66BB6A",
  challengeGreen: "rgba(123, 238, 156, 0.5)",
  begunBrown: "#B4560E",

  silver: "#D8D4CB",
  grayDarkest: "#0E1226",
  grayDark: "#3F4356",
  grayMediumLight: "#A8ACB8",
  grayLight: "#D8D4CB",
  grayLighter: "#E8E5DE",
  grayLightest: "#EFECE5",
  disabled: "#999999",
  faintLine: "rgba(155, 155, 155, 0.1)",

  light: {
    primaryBackgroundColor: "#FFFFFF",
    secondaryBackgroundColor: "#F7F5F0",
    background3: "#EFECE5",
    highEmphasis: INK,
    mediumEmphasis: "#545A70",
    lowEmphasis: "#62687C",
    lowerEmphasis: "#62687C",
    lowestEmphasis: "#A8ACB8",
    primaryTextColor: INK,
    secondaryTextColor: "#545A70",
    primaryBorderColor: "#E8E5DE",
    secondaryBorderColor: "#D8D4CB",
    errorTextColor: "#C62F35",
    successBackgroundColor: "#E2F3E6",
  },
  dark: {
    primaryBackgroundColor: "#232323",
    secondaryBackgroundColor: "#171717",
    tertiaryBackgroundColor: "#171717",
    quietBackgroundColor: "#2E2E2E",
    highEmphasis: "#F2F0EA",
    mediumEmphasis: "#989691",
    lowEmphasis: "#989691",
    lowerEmphasis: "#989691",
    lowestEmphasis: "#66645F",
    primaryTextColor: "#F2F0EA",
    secondaryTextColor: "#BFBDB8",
    primaryBorderColor: "#2F2F2F",
    secondaryBorderColor: "#414141",
    progressBarColor: "#414141",
    errorTextColor: "#FF8A85",
    successBackgroundColor: "#2B3320",
    blue: NIGHT,
    threeBg: "#2A3867",
    threeTextColor: "#C3CCEC",
  },
  /** Of the cards that lie on a stage in the dark theme. */
  nightCard: {
    backgroundColor: "#3F5190",
    highEmphasis: "#FFFFFF",
    lowEmphasis: "#CBD4F3",
    borderColor: "#B4C0EA",
    errorTextColor: "#FFB9B5",
    successTextColor: "#A6E05C",
  },
} as const;
