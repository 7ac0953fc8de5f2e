/*
 * Shows the answers of a message as chips or video cards and reports the chosen ones. A tap on a
 * radio reply sends it at once; checkbox replies gather in local state until the send button is
 * pressed. Both ways go through `toSentReplies`, which joins each reply with the fields of its
 * message. The component does not lock itself after sending: the replies go when its props change.
 */
import dayjs from "dayjs";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { Chip } from "@/ui-framework/controls/Chip";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { QuickReplies, QuickReply, SentReply } from "./QuickReplies";

/**
 * `time` falls back to the present moment when it is undefined, so without a picked time the reply
 * carries the moment of the tap.
 */
export function toSentReplies(
  messageId: string,
  { keyValue, defaultReplyValue, isSetTextReplace }: QuickReplies,
  replies: readonly QuickReply[],
  time = new Date(),
): SentReply[] {
  // Spread after the reply, so the message's own fields win over fields of the same name in a
  // reply.
  const common = { messageId, keyValue, defaultReplyValue, isSetTextReplace };
  const dateTimePicker = dayjs(time).format("hh:mm A");
  // Without `getTimePick` the last spread adds nothing, and the reply has no `dateTimePicker` key
  // from here.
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
  // Kept in the order of choosing, which is also the order of sending. The hook stands before the
  // early return below, as hooks have to run on each render.
  const [chosen, setChosen] = useState<readonly QuickReply[]>([]);
  // A next message without an `_id` does not count as one, so the replies stay.
  if (!quickReplies || (nextMessage?._id && !quickReplies.keepIt)) return null;
  const hasSeveral = quickReplies.type === "checkbox";
  // Compared by `value`, not by object, so a choice still holds if the message builds its replies
  // anew. Two replies with the same value would count as one.
  const isChosen = ({ value }: QuickReply) => chosen.some((reply) => reply.value === value);
  const send = (replies: readonly QuickReply[]) =>
    onQuickReply(toSentReplies(_id, quickReplies, replies, pickedTime));
  // A radio reply is never put into `chosen`; it looks selected only if it came in as `active`.
  // For a checkbox the same tap adds a reply or takes it out.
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

/**
 * All video pictures share this height, whatever `imageInfo.height` says; only the width is taken
 * from there.
 */
const HEIGHT = 112;

/** A video as an answer: its picture with its length, and its title. */
function VideoReply({ reply, onPress }: { reply: QuickReply; onPress(): void }) {
  // Called before the check for a picture, to keep the order of hooks the same on each render.
  const { text } = usePalette();
  const { title, timestamp, imageInfo } = reply;
  if (!imageInfo) return null;
  return (
    <Card style={[styles.card, { width: imageInfo.width }]} onPress={onPress}>
      <View>
        <Picture source={imageInfo.url} fit="cover" style={styles.picture} />
        {timestamp ? (
          <DefaultText kind="small" style={styles.length}>
            {timestamp}
          </DefaultText>
        ) : null}
      </View>
      <DefaultText kind="label" numberOfLines={2} style={[styles.title, { color: text }]}>
        {title}
      </DefaultText>
    </Card>
  );
}

/**
 * `length` is placed against the view around the picture, so it sits in the picture's corner and
 * not over the title.
 */
const styles = StyleSheet.create({
  replies: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  card: { overflow: "hidden" },
  picture: { width: "100%", height: HEIGHT },
  length: {
    position: "absolute",
    right: 6,
    bottom: 6,
    borderRadius: corners.thumbnail,
    paddingHorizontal: 5,
    color: paint.white,
    backgroundColor: paint.shade,
  },
  title: { padding: 8 },
});
