import { computed, observable, observableRef } from "mobx";
import type { ChatWhere } from "@/core/enums/ChatWhere";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableActiveBookState } from "@/dictionary/translate/ObservableActiveBookState";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { PromptChat, PromptPrefix } from "../service/promptResolvers";
import type { ChatHistory } from "./ChatHistory";
import type { ChatMessage } from "./ChatMessage";

/** A chat with the AI. */
export class ObservableChatAIState extends ObservableScreen {
  @observableRef accessor messages: readonly ChatMessage[] = [];
  @observableRef accessor prompts: readonly PromptChat[] = [];
  @observableRef accessor promptsPrefix: readonly PromptPrefix[] = [];
  @observableRef accessor historiesChat: readonly ChatHistory[] = [];
  /** Empty until the first answer. */
  @observable accessor conversationId = "";
  @observable accessor respid = "";
  @observable accessor title = "";
  /** What the learner is writing. */
  @observable accessor text = "";
  /** An answer is awaited. */
  @observable accessor isTyping = false;
  /** The last answer did not come. */
  @observable accessor isTryAgain = false;
  @observable accessor isHistory = false;
  @observable accessor isVoice = false;
  @observable accessor curQuery: number | undefined;
  @observable accessor maxQuery: number | undefined;
  /** Translations of messages, by their text. */
  readonly transTextCache = observable.map<string, string>();
  /** The ids of messages that show their translation. */
  readonly translated = observable.set<string>();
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

  getPromptPrefix(id: string): PromptPrefix | undefined {
    return this.promptsPrefix.find((prefix) => prefix.id === id);
  }
}
