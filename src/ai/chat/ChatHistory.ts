import type { ChatMessage } from "./ChatMessage";

/** A conversation that can be taken up again. */
export interface ChatHistory {
  conversationId: string;
  title: string;
  respid: string;
  /** ISO texts. */
  createAt: string;
  updateAt: string;
  messages: readonly ChatMessage[];
  idMessage: string;
}
