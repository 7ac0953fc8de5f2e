import { computed, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { ChatWhere } from "@/core/enums/ChatWhere";
import { checkLowerDevice } from "@/core/utils/checkLowerDevice";
import { ObservableActiveBookState } from "@/dictionary/translate/ActiveBookDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { PromptChat, PromptPrefix } from "../service/promptResolvers";
import type { ChatHistory, ChatMessage } from "./chatHistories";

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

/** The ids of questions whose answer is on its way. It comes also after the screen that asked has closed. */
export const awaitedQuestions = observable.set<string>();

/** A chat with the AI. */
export class ObservableChatAIState extends ObservableScreen {
  /** The words of messages cannot be tapped. */
  readonly normalText = checkLowerDevice();
  @observableRef accessor messages: readonly ChatMessage[] = [];
  @observableRef accessor prompts: readonly PromptChat[] = [];
  @observableRef accessor promptsPrefix: readonly PromptPrefix[] = [];
  @observableRef accessor historiesChat: readonly ChatHistory[] = [];
  /** Empty until the first question. */
  @observable accessor conversationId = "";
  @observable accessor respid = "";
  /** Empty until the first answer. */
  @observable accessor title = "";
  /** What the learner is writing. */
  @observable accessor text = "";
  @observable accessor isHistory = false;
  @observable accessor isVoice = false;
  @observable accessor curQuery: number | undefined;
  @observable accessor maxQuery: number | undefined;
  readonly wordState = new ObservableChatAIWordState();
  readonly activeBook = new ObservableActiveBookState();

  constructor(
    /** Where the chat was opened, for the statistics. */
    readonly where: ChatWhere,
    /** Given by the opener, and kept with the conversation. */
    public idMessage: string,
  ) {
    super();
  }

  /** An answer is awaited. */
  @computed get isTyping(): boolean {
    return awaitedQuestions.has(this.messages.at(-1)?._id ?? "");
  }

  @computed get canSend(): boolean {
    return !this.isTyping && this.text.trim() !== "";
  }

  /** The last answer did not come. */
  @computed get isTryAgain(): boolean {
    return !this.isTyping && this.messages.at(-1)?.isAnswer === false;
  }

  getPromptPrefix(id: string): PromptPrefix | undefined {
    return this.promptsPrefix.find((prefix) => prefix.id === id);
  }
}
