import { action, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { Failure } from "@/core/actions/Failure";
import type { InferableAction } from "@/core/actions/InferableAction";
import { toFailure } from "@/core/actions/toFailure";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { on } from "@/core/events/on";
import { cutWords } from "@/core/text/cutWords";
import { random } from "@/platform/random";
import { showRefusal } from "@/state/ai/showRefusal";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { isKeyExpired } from "../service/AiAccess";
import { ChatAiAgent, type ChatAnswer } from "../service/ChatAISaga";
import { type AiTools, createAiTools } from "../shared/createAiTools";
import { AddOrEditMessageDelegate } from "./AddOrEditMessageDelegate";
import { ChatHistoryDelegate, type StoredConversation } from "./ChatHistoryDelegate";
import { ChatPromptDelegate } from "./ChatPromptDelegate";
import type { ChatMessage } from "./chatHistories";
import { chatRecordings } from "./chatRecordings";
import { getHistoryChat } from "./getHistoryChat";
import { awaitedQuestions, type ObservableChatAIState } from "./ObservableChatAIState";
import { SaveChatDelegate } from "./SaveChatDelegate";

const RETRY_DELAY = 200;

/** A question with all that its answer needs, whichever conversation is open by then. */
interface Turn {
  /** Ends with the question. */
  conversation: StoredConversation;
  /** The id of its message. */
  question: string;
  text: string;
  isVoice: boolean;
  prefixPrompt: string;
  maxHistory: number;
  /** Its conversation has not been left. */
  isCurrent(): boolean;
}

interface Sending {
  /** The last answer did not come. */
  isAgain?: boolean;
  isVoice?: boolean;
  audioPath?: string;
}

/** Sends what the learner writes, with what was said before, and shows the answers. */
export class ChatAIScreenDelegate {
  readonly promptDelegate: ChatPromptDelegate;
  readonly historyDelegate: ChatHistoryDelegate;
  readonly messageDelegate: AddOrEditMessageDelegate;
  readonly saveChatDelegate: SaveChatDelegate;
  readonly tools: AiTools;
  private promptPrefixId: string | undefined;
  /** Grows with every conversation that is opened: what another one still waits for is not shown here. */
  private conversation = 0;
  private isKeepingVoice = false;
  /** What was understood in the voice panel so far. */
  private spoken = "";
  private readonly model: ObservableChatAIState;

  constructor(private readonly screen: OpenScreen<object, ObservableChatAIState>) {
    this.model = screen.observableScreen;
    this.tools = createAiTools(screen, this.model.activeBook);
    this.promptDelegate = new ChatPromptDelegate(screen);
    this.historyDelegate = new ChatHistoryDelegate(screen);
    this.messageDelegate = new AddOrEditMessageDelegate(screen, this.tools);
    this.saveChatDelegate = new SaveChatDelegate(screen, this.tools.speaker);
  }

  readonly init = (): void => {
    // The service tells the count with every answer, also to other screens.
    this.screen.eventBus.subscribe(
      on(ActionType.AI__CHECK_STATUS_SUCCEEDED, ({ curQuery, maxQuery }) =>
        runInAction(() => {
          this.model.curQuery = curQuery ?? this.model.curQuery;
          this.model.maxQuery = maxQuery ?? this.model.maxQuery;
        }),
      ),
    );
    this.historyDelegate.initData();
    this.promptDelegate.fetchPrompt();
    this.checkStatus();
    this.tools.saveWordDelegate.activeBookDelegate.prepareAndSearch();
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

  readonly tryAgain = (): void => {
    const last = this.model.messages.at(-1);
    if (last && !last.isAnswer)
      this.sendText(last.text, { isAgain: true, isVoice: last.audioPath !== undefined });
  };

  readonly sendText = action(
    (text: string, { isAgain = false, isVoice = false, audioPath }: Sending = {}): void => {
      const { model } = this;
      if (!text || model.isTyping) return;
      if (!isAgain) model.messages = [...model.messages, createMessage(text, false, audioPath)];
      // The service knows no conversations: they get their name here.
      model.conversationId ||= random.uuid();
      const { conversationId, respid, messages, idMessage } = model;
      const { conversation, promptPrefixId } = this;
      const turn: Turn = {
        ...this.promptDelegate.getPromptPrefixDetail(promptPrefixId),
        conversation: { conversationId, respid, messages, idMessage, promptPrefixId },
        question: messages.at(-1)?._id ?? "",
        text,
        isVoice,
        isCurrent: () => conversation === this.conversation,
      };
      awaitedQuestions.add(turn.question);
      // A phone may end the app before the answer comes.
      void this.historyDelegate.updateHistoriesChat(turn.conversation, true);
      // The service may have moved, which a new key tells.
      void this.request(turn, isAgain);
    },
  );

  readonly showVoice = (): void => this.setVoice(true);
  readonly closeVoice = (): void => this.setVoice(false);

  readonly onSpoken = (text: string): void => {
    this.spoken = text;
  };

  /** Without a choice between sending and deleting: what was said stays as the text to be sent. */
  readonly leaveVoice = (): void => {
    this.onChangeText([this.model.text, this.spoken].filter(Boolean).join(" "));
    this.closeVoice();
  };

  /** @param recording of what was said; the next one replaces it */
  readonly sendVoice = async (text: string, recording?: string): Promise<void> => {
    if (this.model.isTyping || this.isKeepingVoice || !text.trim()) return;
    const { conversation } = this;
    this.isKeepingVoice = true;
    const audioPath = recording && (await chatRecordings.keep(recording));
    this.isKeepingVoice = false;
    if (conversation !== this.conversation) return;
    this.closeVoice();
    this.sendText(text.trim(), { isVoice: true, audioPath });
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
    this.promptPrefixId = history.promptPrefixId;
    Object.assign(this.model, { messages, conversationId, respid, title, idMessage, isHistory: false });
  });

  readonly deleteChat = (conversationId: string): void =>
    this.historyDelegate.askToDelete(conversationId, () => {
      if (conversationId === this.model.conversationId) this.create();
    });

  /** The screen is left: nobody wants to hear it, or be heard by it. */
  readonly stopSounds = (): void => this.leaveVoice();

  readonly stop = (): void => {
    this.stopSounds();
    this.leaveConversation();
    this.historyDelegate.stop();
  };

  readonly back = (): void => this.screen.navigatorDelegate.dismissScreen();

  private async request(turn: Turn, forceRefresh: boolean): Promise<void> {
    const { conversation, text, prefixPrompt, maxHistory, isCurrent } = turn;
    const { conversationId, respid, messages } = conversation;
    const onProgress = ({ type }: InferableAction) => {
      if (type !== ActionType.CHAT_AI__SENDING_CHAT_AI || !isCurrent()) return;
      // What the learner has begun to write in the meantime stays.
      if (this.model.text.trim() === text) this.onChangeText("");
    };
    try {
      const message = await getHistoryChat(messages.slice(0, -1), maxHistory, text);
      const { data } = await this.screen.eventBus.request(
        ActionType.CHAT_AI__SEND_CHAT_AI,
        {
          chatAgent: ChatAiAgent.chatGpt,
          message,
          promptPrefix: prefixPrompt,
          conversationId,
          respid,
          forceRefresh,
        },
        // The question is counted, so its answer is kept.
        { onProgress, outlivesScreen: true },
      );
      this.onSuccessChat(data, turn, message);
    } catch (caught) {
      const failure = toFailure(caught);
      if (isKeyExpired(failure.error) && !forceRefresh)
        setTimeout(() => this.request(turn, true), RETRY_DELAY);
      else this.onFailedChat(failure, turn);
    }
  }

  /** @param lastMess as it was sent, with the earlier messages */
  private readonly onSuccessChat = action((answer: ChatAnswer, turn: Turn, lastMess: string): void => {
    const { model } = this;
    const asked = turn.conversation;
    const text = answer.message;
    const respid = answer.respid || asked.respid;
    const messages = [...asked.messages, createMessage(text, true)];
    if (turn.isCurrent()) Object.assign(model, { respid, messages });
    void this.historyDelegate
      .updateHistoriesChat({ ...asked, respid, messages }, turn.isCurrent())
      .then(() => endWaiting(turn));
    const quantity_user = cutWords(lastMess).length;
    const quantity_chat = cutWords(text).length;
    RemoteLogger.logEvent("kest_aichat_chat", {
      where: model.where,
      type: turn.isVoice ? "voice" : "text",
      quantity_user,
      quantity_chat,
      quantity_total: quantity_user + quantity_chat,
    });
    this.checkStatus();
  });

  /** The question is kept: its conversation offers to ask again, also when it is opened later. */
  private onFailedChat(failure: Failure, turn: Turn): void {
    endWaiting(turn);
    if (turn.isCurrent()) showRefusal(failure, this.screen.dialogDelegate, this.model.maxQuery);
  }

  private readonly setVoice = action((isVoice: boolean): void => {
    this.messageDelegate.stopSpeak();
    this.model.isVoice = isVoice;
    this.spoken = "";
  });

  private leaveConversation(): void {
    this.conversation++;
    this.promptPrefixId = undefined;
    this.tools.speaker.stop();
  }

  private checkStatus(): void {
    this.screen.eventBus.publish(createAction(ActionType.AI__CHECK_STATUS));
  }
}

const endWaiting = action(({ question }: Turn): void => void awaitedQuestions.delete(question));

const createMessage = (text: string, isAnswer: boolean, audioPath?: string): ChatMessage => ({
  _id: random.uuid(),
  text,
  isAnswer,
  createdAt: new Date().toISOString(),
  audioPath,
});

/** What the parts of the chat draw from. */
export interface ChatPartProps {
  observableScreen: ObservableChatAIState;
  screenDelegate: ChatAIScreenDelegate;
}
