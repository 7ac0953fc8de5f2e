/*
 * Shows a failed AI request as a panel: the small AI mark with an error sign, a message, and a
 * button that tries again. The panel holds no state and does not hide itself. Pressing the button
 * only calls back, and the panel goes when its parent stops rendering it.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { corners } from "@/core/theme/measures";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { IconAiExplain } from "./IconAiExplain";

/** Stands where the AI's answer did not come. */
export function LabelError({ onClick }: { onClick(): void }) {
  const { quiet, error, secondaryText } = usePalette();
  // Only the message has the alert role, so the signs and the button are no part of what is
  // announced as the alert.
  return (
    <View testID="AI_EXPLAIN_ERROR" style={[styles.panel, { backgroundColor: quiet }]}>
      <View style={styles.signs}>
        <IconAiExplain isSmall />
        <Feather name="info" size={16} color={error} />
      </View>
      <DefaultText kind="translation" role="alert" style={[styles.text, { color: secondaryText }]}>
        {strings.Something_went_wrong_please}
      </DefaultText>
      <Button kind="text" icon="refresh-cw" text={strings.TryAgain} onPress={onClick} />
    </View>
  );
}

/**
 * The height is a minimum, so a message that wraps makes the panel grow. The bottom padding of 4
 * overrides the general 12 on that side only, where the button stands.
 */
const styles = StyleSheet.create({
  panel: {
    minHeight: 100,
    alignItems: "center",
    gap: 4,
    borderRadius: corners.field,
    marginTop: 8,
    padding: 12,
    paddingBottom: 4,
  },
  signs: { flexDirection: "row", alignItems: "center", gap: 8 },
  text: { textAlign: "center" },
});
