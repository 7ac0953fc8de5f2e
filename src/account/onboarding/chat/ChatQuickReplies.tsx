import dayjs from "dayjs";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { Chip } from "@/ui-framework/controls/Chip";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import type { QuickReplies, QuickReply, SentReply } from "./QuickReplies";
import { VideoReply } from "./VideoReply";

export function toSentReplies(
  messageId: string,
  { keyValue, defaultReplyValue, isSetTextReplace }: QuickReplies,
  replies: readonly QuickReply[],
  time = new Date(),
): SentReply[] {
  const common = { messageId, keyValue, defaultReplyValue, isSetTextReplace };
  const dateTimePicker = dayjs(time).format("hh:mm A");
  return replies.map((reply) => ({ ...reply, ...common, ...(reply.getTimePick && { dateTimePicker }) }));
}

interface Props {
  currentMessage: { _id: string; quickReplies?: QuickReplies };
  /** Replies go when the chat has gone on, unless they are kept. */
  nextMessage?: { _id?: string };
  onQuickReply(replies: SentReply[]): void;
  /** The time for replies that carry one. */
  pickedTime?: Date;
  /** The label of the button that sends several replies. */
  sendText?: string;
}

/** The answers that a message offers, to be sent with a tap. */
export function ChatQuickReplies(props: Props) {
  const { currentMessage, nextMessage, onQuickReply, pickedTime, sendText } = props;
  const { _id, quickReplies } = currentMessage;
  const [chosen, setChosen] = useState<readonly QuickReply[]>([]);
  if (!quickReplies || (nextMessage?._id && !quickReplies.keepIt)) return null;
  const hasSeveral = quickReplies.type === "checkbox";
  const isChosen = ({ value }: QuickReply) => chosen.some((reply) => reply.value === value);
  const send = (replies: readonly QuickReply[]) =>
    onQuickReply(toSentReplies(_id, quickReplies, replies, pickedTime));
  const press = (reply: QuickReply) => () => {
    soundEffects.playChatBoxTap();
    if (!hasSeveral) send([reply]);
    else if (isChosen(reply)) setChosen(chosen.filter(({ value }) => value !== reply.value));
    else setChosen([...chosen, reply]);
  };
  return (
    <View testID="QUICK_REPLIES" style={styles.replies}>
      {quickReplies.values.map((reply) =>
        reply.imageInfo ? (
          <VideoReply key={reply.value} reply={reply} onPress={press(reply)} />
        ) : (
          <Chip
            key={reply.value}
            role={hasSeveral ? "checkbox" : "radio"}
            text={reply.title}
            isSelected={isChosen(reply) || reply.active}
            onPress={press(reply)}
          />
        ),
      )}
      {hasSeveral && chosen.length > 0 ? (
        <Button kind="text" text={sendText ?? strings.Send} onPress={() => send(chosen)} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  replies: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
});
