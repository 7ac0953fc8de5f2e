import { action, runInAction } from "mobx";
import removeMarkdown from "remove-markdown";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { Failure } from "@/core/actions/Failure";
import type { InferableAction } from "@/core/actions/InferableAction";
import { toFailure } from "@/core/actions/toFailure";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ChatAiAgent } from "@/core/enums/ChatAiAgent";
import { on } from "@/core/events/on";
import { cutWords } from "@/core/text/cutWords";
import { random } from "@/platform/random";
import type { ChatAnswer } from "../service/ChatAISaga";
import { isKeyExpired } from "../service/isKeyExpired";
import type { AiParts } from "../shared/AiScreenFactory";
import { showRefusal } from "../shared/showRefusal";
import type { ChatHistoryDelegate } from "./ChatHistoryDelegate";
import type { ChatMessage } from "./ChatMessage";
import type { ChatMessageDelegate } from "./ChatMessageDelegate";
import type { ChatPromptDelegate } from "./ChatPromptDelegate";
import { chatRecordings } from "./chatRecordings";
import { getHistoryChat } from "./getHistoryChat";
import type { ObservableChatAIState } from "./ObservableChatAIState";
import type { SaveChatDelegate } from "./SaveChatDelegate";

const RETRY_DELAY = 200;

/** Sends what the learner writes, with what was said before, and shows the answers. */
export class ChatAIScreenDelegate {
  private lastText = "";
  /** As it was sent, with the earlier messages. */
  private lastMess = "";
  private promptPrefixId: string | undefined;
  /** Grows with every conversation that is opened: what another one still waits for is not shown here. */
  private conversation = 0;

  constructor(
    private readonly model: ObservableChatAIState,
    private readonly parts: AiParts,
    readonly promptDelegate: ChatPromptDelegate,
    readonly historyDelegate: ChatHistoryDelegate,
    readonly messageDelegate: ChatMessageDelegate,
    readonly saveChatDelegate: SaveChatDelegate,
  ) {}

  readonly init = (): void => {
    const { eventBus, saveWordDelegate } = this.parts;
    // The service tells the count with every answer, also to other screens.
    eventBus.subscribe(
      on(ActionType.AI__CHECK_STATUS_SUCCEEDED, ({ curQuery, maxQuery }) =>
        runInAction(() => {
          this.model.curQuery = curQuery ?? this.model.curQuery;
          this.model.maxQuery = maxQuery ?? this.model.maxQuery;
        }),
      ),
    );
    void this.historyDelegate.load();
    this.promptDelegate.getPrompt();
    this.checkStatus();
    saveWordDelegate.activeBookDelegate.prepareAndSearch();
  };

  readonly onChangeText = action((text: string): void => {
    this.model.text = text;
  });

  readonly submit = (): void => {
    if (this.model.canSend) this.sendText(this.model.text.trim());
  };

  /** Opens the conversation with one of the texts on offer. */
  readonly sendPrompt = (text: string, promptPrefixId?: string | null): void => {
    if (this.model.isTyping) return;
    this.promptPrefixId = promptPrefixId ?? undefined;
    this.sendText(text.trim());
  };

  readonly tryAgain = (): void => this.sendText(this.lastText, true);

  readonly sendText = action((text: string, isAgain = false, isVoice = false, audioPath?: string): void => {
    const { model } = this;
    if (!text || model.isTyping) return;
    this.lastText = text;
    if (!isAgain) this.pushText(text, false, audioPath);
    model.isTyping = true;
    model.isTryAgain = false;
    const { maxHistory } = this.promptDelegate.getPromptPrefixDetail(this.promptPrefixId);
    this.lastMess = getHistoryChat(model.messages.slice(0, -1), maxHistory) + text;
    // The service may have moved, which a new key tells.
    this.request(isVoice, isAgain);
  });

  readonly showVoice = (): void => this.setVoice(true);
  readonly closeVoice = (): void => this.setVoice(false);

  /** @param recording of what was said; the next one replaces it */
  readonly sendVoice = async (text: string, recording?: string): Promise<void> => {
    if (this.model.isTyping || !text.trim()) return;
    const { conversation } = this;
    const audioPath = recording && (await chatRecordings.keep(recording));
    if (conversation !== this.conversation) return;
    this.closeVoice();
    this.sendText(text.trim(), false, true, audioPath);
  };

  /** Leaves this conversation to the history, and begins another. */
  readonly create = action((): void => {
    this.leaveConversation();
    Object.assign(this.model, { messages: [], conversationId: "", respid: "", title: "" });
  });

  readonly onChat = action((conversationId: string): void => {
    const history = this.model.historiesChat.find((chat) => chat.conversationId === conversationId);
    if (!history) return;
    this.leaveConversation();
    const { messages, respid, title, idMessage } = history;
    Object.assign(this.model, { messages, conversationId, respid, title, idMessage, isHistory: false });
  });

  readonly deleteChat = (conversationId: string): void =>
    this.historyDelegate.askToDelete(conversationId, () => {
      if (conversationId === this.model.conversationId) this.create();
    });

  /** The screen is left: nobody wants to hear it, or be heard by it. */
  readonly stopSounds = (): void => {
    this.messageDelegate.stopSpeak();
    this.closeVoice();
  };

  readonly back = (): void => this.parts.navigatorDelegate.dismissScreen();

  private request(isVoice: boolean, forceRefresh = false): void {
    const { conversationId, respid } = this.model;
    const { conversation } = this;
    const { prefixPrompt } = this.promptDelegate.getPromptPrefixDetail(this.promptPrefixId);
    const isCurrent = () => conversation === this.conversation;
    const request = {
      chatAgent: ChatAiAgent.chatGpt,
      message: this.lastMess,
      promptPrefix: conversationId ? "" : prefixPrompt,
      conversationId,
      respid,
      forceRefresh,
    };
    const onProgress = ({ type }: InferableAction) => {
      if (type !== ActionType.CHAT_AI__SENDING_CHAT_AI || !isCurrent()) return;
      // What the learner has begun to write in the meantime stays.
      if (this.model.text.trim() === this.lastText) this.onChangeText("");
    };
    this.parts.eventBus.request(ActionType.CHAT_AI__SEND_CHAT_AI, request, { onProgress }).then(
      ({ data }) => {
        if (isCurrent()) this.onSuccessChat(data, isVoice);
      },
      (caught) => {
        if (!isCurrent()) return;
        const failure = toFailure(caught);
        if (isKeyExpired(failure.error) && !forceRefresh) {
          setTimeout(() => isCurrent() && this.request(isVoice, true), RETRY_DELAY);
        } else this.onFailedChat(failure);
      },
    );
  }

  private readonly onSuccessChat = action((answer: ChatAnswer, isVoice: boolean): void => {
    const { model } = this;
    const text = removeMarkdown(answer.message).trim();
    model.isTyping = false;
    this.pushText(text, true);
    // The service knows no conversations: they get their name here, with the first answer.
    model.conversationId ||= answer.conversationId || random.uuid();
    model.respid = answer.respid || model.respid;
    this.historyDelegate.updateHistoriesChat();
    const quantity_user = cutWords(this.lastMess).length;
    const quantity_chat = cutWords(text).length;
    RemoteLogger.logEvent("kest_aichat_chat", {
      where: model.where,
      type: isVoice ? "voice" : "text",
      quantity_user,
      quantity_chat,
      quantity_total: quantity_user + quantity_chat,
    });
    this.checkStatus();
  });

  private readonly onFailedChat = action((failure: Failure): void => {
    this.model.isTyping = false;
    this.model.isTryAgain = true;
    showRefusal(failure, this.parts.dialogDelegate, this.model.maxQuery);
  });

  private pushText(text: string, isAnswer: boolean, audioPath?: string): void {
    const message: ChatMessage = {
      _id: random.uuid(),
      text,
      isAnswer,
      createdAt: new Date().toISOString(),
      audioPath,
    };
    this.model.messages = [...this.model.messages, message];
  }

  private readonly setVoice = action((isVoice: boolean): void => {
    this.model.isVoice = isVoice;
  });

  private leaveConversation(): void {
    this.conversation++;
    this.promptPrefixId = undefined;
    this.parts.speaker.stop();
    runInAction(() => {
      this.model.isTyping = false;
      this.model.isTryAgain = false;
    });
  }

  private checkStatus(): void {
    this.parts.eventBus.publish(createAction(ActionType.AI__CHECK_STATUS));
  }
}
