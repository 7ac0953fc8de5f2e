import { computed, observable, observableRef } from "mobx";
import type { ChatWhere } from "@/core/enums/ChatWhere";
import { checkLowerDevice } from "@/core/utils/checkLowerDevice";
import { ObservableActiveBookState } from "@/dictionary/translate/ObservableActiveBookState";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { PromptChat, PromptPrefix } from "../service/promptResolvers";
import type { ChatHistory } from "./ChatHistory";
import type { ChatMessage } from "./ChatMessage";
import { ObservableChatAIWordState } from "./ObservableChatAIWordState";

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
