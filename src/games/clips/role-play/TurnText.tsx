/*
 * Draws one turn as a single paragraph, with the active turn larger and highlighted and others
 * dimmed.
 */
import { StyleSheet, View } from "react-native";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { stage } from "../../framework/views/stage";

interface Props {
  texts: readonly string[];
  isActive: boolean;
}

/** What one of the speakers says at a stretch. */
export function TurnText({ texts, isActive }: Props) {
  // The test id goes to the active turn alone, so a test can find it among the turns on screen.
  return (
    <View
      testID={isActive ? "ACTIVE_TURN" : undefined}
      style={[styles.turn, isActive ? styles.active : undefined]}
    >
      <DefaultText kind={isActive ? "heading" : "name"} style={styles.text}>
        {texts.join(" ")}
      </DefaultText>
    </View>
  );
}

/**
 * `active` follows `turn` in the style array, so its opacity and vertical padding win.
 */
const styles = StyleSheet.create({
  turn: { opacity: 0.6, paddingHorizontal: 16, paddingVertical: 8, borderRadius: corners.card },
  active: { opacity: 1, paddingVertical: 16, backgroundColor: stage.control },
  text: { color: stage.text },
});
