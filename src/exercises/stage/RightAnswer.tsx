/*
 * Shows the correct answer as a centred check mark and text on the colour that the config holds
 * for what is true. The row is one accessible element: a screen reader gets its label, the word
 * for an answer followed by the text, and changes are announced politely, after current speech.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { strings } from "@/core/strings/strings";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { paint } from "@/ui-framework/styles/paint";

/** What the learner did not find. */
export function RightAnswer({ testID = "RIGHT_ANSWER", text }: { testID?: string; text: string }) {
  return (
    <View
      testID={testID}
      accessible
      aria-live="polite"
      aria-label={`${strings.Answer}: ${text}`}
      style={styles.row}
    >
      <Feather name="check" size={20} color={paint.white} />
      <DefaultText kind="heading" style={styles.text}>
        {text}
      </DefaultText>
    </View>
  );
}

/**
 * `flexShrink` lets a long answer wrap beside the icon.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    borderRadius: corners.card,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: config.multi.colorTrue,
  },
  text: { flexShrink: 1, textAlign: "center", color: paint.white },
});
