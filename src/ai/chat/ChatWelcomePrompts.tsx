/*
 * Greets the learner before a chat begins and offers a few prompts as cards. The prompts are
 * shuffled if the settings ask for it, narrowed to the learner's level and cut to the configured
 * number. A touched card passes its text and prefix id to onPress, and the owner starts the chat.
 */
import Feather from "@expo/vector-icons/Feather";
import { memo, useMemo } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { get } from "@/core/config/remoteSettings";
import { strings } from "@/core/strings/strings";
import { tovi } from "@/core/theme/Images";
import { columnWidths, corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { shuffle } from "@/core/utils/shuffle";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { PromptChat } from "../service/promptResolvers";

/** The first ones that suit the learner's level, or everybody. */
const getPromptsByLevel = (prompts: readonly PromptChat[], level: string, count: number): PromptChat[] =>
  prompts.filter((prompt) => !prompt.level || prompt.level === level).slice(0, count);

interface Props {
  /**
   * Compared by reference: a new array, even with the same prompts, makes the choice again.
   */
  promptsAll: readonly PromptChat[];
  /** The id of the learner's level. */
  level: string;
  /**
   * Should keep its identity between renders of the owner, or memo cannot skip this component.
   */
  onPress(text: string, promptPrefixId?: string | null): void;
}

/** Greets the learner, with a few texts to begin with. */
export const ChatWelcomePrompts = memo(function ChatWelcomePrompts(props: Props) {
  const { promptsAll, level, onPress } = props;
  const { text, secondaryText } = usePalette();
  // Remembering the choice keeps shuffled prompts from changing under the learner's finger at each
  // render. The settings are read in here too, so a change to them shows only when the prompts or
  // the level change.
  const prompts = useMemo(() => {
    // Shuffled before the cut, so each suitable prompt has a chance to appear and not just the
    // first few.
    const suitable = get("isRandomGetPrompt") ? shuffle(promptsAll) : promptsAll;
    // With a count of 2 and level "b", prompts of the levels "a", none, "b" and "b" give the
    // second and the third. Fewer matches simply give a shorter list.
    return getPromptsByLevel(suitable, level, get("numGetPrompt"));
  }, [promptsAll, level]);
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <Picture source={tovi.happy} width={96} />
      <DefaultText kind="title" role="heading" style={[styles.centred, { color: text }]}>
        {strings.welcomeChatTitle}
      </DefaultText>
      <DefaultText style={[styles.centred, styles.note, { color: secondaryText }]}>
        {strings.welcomeChatDesc}
      </DefaultText>
      {prompts.map(({ id, prompt, prompt_prefix }) => (
        <ChatPromptItem key={id} text={prompt} promptPrefixId={prompt_prefix} onPress={onPress} />
      ))}
    </ScrollView>
  );
});

interface PromptProps {
  text: string;
  /**
   * May be missing or null; it is passed on unchanged.
   */
  promptPrefixId?: string | null;
  onPress(text: string, promptPrefixId?: string | null): void;
}

/** A text that begins a chat at a touch. */
function ChatPromptItem({ text, promptPrefixId, onPress }: PromptProps) {
  const { surface, outline, text: color, accentText } = usePalette();
  // Only the shown text is trimmed, not the one that begins the chat.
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
 * The page grows to the full height to centre its content, and still scrolls when the cards need
 * more room.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 12, padding: 16 },
  centred: { maxWidth: 360, textAlign: "center" },
  note: { marginBottom: 12 },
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
