import { computed, observable, observableRef } from "mobx";
import type { ChatWhere } from "@/core/enums/ChatWhere";
import { ScreenName } from "@/core/enums/ScreenName";
import { checkLowerDevice } from "@/core/utils/checkLowerDevice";
import { ObservableActiveBookState } from "@/dictionary/translate/ObservableActiveBookState";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { PromptChat, PromptPrefix } from "../service/promptResolvers";
import type { ChatHistory } from "./ChatHistory";
import type { ChatMessage } from "./ChatMessage";
import { ObservableChatAIWordState } from "./ObservableChatAIWordState";

/** A chat with the AI. */
export class ObservableChatAIState extends ObservableScreen {
  /** The words of messages cannot be tapped. */
  readonly normalText = checkLowerDevice();
  @observableRef accessor messages: readonly ChatMessage[] = [];
  @observableRef accessor prompts: readonly PromptChat[] = [];
  @observableRef accessor promptsPrefix: readonly PromptPrefix[] = [];
  @observableRef accessor historiesChat: readonly ChatHistory[] = [];
  /** Empty until the first question was answered, or has failed. */
  @observable accessor conversationId = "";
  @observable accessor respid = "";
  @observable accessor title = "";
  /** What the learner is writing. */
  @observable accessor text = "";
  /** An answer is awaited. */
  @observable accessor isTyping = false;
  @observable accessor isHistory = false;
  @observable accessor isVoice = false;
  @observable accessor curQuery: number | undefined;
  @observable accessor maxQuery: number | undefined;
  readonly wordState = new ObservableChatAIWordState();
  readonly activeBook = new ObservableActiveBookState();

  constructor(
    componentId: string,
    /** Where the chat was opened, for the statistics. */
    readonly where: ChatWhere,
    /** Given by the opener, and kept with the conversation. */
    public idMessage: string,
  ) {
    super(componentId, ScreenName.CHAT_AI_SCREEN);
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
