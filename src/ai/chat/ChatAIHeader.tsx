import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { aiStrings } from "../aiStrings";
import { ChatAIScreenIds } from "./ChatAIScreenIds";

interface Props {
  theme: Theme;
  /** Of the conversation; empty for a new one. */
  title: string;
  curQuery?: number;
  maxQuery?: number;
  onBackPress(): void;
  showHistory(): void;
  onCreate(): void;
  /** Missing while there is nothing to save. */
  onSave?(): void;
}

/** Names the conversation. Before it has begun, it says how many questions the learner has left. */
export function ChatAIHeader(props: Props) {
  const { theme, title, curQuery, maxQuery, onBackPress, showHistory, onCreate, onSave } = props;
  const { surface, hairline, text, note } = getPalette(theme);
  return (
    <View style={[styles.bar, { backgroundColor: surface, borderBottomColor: hairline }]}>
      <IconButton
        testID={ChatAIScreenIds.BACK_BTN}
        theme={theme}
        icon="chevron-left"
        label={strings.Back}
        onPress={onBackPress}
      />
      <View style={styles.texts}>
        <DefaultText kind="listTitle" role="heading" numberOfLines={1} style={{ color: text }}>
          {title || aiStrings.chatName}
        </DefaultText>
        {!title && maxQuery !== undefined ? (
          <DefaultText kind="small" numberOfLines={1} style={{ color: note }}>
            {formatString(aiStrings.questionsToday, curQuery ?? 0, maxQuery)}
          </DefaultText>
        ) : null}
      </View>
      {onSave ? (
        <IconButton
          testID={ChatAIScreenIds.SAVE_BTN}
          theme={theme}
          icon="save"
          label={aiStrings.saveChat}
          onPress={onSave}
        />
      ) : null}
      <IconButton
        testID={ChatAIScreenIds.HISTORY_BTN}
        theme={theme}
        icon="clock"
        label={strings.ChatHistory}
        onPress={showHistory}
      />
      <IconButton
        testID={ChatAIScreenIds.NEW_CHAT_BTN}
        theme={theme}
        icon="edit"
        label={aiStrings.newChat}
        onPress={onCreate}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 56,
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    borderBottomWidth: StyleSheet.hairlineWidth,
    paddingHorizontal: 8,
  },
  texts: { flex: 1, alignItems: "center" },
});
