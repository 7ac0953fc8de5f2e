/*
 * Each character is laid out as a row of copies, and the row's layout event writes its width into
 * the shared `metrics`. After the last awaited row has reported, `onMeasured` tells the parent
 * that it can go on.
 */
import { useRef } from "react";
import { StyleSheet, Text, View } from "react-native";
import { typography } from "@/core/theme/typography";
import type { FontMetrics } from "./FontMetrics";
import { getDrawing } from "./shapeArabic";

interface Props {
  metrics: FontMetrics;
  characters: readonly string[];
  onMeasured(): void;
}

const SIZE = 20;
/** Platforms round widths to points: a row of the same character is exact enough. */
const REPEAT = 50;

/** Draws characters out of sight to find out how wide they are. */
export function GlyphRuler({ metrics, characters, onMeasured }: Props) {
  // Filled on the first render only: another list of characters needs a new mount, and an empty
  // one never leads to `onMeasured`.
  const left = useRef(new Set(characters));
  const measure = (character: string, width: number) => {
    // A row 500 points wide gives 500 / 50 / 20 = 0.5 of the font size.
    metrics.set(character, width / REPEAT / SIZE);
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
            {getDrawing(character).repeat(REPEAT)}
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
