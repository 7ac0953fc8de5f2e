import type { ChatMessage } from "./ChatMessage";

/** A conversation that can be taken up again. */
export interface ChatHistory {
  conversationId: string;
  /** Empty until the first answer, unless the learner names it. */
  title: string;
  respid: string;
  /** ISO texts. */
  createAt: string;
  updateAt: string;
  messages: readonly ChatMessage[];
  idMessage: string;
  /** Which instruction the assistant gets. */
  promptPrefixId?: string;
}
