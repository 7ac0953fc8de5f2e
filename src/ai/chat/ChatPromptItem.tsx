/*
 * Draws one suggested text as a card with an arrow, and hands the text to its owner when touched.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet } from "react-native";
import { columnWidths, corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  text: string;
  /**
   * Not used here, only passed back with the text, so the owner knows which instructions go with
   * it.
   */
  promptPrefixId?: string | null;
  onPress(text: string, promptPrefixId?: string | null): void;
}

/** A text that begins a chat at a touch. */
export function ChatPromptItem({ text, promptPrefixId, onPress }: Props) {
  // The palette's text colour is renamed because text is already the prompt.
  const { surface, outline, text: color, accentText } = usePalette();
  // Spaces around the text are trimmed for display only; onPress gets the text as it came.
  return (
    <Touchable
      testID="CHAT_PROMPT"
      shrinks
      style={[styles.item, { backgroundColor: surface, borderColor: outline }]}
      onPress={() => onPress(text, promptPrefixId)}
    >
      <DefaultText kind="translation" style={[styles.text, { color }]}>
        {text.trim()}
      </DefaultText>
      <Feather name="arrow-right" size={18} color={accentText} />
    </Touchable>
  );
}

/**
 * The text takes all the free width, which holds the arrow at the right edge.
 */
const styles = StyleSheet.create({
  item: {
    width: "100%",
    maxWidth: columnWidths.form,
    minHeight: 48,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    borderWidth: 1,
    borderRadius: corners.lessonCard,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  text: { flex: 1 },
});
