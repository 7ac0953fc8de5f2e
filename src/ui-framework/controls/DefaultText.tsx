import { StyleSheet, Text, type TextProps, type TextStyle } from "react-native";
import { getSystemStyle, getWeightOfCut, type TextStyleName, typography } from "@/core/theme/typography";

interface Props extends TextProps {
  /** A text style of the app; `style` may change it. */
  kind?: TextStyleName;
}

const CUTS = {
  400: typography.body.fontFamily,
  500: typography.name.fontFamily,
  600: typography.label.fontFamily,
  700: typography.title.fontFamily,
  800: typography.number.fontFamily,
};

const toWeight = (weight: TextStyle["fontWeight"]): keyof typeof CUTS => {
  const value = weight === "bold" ? 700 : Number(weight) || 400;
  return Math.min(Math.max(value, 400), 800) as keyof typeof CUTS;
};

/** Chinese characters and phonetic signs, which the app's font lacks. */
const FOREIGN = /[æðŋθ\u0250-\u02d0\u2e80-\u9fff\uf900-\ufaff]/;

function toStyle({ kind, style, children }: Props): TextStyle {
  const own = StyleSheet.flatten(style) ?? {};
  if (FOREIGN.test(String(children))) {
    const { fontFamily, ...rest } = own;
    const system = getSystemStyle(kind ?? "body");
    return {
      ...system,
      ...rest,
      fontWeight: rest.fontWeight ?? getWeightOfCut(fontFamily) ?? system.fontWeight,
      ...(rest.lineHeight && { lineHeight: rest.lineHeight + 2 }),
      letterSpacing: 0,
    };
  }
  const base: TextStyle = typography[kind ?? "body"];
  // A size of its own must not keep the line height of another.
  const { lineHeight, ...unspaced } = base;
  const start = own.fontSize && !own.lineHeight ? unspaced : base;
  if (own.fontWeight === undefined) return { ...start, ...own };
  const { fontWeight, ...rest } = own;
  return { ...start, fontFamily: CUTS[toWeight(fontWeight)], ...rest };
}

/** The text of the app. Weights pick the right cut of its font. */
export function DefaultText(props: Props) {
  const { kind: _, ...rest } = props;
  return <Text {...rest} style={toStyle(props)} />;
}
