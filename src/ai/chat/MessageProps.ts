import type { AddOrEditMessageDelegate } from "./AddOrEditMessageDelegate";
import type { ChatMessage } from "./ChatMessage";
import type { ObservableChatAIState } from "./ObservableChatAIState";

/** Of the views that draw one message. */
export interface MessageProps {
  message: ChatMessage;
  observableScreen: ObservableChatAIState;
  messageDelegate: AddOrEditMessageDelegate;
}
