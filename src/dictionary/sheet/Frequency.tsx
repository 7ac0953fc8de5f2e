import { StyleSheet } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { dictionaryStrings } from "../dictionaryStrings";

/** How often a word is met: `level` counts from 1, every day, to 5. */
export function Frequency({ theme, level }: { theme: Theme; level: number }) {
  const { quiet, secondaryText } = getPalette(theme);
  const { frequency1, frequency2, frequency3, frequency4, frequency5 } = dictionaryStrings;
  const names = [frequency1, frequency2, frequency3, frequency4, frequency5];
  return (
    <DefaultText
      kind="small"
      numberOfLines={1}
      style={[styles.tag, { backgroundColor: quiet, color: secondaryText }]}
    >
      {names[Math.min(Math.max(level, 1), names.length) - 1]}
    </DefaultText>
  );
}

const styles = StyleSheet.create({
  tag: { borderRadius: 8, overflow: "hidden", paddingHorizontal: 8, paddingVertical: 3 },
});
