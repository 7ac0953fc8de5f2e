/*
 * Shows two counts side by side in a bordered box, right answers first, each in its own colour
 * above its label.
 */
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

/**
 * Either count may be left out and then shows as 0, so both columns are always drawn.
 */
interface Props {
  correct?: number;
  inCorrect?: number;
}

/** How many answers were right, and how many were not. */
export function ShowInfoAnswer({ correct = 0, inCorrect = 0 }: Props) {
  const { outline, success, error, secondaryText } = usePalette();
  const columns = [
    { count: correct, text: strings.Correct, color: success },
    { count: inCorrect, text: strings.Incorrect, color: error },
  ];
  return (
    <View style={[styles.box, { borderColor: outline }]}>
      {columns.map(({ count, text, color }) => (
        <View key={text} accessible style={styles.column}>
          <DefaultText kind="title" style={{ color }}>
            {count}
          </DefaultText>
          <DefaultText kind="note" style={{ color: secondaryText }}>
            {text}
          </DefaultText>
        </View>
      ))}
    </View>
  );
}

/**
 * Two columns of 120 and the borders need 242. On anything narrower maxWidth caps the box, and
 * flexShrink lets the columns give way evenly.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignSelf: "center",
    maxWidth: "100%",
    borderWidth: 1,
    borderRadius: 16,
    paddingVertical: 12,
  },
  column: { flexShrink: 1, width: 120, alignItems: "center" },
});
