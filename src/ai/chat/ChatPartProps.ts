import type { ChatAIScreenDelegate } from "./ChatAIScreenDelegate";
import type { ObservableChatAIState } from "./ObservableChatAIState";

/** What the parts of the chat draw from. */
export interface ChatPartProps {
  observableScreen: ObservableChatAIState;
  screenDelegate: ChatAIScreenDelegate;
}
