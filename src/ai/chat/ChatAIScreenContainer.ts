/*
 * Ties the chat's view to its model, its delegate and the events of the screen's life. The
 * delegate comes from the screen's factory and works on the model made here, which the view draws.
 */
import { ChatWhere } from "@/core/enums/ChatWhere";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ChatAIScreen } from "./ChatAIScreen";
import { ChatAIScreenFactory } from "./ChatAIScreenFactory";
import { getKeyboardOffset } from "./getKeyboardOffset";
import { ObservableChatAIState } from "./ObservableChatAIState";

interface Params {
  where?: ChatWhere;
  /** Kept with the conversation. */
  idMessage?: string;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.CHAT_AI_SCREEN]: Params;
  }
}

export const ChatAIScreenContainer = defineScreen({
  name: ScreenName.CHAT_AI_SCREEN,
  factory: ChatAIScreenFactory<Params>,
  // A caller that names no place gets the profile, and one without an idMessage gets an empty one.
  model: ({ passedProps: { where = ChatWhere.PROFILE, idMessage = "" } }) => new ObservableChatAIState(where, idMessage),
  // The factory must be given this very model, or the view would miss the delegate's changes.
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  view: ChatAIScreen,
  onMount: ({ navigatorDelegate, screenDelegate }) => {
    navigatorDelegate.mergeOptions({ keyboardOffset: getKeyboardOffset() });
    screenDelegate.init();
  },
  onDisappear: ({ screenDelegate }) => screenDelegate.stopSounds(),
  onUnmount: ({ screenDelegate }) => screenDelegate.stop(),
  // Closes the topmost open layer: popup, then history, then voice input. False means that none
  // was open.
  onBack: ({ observableScreen, screenDelegate }) => {
    const { isHistory, isVoice, wordState } = observableScreen;
    if (wordState.openMessage) screenDelegate.messageDelegate.hideEditSubFull();
    else if (isHistory) screenDelegate.historyDelegate.closeHistory();
    else if (isVoice) screenDelegate.leaveVoice();
    else return false;
    return true;
  },
});
