/*
 * Lays out a chat: the bubbles, a typing sign or footer after them, and a panel with the ways to
 * answer. What is shown follows the observable state of the conversation, while the caller
 * supplies the answers as children and decides what a tap on a sound icon does. While the bot is
 * typing, both footer and panel are gone, so nothing can be answered before its line has arrived.
 */
import { observer } from "mobx-react-lite";
import { type ComponentRef, type ReactNode, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { tovi } from "@/core/theme/Images";
import { columnWidths } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { checkLowerDevice } from "@/core/utils/checkLowerDevice";
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import type { Layout } from "@/ui-framework/styles/Layout";
import type { QuestionPlayer } from "../QuestionPlayer";
import type { Conversation, CourseChatMessage } from "./Conversation";
import type { ObservableSpeakFreeStyleChatBotQuestion } from "./createChatTurns";
import { MessagesCustom } from "./MessagesCustom";

interface Props {
  layout: Layout;
  player: QuestionPlayer;
  conversation: Conversation;
  /** The one that waits for the learner's answer. */
  turn: ObservableSpeakFreeStyleChatBotQuestion | undefined;
  /**
   * Gets the message whose sound icon was pressed, the learner's own ones included.
   */
  onSpeak(message: CourseChatMessage): void;
  /** Follows the last message. */
  footer?: ReactNode;
  /** The ways to answer. */
  children: ReactNode;
}

/** A conversation on the night of a lesson, and below it, or beside it where the screen is low, how to answer. */
export const ConversationView = observer(function ConversationView(props: Props) {
  const { layout, player, conversation, turn, onSpeak, footer, children } = props;
  // `messages` is replaced by a new array on each change, not altered in place; reading it here is
  // what makes the observer draw again.
  const { messages, messId, isTyping } = conversation;
  // Lets the list scroll to its end whenever its content changes size, which covers new bubbles,
  // the typing sign and a translation that unfolds.
  const chat = useRef<ComponentRef<typeof ScrollView>>(null);
  // The function itself is passed, not its result, so React calls it at the first render and keeps
  // the answer for as long as the view is mounted.
  const [normalText] = useState(checkLowerDevice);
  // Decides between panel below and panel beside; a square layout counts as upright.
  const isLying = layout.width > layout.height;
  // The turn's `instructionLang` goes before the one looked up through the player. Without a turn
  // this is undefined and no instruction line is drawn.
  const instruction = turn && (turn.instructionLang || player.getInstruction(turn.instruction));
  return (
    <View style={[styles.frame, isLying ? styles.lying : styles.upright]}>
      <ScrollView
        ref={chat}
        style={styles.chat}
        contentContainerStyle={styles.messages}
        onContentSizeChange={() => chat.current?.scrollToEnd()}
      >
        {messages.map((message) => (
          <MessagesCustom
            key={message.id}
            message={message}
            isSpeaking={messId === message.id}
            isNormalText={normalText}
            translation={message.isOwn ? "" : player.getTransTextCache(message.text)}
            photoURL={player.photoURL}
            onSpeak={onSpeak}
          />
        ))}
        {isTyping ? (
          <View role="status" aria-label={strings.typingChat} style={styles.typing}>
            <Picture source={tovi.happy} width={28} />
            <LoadingLines size={28} color={stage.secondaryText} />
          </View>
        ) : (
          footer
        )}
      </ScrollView>
      {isTyping ? null : (
        <ScrollView style={isLying ? styles.half : styles.panel} contentContainerStyle={styles.answers}>
          {instruction ? <DefaultText style={styles.instruction}>{instruction}</DefaultText> : null}
          {children}
        </ScrollView>
      )}
    </View>
  );
});

/**
 * The list and `half` both have a flex of 1, so they share a lying screen equally. Upright, the
 * panel takes its own height up to its limit and the list gets what is left.
 */
const styles = StyleSheet.create({
  frame: { flex: 1, width: "100%", alignSelf: "center" },
  upright: { maxWidth: columnWidths.reading, gap: 12 },
  lying: { maxWidth: columnWidths.wide, flexDirection: "row", gap: 24 },
  chat: { flex: 1 },
  messages: { flexGrow: 1, justifyContent: "flex-end", gap: 12, paddingVertical: 8 },
  typing: { flexDirection: "row", alignItems: "center", gap: 8 },
  // Long replies must not push the conversation out of view.
  panel: { flexGrow: 0, maxHeight: "60%" },
  half: { flex: 1 },
  answers: { flexGrow: 1, justifyContent: "flex-end", gap: 12, paddingBottom: 8 },
  instruction: { color: stage.secondaryText, textAlign: "center" },
});
