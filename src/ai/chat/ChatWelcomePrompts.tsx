import { memo, useMemo } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { get } from "@/core/config/remoteSettings";
import { strings } from "@/core/strings/strings";
import { tovi } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { shuffle } from "@/core/utils/shuffle";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { PromptChat } from "../service/promptResolvers";
import { ChatPromptItem } from "./ChatPromptItem";

/** The first ones that suit the learner's level, or everybody. */
const getPromptsByLevel = (prompts: readonly PromptChat[], level: string, count: number): PromptChat[] =>
  prompts.filter((prompt) => !prompt.level || prompt.level === level).slice(0, count);

interface Props {
  promptsAll: readonly PromptChat[];
  /** The id of the learner's level. */
  level: string;
  onPress(text: string, promptPrefixId?: string | null): void;
}

/** Greets the learner, with a few texts to begin with. */
export const ChatWelcomePrompts = memo(function ChatWelcomePrompts(props: Props) {
  const { promptsAll, level, onPress } = props;
  const { text, secondaryText } = usePalette();
  const prompts = useMemo(() => {
    const suitable = get("isRandomGetPrompt") ? shuffle(promptsAll) : promptsAll;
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

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 12, padding: 16 },
  centred: { maxWidth: 360, textAlign: "center" },
  note: { marginBottom: 12 },
});
