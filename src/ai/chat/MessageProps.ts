import type { Theme } from "@/core/enums/Theme";
import type { AddOrEditMessageDelegate } from "./AddOrEditMessageDelegate";
import type { ChatMessage } from "./ChatMessage";
import type { ObservableChatAIState } from "./ObservableChatAIState";

/** Of the views that draw one message. */
export interface MessageProps {
  theme: Theme;
  message: ChatMessage;
  observableScreen: ObservableChatAIState;
  messageDelegate: AddOrEditMessageDelegate;
}
