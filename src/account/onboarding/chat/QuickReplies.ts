import type { Drawing } from "@/core/theme/PictureSource";

/** An answer that a chat offers. */
export interface QuickReply {
  value: string;
  title: string;
  /** It is sent with a time, the current one unless another was picked. */
  getTimePick?: boolean;
  active?: boolean;
  /** Shows a video in place of the title alone. */
  imageInfo?: { url: Drawing; width: number; height: number };
  /** The length of the video. */
  timestamp?: string;
}

/** The answers that a message offers. "checkbox" lets the learner choose several before they are sent. */
export interface QuickReplies {
  type: "radio" | "input" | "inputCustom" | "checkbox";
  values: readonly QuickReply[];
  /** They stay when the chat goes on. */
  keepIt?: boolean;
  keyValue?: string;
  defaultReplyValue?: string;
  isSetTextReplace?: boolean;
}

/** A chosen answer, with what the message says about its answers. */
export interface SentReply
  extends QuickReply,
    Pick<QuickReplies, "keyValue" | "defaultReplyValue" | "isSetTextReplace"> {
  messageId: string;
  /** Such as "08:05 AM". */
  dateTimePicker?: string;
}
