/*
 * Draws the messages in a FlatList and decides when it scrolls. A change of the content's size
 * leads to showNewest when there is a new message, when typing starts or ends, or when an earlier
 * scroll could not reach its target. The refs carry this between callbacks without causing a
 * redraw. Below the messages stands either the typing sign or the replay button.
 */
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { tovi } from "@/core/theme/Images";
import { getPageMargin } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { aiStrings } from "../aiStrings";
import type { ChatPartProps } from "./ChatAIScreenDelegate";
import { ChatMessageView } from "./ChatMessageView";
import type { ChatMessage } from "./chatHistories";

/**
 * Used both between messages and as the scroll offset, so an answer scrolled to the top keeps its
 * gap above it.
 */
const GAP = 12;

/** The conversation, with its newest message in view. */
export const ChatMessageList = observer(function ChatMessageList(props: ChatPartProps) {
  const { observableScreen, screenDelegate } = props;
  const { messages, isTyping, screenLayout } = observableScreen;
  const list = useRef<FlatList<ChatMessage>>(null);
  // The newest message and typing state already scrolled to; empty until the content is first
  // measured.
  const shown = useRef("");
  // True after scrollToIndex has failed because the message was not measured yet.
  const isOnTheWay = useRef(false);
  const height = useRef(0);
  const showNewest = (animated: boolean) => {
    // Read from the state again, since this runs from a timer and the list may have changed since
    // the last render.
    const index = observableScreen.messages.length - 1;
    if (index < 0) return;
    isOnTheWay.current = false;
    // A long answer is read from its beginning.
    list.current?.scrollToIndex({ index, viewOffset: GAP, animated });
    // A failed scrollToIndex calls onScrollToIndexFailed before it returns, so the flag is already
    // up to date here. The learner's own message goes on to the very end, which brings the footer
    // into view too.
    if (isOnTheWay.current || observableScreen.messages[index]?.isAnswer) return;
    list.current?.scrollToEnd({ animated });
  };
  return (
    <FlatList
      ref={list}
      data={messages}
      keyExtractor={({ _id }) => _id}
      renderItem={({ item }) => (
        <ChatMessageView
          message={item}
          observableScreen={observableScreen}
          messageDelegate={screenDelegate.messageDelegate}
        />
      )}
      ListFooterComponent={isTyping ? <Typing /> : <ReplayButton {...props} />}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.list, { paddingHorizontal: getPageMargin(screenLayout.width) }]}
      onScrollToIndexFailed={() => {
        // A long conversation is drawn bit by bit, on the way to its end.
        isOnTheWay.current = true;
        // Going to the end makes the list draw more items. That changes the content size, and the
        // raised flag then lets showNewest try again.
        list.current?.scrollToEnd({ animated: false });
      }}
      onLayout={({ nativeEvent: { layout } }) => {
        // The voice panel and the keyboard would cover the message that the learner is about to answer.
        if (layout.height < height.current) list.current?.scrollToEnd({ animated: false });
        height.current = layout.height;
      }}
      onContentSizeChange={() => {
        // A translation that opens further up must not move the learner away from it.
        const newest = `${messages.at(-1)?._id} ${isTyping}`;
        // With message "a1", the start of typing turns "a1 false" into "a1 true" and scrolls;
        // opening a translation leaves the key as it was and stops here.
        if (newest === shown.current && !isOnTheWay.current) return;
        // The first fill and the repeated tries jump; only a real change glides.
        const isNew = shown.current !== "" && newest !== shown.current;
        shown.current = newest;
        // The place of a message is known once all of this is measured.
        setTimeout(() => showNewest(isNew));
      }}
    />
  );
});

const ReplayButton = observer(function ReplayButton({ observableScreen, screenDelegate }: ChatPartProps) {
  // The two handlers are taken off the delegate and called without it, so they must not rely on
  // "this".
  const { isSpeakingAll, replayAllAudio, stopReplayAllAudio } = screenDelegate.messageDelegate;
  // An open microphone would hear it.
  if (observableScreen.isVoice || observableScreen.isTryAgain) return null;
  return (
    <Button
      testID="REPLAY_CHAT_BTN"
      kind="text"
      size={ButtonSize.LARGE}
      icon={isSpeakingAll ? "square" : "play"}
      text={isSpeakingAll ? aiStrings.stopReplay : aiStrings.replayAll}
      style={styles.replay}
      onPress={isSpeakingAll ? stopReplayAllAudio : replayAllAudio}
    />
  );
});

function Typing() {
  const { note } = usePalette();
  return (
    <View testID="CHAT_TYPING" role="status" aria-live="polite" style={styles.typing}>
      <Picture source={tovi.happy} width={28} />
      <LoadingLines size={28} />
      <DefaultText kind="note" style={{ color: note }}>
        {strings.typingChat}
      </DefaultText>
    </View>
  );
}

/**
 * Growing to the full height and aligning to the end keeps a short conversation at the bottom,
 * next to the input.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, justifyContent: "flex-end", gap: GAP, paddingVertical: 16 },
  replay: { alignSelf: "center" },
  typing: { flexDirection: "row", alignItems: "center", gap: 8, marginTop: 12 },
});
