/*
 * Shows one phoneme as a small framed chip, plain or pressable. The code is turned into IPA
 * letters once, and these serve as the text, the spoken name and the test for silence.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { cmuIpaHelper } from "./cmuIpaHelper";

interface Props {
  /** An ARPAbet code. A comma after it ends a syllable. */
  text?: string;
  /** It is being said. */
  textActive?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress?(): void;
}

/** One phoneme in IPA letters. Silence keeps its place, without a frame. */
export function PhonemeChip({ text = "", textActive = false, style, onPress }: Props) {
  const palette = usePalette();
  // The comma is a mark, not part of the code, and goes before the lookup: "AH," becomes "ə".
  const letters = cmuIpaHelper.cmuToIpa(text.replace(",", ""));
  // Later styles win, so the caller's `style` can override the frame. Silence gets a transparent
  // border, not none, and so keeps its size in the row.
  const frame = [
    styles.chip,
    { borderColor: letters.trim() ? palette.secondaryText : "transparent" },
    text.includes(",") ? styles.syllableEnd : undefined,
    style,
  ];
  const label = (
    <DefaultText numberOfLines={1} style={{ color: textActive ? palette.success : palette.text }}>
      {letters}
    </DefaultText>
  );
  // Without a handler it is a plain view, so it isn't announced as a button.
  if (!onPress) return <View style={frame}>{label}</View>;
  return (
    <Touchable aria-label={letters} style={[frame, styles.target]} onPress={onPress}>
      {label}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: {
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 8,
  },
  syllableEnd: { marginRight: 10 },
  target: { minWidth: 44, minHeight: 44 },
});
