/*
 * Turns the chosen replies into sent ones by adding the message id and the settings of their
 * question, which win over equal keys of a reply.
 */
import dayjs from "dayjs";
import type { QuickReplies, QuickReply, SentReply } from "./QuickReplies";

export function toSentReplies(
  messageId: string,
  { keyValue, defaultReplyValue, isSetTextReplace }: QuickReplies,
  replies: readonly QuickReply[],
  time = new Date(),
): SentReply[] {
  const common = { messageId, keyValue, defaultReplyValue, isSetTextReplace };
  const dateTimePicker = dayjs(time).format("hh:mm A");
  // Only replies with getTimePick carry the time, such as "08:30 AM"; spreading a falsy value adds
  // no key.
  return replies.map((reply) => ({ ...reply, ...common, ...(reply.getTimePick && { dateTimePicker }) }));
}
