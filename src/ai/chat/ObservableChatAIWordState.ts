import { observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { ChatMessage } from "./ChatMessage";

/** A message as it goes into the word book. */
export interface ChatWord {
  text: string;
  definition: string;
}

/** What the learner makes of the messages of a chat. */
export class ObservableChatAIWordState {
  /** Translations of messages, by their text. */
  readonly transTextCache = observable.map<string, string>();
  /** Why a text has no translation: it is on its way, has failed, or there is none. */
  readonly transStates = observable.map<string, ActivityState>();
  /** The ids of messages that show their translation. */
  readonly translated = observable.set<string>();
  /** What the learner has changed, by the id of the message. The conversation keeps what was said. */
  readonly edits = observable.map<string, Partial<ChatWord>>();
  /** In the pop-up. */
  @observableRef accessor openMessage: ChatMessage | undefined;

  isTranslating({ text }: ChatMessage): boolean {
    return this.transStates.get(text) === ActivityState.ACTIVE;
  }

  getWord({ _id, text }: ChatMessage): ChatWord {
    return { text, definition: this.transTextCache.get(text) ?? "", ...this.edits.get(_id) };
  }
}
