/*
 * Draws a small pill with a film sign and a label inside a larger touch area, and hands a press on
 * to `onClick`.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";

/** Leads to videos in which the word is said. */
export function BtnSayIt({ onClick }: { onClick(): void }) {
  return (
    <Touchable
      testID="WORD_HUNT_BTN"
      aria-label={strings.wordHunt}
      shrinks
      style={styles.area}
      onPress={onClick}
    >
      <View style={styles.pill}>
        <Feather name="film" size={14} color={paint.ink} />
        <DefaultText kind="small" style={styles.label}>
          {strings.wordHunt}
        </DefaultText>
      </View>
    </Touchable>
  );
}

/**
 * The touch area is at least 44 high while the pill may be only 28, so a press just above or below
 * the pill still counts. Without the height of `area` the button would be harder to hit.
 */
const styles = StyleSheet.create({
  area: { minHeight: 44, justifyContent: "center", borderRadius: 22 },
  pill: {
    minHeight: 28,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    borderRadius: 100,
    paddingHorizontal: 10,
    backgroundColor: paint.waiting,
  },
  // White could not be read on this orange.
  label: { color: paint.ink },
});
