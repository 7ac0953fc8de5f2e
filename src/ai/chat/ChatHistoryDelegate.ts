import { action, runInAction } from "mobx";
import type { RootStores } from "@/core/store/RootStores";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { reportFailure } from "@/core/utils/reportFailure";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { aiStrings } from "../aiStrings";
import type { ChatHistory } from "./ChatHistory";
import { chatHistories } from "./chatHistories";
import { chatRecordings } from "./chatRecordings";
import type { ObservableChatAIState } from "./ObservableChatAIState";

const TITLE_LENGTH = 30;

/** Keeps the learner's conversations. */
export class ChatHistoryDelegate {
  private loading: Promise<void> | undefined;

  constructor(
    private readonly model: ObservableChatAIState,
    private readonly userStore: Pick<RootStores["userStore"], "existingCurrentUser">,
    private readonly dialogDelegate: DialogDelegate,
  ) {}

  readonly load = (): Promise<void> => {
    this.loading = chatHistories.load(this.userId).then(
      (stored) =>
        runInAction(() => {
          // An answer may have come first.
          const newer = new Set(this.model.historiesChat.map(({ conversationId }) => conversationId));
          const older = stored.filter(({ conversationId }) => !newer.has(conversationId));
          this.model.historiesChat = [...older, ...this.model.historiesChat];
        }),
      (failure) => {
        this.loading = undefined;
        reportFailure(failure, "stored chats");
      },
    );
    return this.loading;
  };

  readonly showHistory = action((): void => {
    this.model.isHistory = true;
  });

  readonly closeHistory = action((): void => {
    this.model.isHistory = false;
  });

  /** Notes the conversation as it stands after an answer. */
  readonly updateHistoriesChat = action((): void => {
    const { model } = this;
    const { conversationId, respid, messages, idMessage, historiesChat } = model;
    const updateAt = new Date().toISOString();
    const known = historiesChat.find((chat) => chat.conversationId === conversationId);
    const title = known?.title || makeTitle(messages.at(-1)?.text);
    model.title = title;
    const changed: ChatHistory = {
      ...(known ?? { conversationId, createAt: updateAt, idMessage }),
      title,
      respid,
      updateAt,
      messages,
    };
    this.change(
      known ? historiesChat.map((chat) => (chat === known ? changed : chat)) : [...historiesChat, changed],
    );
  });

  readonly updateHistoriesTitleChat = action((conversationId: string, title: string): void => {
    if (!title) return;
    const updateAt = new Date().toISOString();
    this.change(
      this.model.historiesChat.map((chat) =>
        chat.conversationId === conversationId ? { ...chat, title, updateAt } : chat,
      ),
    );
    if (conversationId === this.model.conversationId) this.model.title = title;
  });

  readonly askToDelete = (conversationId: string, onDeleted: () => void): void => {
    const { dialogDelegate, model } = this;
    const isOther = (chat: ChatHistory) => chat.conversationId !== conversationId;
    const { title = "", messages = [] } = model.historiesChat.find((chat) => !isOther(chat)) ?? {};
    dialogDelegate.confirm({
      title: formatString(aiStrings.askDelete, title),
      message: aiStrings.deleteForGood,
      answer: strings.delete,
      answerID: "DELETE_CHAT_OK_BTN",
      isDestructive: true,
      onConfirm: () => {
        this.change(model.historiesChat.filter(isOther));
        chatRecordings.delete(messages);
        onDeleted();
      },
    });
  };

  private change(histories: readonly ChatHistory[]): void {
    runInAction(() => {
      this.model.historiesChat = histories;
    });
    const { userId } = this;
    // What could not be read is not written over.
    void this.loading?.then(() => {
      if (this.loading) chatHistories.save(userId, this.model.historiesChat);
    });
  }

  private get userId(): string {
    return this.userStore.existingCurrentUser.userId;
  }
}

const makeTitle = (text = ""): string =>
  text.length < TITLE_LENGTH ? text : `${text.slice(0, TITLE_LENGTH)}...`;
