/*
 * Draws a text with at most one action beside it, and leaves timing, place and movement to whoever
 * mounts it. Without an `actionText` there is nothing to press, even if `onAction` is given. The
 * text takes all the width that the action leaves and wraps there, so the bar grows in height from
 * 48.
 */
import { StyleSheet, View } from "react-native";
import { fade } from "@/core/theme/changeColor";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "../controls/DefaultText";
import { Touchable } from "../controls/Touchable";
import { paint } from "../styles/paint";
import type { SnackBarRecord } from "./messages";

/** Dark in both themes, with its action in yellow. */
export function SnackBar({ text, actionText, onAction, onDone }: SnackBarRecord & { onDone(): void }) {
  return (
    <View role="status" aria-live="polite" style={styles.bar}>
      <DefaultText style={styles.text}>{text}</DefaultText>
      {actionText ? (
        <Touchable
          testID="SNACK_BAR_ACTION"
          pressedColor={fade(paint.white, 0.88)}
          style={styles.action}
          onPress={() => {
            // Comes before the action, which may show a message of its own: called afterwards,
            // `onDone` would hide that one instead.
            onDone();
            onAction?.();
          }}
        >
          <DefaultText style={styles.actionText}>{actionText}</DefaultText>
        </Touchable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignSelf: "stretch",
    minHeight: 48,
    flexDirection: "row",
    alignItems: "center",
    borderRadius: corners.field,
    paddingLeft: 16,
    backgroundColor: paint.ink,
  },
  text: { flex: 1, paddingVertical: 12, fontSize: 15, lineHeight: 22, fontWeight: "500", color: paint.white },
  action: { minHeight: 44, justifyContent: "center", borderRadius: 8, paddingHorizontal: 16 },
  actionText: { fontSize: 15, lineHeight: 22, fontWeight: "600", color: paint.marker },
});
