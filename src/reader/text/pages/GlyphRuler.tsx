import { useRef } from "react";
import { StyleSheet, Text, View } from "react-native";
import { typography } from "@/core/theme/typography";
import type { FontMetrics } from "./FontMetrics";

interface Props {
  metrics: FontMetrics;
  characters: readonly string[];
  onMeasured(): void;
}

const SIZE = 20;
/** Platforms round widths to points: a row of the same character is exact enough. */
const REPEAT = 50;
const ARABIC = /\p{Script=Arabic}/u;
/** Arabic letters are wider at the end of a word than within it: these are words of four. */
const WORD = 4;
const WORD_END = "\u200c";

const createRow = (character: string) =>
  ARABIC.test(character)
    ? `${character.repeat(WORD)}${WORD_END}`.repeat(Math.ceil(REPEAT / WORD))
    : character.repeat(REPEAT);

/** Draws characters out of sight to find out how wide they are. */
export function GlyphRuler({ metrics, characters, onMeasured }: Props) {
  const left = useRef(new Set(characters));
  const measure = (character: string, width: number) => {
    metrics.set(character, width / createRow(character).replaceAll(WORD_END, "").length / SIZE);
    left.current.delete(character);
    if (left.current.size === 0) onMeasured();
  };
  return (
    <View aria-hidden pointerEvents="none" style={styles.hidden}>
      <View style={styles.sheet}>
        {characters.map((character) => (
          <Text
            key={character}
            allowFontScaling={false}
            style={styles.row}
            onLayout={({ nativeEvent }) => measure(character, nativeEvent.layout.width)}
          >
            {createRow(character)}
          </Text>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: { position: "absolute", width: 0, height: 0, overflow: "hidden", opacity: 0 },
  sheet: { width: SIZE * REPEAT * 2, alignItems: "flex-start" },
  row: { fontFamily: typography.body.fontFamily, fontSize: SIZE },
});
