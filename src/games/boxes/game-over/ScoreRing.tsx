/*
 * Draws the bare score inside a coloured ring, with number and ring in the same palette colour.
 */
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

/** What a game has brought before it ended. */
export function ScoreRing({ score }: { score: number }) {
  const { success: color } = usePalette();
  // The ring has no visible caption, so the label adds the word for score to what a screen reader
  // says.
  return (
    <View accessible aria-label={`${strings.SCORE} ${score}`} style={[styles.ring, { borderColor: color }]}>
      <DefaultText kind="display" style={{ color }}>
        {score}
      </DefaultText>
    </View>
  );
}

/**
 * A radius of 56 is half of the 112 sides, which makes the square a circle; change them together.
 */
const styles = StyleSheet.create({
  ring: {
    width: 112,
    height: 112,
    borderRadius: 56,
    borderWidth: 6,
    alignItems: "center",
    justifyContent: "center",
    alignSelf: "center",
  },
});
