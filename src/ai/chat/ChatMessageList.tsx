import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { tovi } from "@/core/theme/Images";
import { getPageMargin } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { ChatQuickReplies } from "@/ui-framework/chat/ChatQuickReplies";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { aiStrings } from "../aiStrings";
import type { ChatPartProps } from "./ChatAIScreen";
import { ChatAIScreenIds } from "./ChatAIScreenIds";
import type { ChatMessage } from "./ChatMessage";
import { MessagesCustom } from "./MessagesCustom";

/** The conversation, with its newest message in view. */
export const ChatMessageList = observer(function ChatMessageList(props: ChatPartProps) {
  const { theme, observableScreen, screenDelegate } = props;
  const { messages, isTyping, screenLayout } = observableScreen;
  const list = useRef<FlatList<ChatMessage>>(null);
  const length = useRef(0);
  return (
    <FlatList
      ref={list}
      data={messages}
      keyExtractor={({ _id }) => _id}
      renderItem={({ item }) => (
        <MessagesCustom
          theme={theme}
          message={item}
          observableScreen={observableScreen}
          messageDelegate={screenDelegate.messageDelegate}
        />
      )}
      ListFooterComponent={isTyping ? <Typing {...props} /> : <FollowUps {...props} />}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.list, { paddingHorizontal: getPageMargin(screenLayout.width) }]}
      onContentSizeChange={() => {
        // A translation that opens further up must not move the learner away from it.
        const newLength = messages.length + (isTyping ? 1 : 0);
        if (newLength !== length.current) list.current?.scrollToEnd({ animated: length.current > 0 });
        length.current = newLength;
      }}
    />
  );
});

/** Ways to go on for learners who don't know what to say. */
const FollowUps = observer(function FollowUps({ theme, observableScreen, screenDelegate }: ChatPartProps) {
  const last = observableScreen.messages.at(-1);
  if (!last?.isAnswer) return null;
  // The learner reads them in their own language, but the chat stays in English.
  const values = [
    { value: "Please say it more simply.", title: aiStrings.simpler },
    { value: "Please give me an example.", title: aiStrings.giveExample },
    { value: "Please ask me a question.", title: aiStrings.askMe },
  ];
  return (
    <View style={styles.followUps}>
      <ChatQuickReplies
        theme={theme}
        currentMessage={{ _id: last._id, quickReplies: { type: "radio", values } }}
        onQuickReply={([reply]) => reply && screenDelegate.sendText(reply.value)}
      />
    </View>
  );
});

function Typing({ theme }: ChatPartProps) {
  return (
    <View testID={ChatAIScreenIds.TYPING} role="status" aria-live="polite" style={styles.typing}>
      <Picture source={tovi.happy} width={28} />
      <LoadingLines size={28} />
      <DefaultText kind="note" style={{ color: getPalette(theme).note }}>
        {strings.typingChat}
      </DefaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, justifyContent: "flex-end", gap: 12, paddingVertical: 16 },
  // In line with the answer, beside its picture.
  followUps: { marginLeft: 36, marginTop: 12 },
  typing: { flexDirection: "row", alignItems: "center", gap: 8, marginTop: 12 },
});
