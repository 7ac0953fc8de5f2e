/*
 * Draws a check mark and a short text in a box that is only as wide as they need, if its parent
 * doesn't stretch it. A long text shrinks to the room beside the icon and wraps, which makes the
 * box higher.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "../controls/DefaultText";
import { paint } from "../styles/paint";

export function Toast({ text }: { text: string }) {
  return (
    <View role="status" aria-live="polite" style={styles.toast}>
      <Feather name="check" size={18} color={paint.white} />
      <DefaultText style={styles.text}>{text}</DefaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  toast: {
    minHeight: 48,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    borderRadius: corners.field,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: paint.toast,
  },
  text: { flexShrink: 1, fontSize: 15, lineHeight: 22, fontWeight: "600", color: paint.white },
});
