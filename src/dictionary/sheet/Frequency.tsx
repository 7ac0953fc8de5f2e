/*
 * Shows how common a word is as a coloured star with a number in it and a name beside it. The
 * level is rounded and bounded in one place, and the colour, the number and the name follow from
 * that result, so they agree with one another.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "@/core/theme/colors";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Sign } from "@/ui-framework/controls/Sign";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { dictionaryStrings } from "../dictionaryStrings";

const { silver1, tomato1, orange4, orange3, green1, azure1 } = colors.freeSet;
/**
 * The index is the level itself, so the order matters. Index 0 serves a level below the scale.
 */
const COLORS = [silver1, tomato1, orange4, orange3, green1, azure1];
/** White could not be read on these. */
const LIGHT_COLORS: readonly string[] = [silver1, orange4, orange3];
const STAR = 28;

/**
 * Rounds first and bounds afterwards, to 0 through 5: 2.6 gives 3, 9 gives 5 and -1 gives 0.
 */
const clamp = (level: number) => Math.min(Math.max(Math.round(level), 0), COLORS.length - 1);

const getColorByLevel = (level = 0): string => COLORS[clamp(level)] ?? silver1;

/** How often a word is met: `level` counts from 1, every day, to 5. */
export function Frequency({ level }: { level: number }) {
  const { secondaryText } = usePalette();
  const { frequency1, frequency2, frequency3, frequency4, frequency5 } = dictionaryStrings;
  // The names start at level 1, hence the minus one. Level 0 looks up index -1, finds nothing and
  // takes frequency2.
  const name = [frequency1, frequency2, frequency3, frequency4, frequency5][clamp(level) - 1] ?? frequency2;
  const color = getColorByLevel(level);
  return (
    <View testID="WORD_FREQUENCY" accessible aria-label={name} style={styles.row}>
      <View style={styles.star}>
        <Sign name="star" size={STAR} color={color} />
        <DefaultText
          kind="tab"
          allowFontScaling={false}
          style={[styles.level, { color: LIGHT_COLORS.includes(color) ? paint.ink : paint.white }]}
        >
          {clamp(level)}
        </DefaultText>
      </View>
      <DefaultText kind="note" style={{ color: secondaryText }}>
        {name}
      </DefaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 4 },
  star: { alignItems: "center", justifyContent: "center" },
  level: { position: "absolute", paddingTop: 2 },
});
