/*
 * Draws one row of text with an optional check mark, and makes it touchable when a handler is
 * given.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { corners } from "@/core/theme/measures";
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";

interface Props {
  testID: string;
  text: string;
  isDone?: boolean;
  onPress?(): void;
}

/** A line of a clip other than the one that is played. */
export function QuietLine({ testID, text, isDone, onPress }: Props) {
  // Without a handler the row is a plain View that takes no touches, and the spread below adds no
  // onPress prop at all.
  const Row = onPress ? Touchable : View;
  return (
    <Row testID={testID} style={styles.row} {...(onPress && { onPress })}>
      <DefaultText style={styles.text}>{text}</DefaultText>
      {isDone ? <Feather name="check" size={18} color={stage.accent} /> : null}
    </Row>
  );
}

/**
 * The text takes the spare width, which puts the check at the far end.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 4,
    borderRadius: corners.card,
  },
  text: { flex: 1, color: stage.secondaryText },
});
