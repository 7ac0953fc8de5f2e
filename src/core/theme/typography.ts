import type { TextStyle } from "react-native";

// Each cut is a family of its own: a weight beside it would make phones thicken the letters once more.
const CUTS = {
  400: "BeVietnamPro_400Regular",
  500: "BeVietnamPro_500Medium",
  600: "BeVietnamPro_600SemiBold",
  700: "BeVietnamPro_700Bold",
  800: "BeVietnamPro_800ExtraBold",
} as const;

const style = (fontSize: number, lineHeight: number, weight: keyof typeof CUTS) => ({
  fontFamily: CUTS[weight],
  fontSize,
  lineHeight,
});

/** The text styles of the app. */
export const typography = {
  number: style(52, 56, 800),
  display: style(30, 39, 800),
  title: style(22, 30, 700),
  heading: style(19, 26, 700),
  listTitle: style(17, 24, 600),
  body: style(16, 24, 400),
  /** A name within body text. */
  name: style(16, 24, 500),
  translation: style(15, 22, 400),
  label: style(14, 20, 600),
  note: style(13, 18, 400),
  small: style(12, 16, 500),
  tab: style(11, 14, 600),
};

export type TextStyleName = keyof typeof typography;

/** The weight that a cut of the app's font stands for; none for any other font. */
export const getWeightOfCut = (fontFamily?: string) =>
  Object.entries(CUTS).find(([, cut]) => cut === fontFamily)?.[0] as TextStyle["fontWeight"];

/** The same style in the system's font, which has Chinese characters and phonetic signs. */
export function getSystemStyle(name: TextStyleName): TextStyle {
  const { fontFamily, fontSize, lineHeight } = typography[name];
  return { fontSize, lineHeight: lineHeight + 2, fontWeight: getWeightOfCut(fontFamily) };
}
