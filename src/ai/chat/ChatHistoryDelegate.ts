/*
 * Keeps the list of conversations in step between the screen's model and the stored histories.
 * Changes to the list go through saveCacheHistory, which applies one function to the shown list at
 * once and then to the stored one. What the store reports after initData comes back through show,
 * which also refreshes the open conversation. Messages are joined by their ids on both ways, so a
 * late answer does not push out what was added meanwhile.
 */
import { action } from "mobx";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { aiStrings } from "../aiStrings";
import { type ChatHistory, type ChatMessage, chatHistories } from "./chatHistories";
import { chatRecordings } from "./chatRecordings";
import type { ObservableChatAIState } from "./ObservableChatAIState";

const TITLE_LENGTH = 30;

/**
 * Leaves out the title and the times because updateHistoriesChat works them out itself.
 */
export type StoredConversation = Omit<ChatHistory, "title" | "createAt" | "updateAt">;

/** Keeps the learner's conversations. */
export class ChatHistoryDelegate {
  /** An answer may come after the learner has signed out. */
  private readonly userId: string;
  private stopObserving: (() => void) | undefined;
  private readonly model: ObservableChatAIState;

  constructor(private readonly screen: OpenScreen<object, ObservableChatAIState>) {
    this.model = screen.observableScreen;
    this.userId = screen.rootStore.userStore.existingCurrentUser.userId;
  }

  readonly initData = (): void => {
    this.stopObserving = chatHistories.observe(this.userId, this.show);
  };

  readonly stop = (): void => this.stopObserving?.();

  readonly showHistory = action((): void => {
    this.model.isHistory = true;
  });

  readonly closeHistory = action((): void => {
    this.model.isHistory = false;
  });

  /**
   * Notes a conversation as it stands after a question or an answer.
   * @param mayBeNew false keeps a conversation that was deleted meanwhile from coming back
   */
  updateHistoriesChat(conversation: StoredConversation, mayBeNew: boolean): Promise<void> {
    const { conversationId, respid, messages } = conversation;
    const updateAt = new Date().toISOString();
    const last = messages.at(-1);
    // A question gives no title, so a conversation gets its name from the first answer noted for
    // it.
    const title = last?.isAnswer ? makeTitle(last.text) : "";
    return this.saveCacheHistory((histories) => {
      const known = histories.find((chat) => chat.conversationId === conversationId);
      if (!known)
        return mayBeNew
          ? [...histories, { ...conversation, title, createAt: updateAt, updateAt }]
          : histories;
      // The first title that isn't empty stays, so neither a later answer nor this update undoes a
      // rename. The creation time, idMessage and promptPrefixId also remain as they were first
      // stored.
      const changed = {
        ...known,
        title: known.title || title,
        respid,
        updateAt,
        messages: joinMessages(known.messages, messages),
      };
      return histories.map((chat) => (chat === known ? changed : chat));
    });
  }

  readonly updateHistoriesTitleChat = (conversationId: string, title: string): void => {
    // An empty title is ignored and the earlier one stays. A real one also renews updateAt, which
    // moves the conversation to the top of the panel.
    if (!title) return;
    const updateAt = new Date().toISOString();
    void this.saveCacheHistory((histories) =>
      histories.map((chat) => (chat.conversationId === conversationId ? { ...chat, title, updateAt } : chat)),
    );
  };

  readonly askToDelete = (conversationId: string, onDeleted: () => void): void => {
    const isOther = (chat: ChatHistory) => chat.conversationId !== conversationId;
    const chat = this.model.historiesChat.find((known) => !isOther(known));
    this.screen.dialogDelegate.confirm({
      title: formatString(aiStrings.askDelete, chat ? getChatName(chat) : ""),
      message: aiStrings.deleteForGood,
      answer: strings.delete,
      answerID: "DELETE_CHAT_OK_BTN",
      isDestructive: true,
      // The list is shown without the conversation before onDeleted runs, so a callback that
      // clears the open conversation already finds it gone from the model.
      onConfirm: () => {
        void this.saveCacheHistory((histories) => histories.filter(isOther));
        chatRecordings.delete(chat?.messages ?? []);
        onDeleted();
      },
    });
  };

  /**
   * The change runs twice, on the shown list and on the stored one, which may differ. It must
   * therefore have no side effects and look up its conversation in the list it is given. Times and
   * titles are computed beforehand so that both runs write the same values.
   */
  private saveCacheHistory(
    change: (histories: readonly ChatHistory[]) => readonly ChatHistory[],
  ): Promise<void> {
    this.show(change(this.model.historiesChat));
    return chatHistories.change(this.userId, change);
  }

  /** The open conversation follows its record: it may have been opened again before its answer came. */
  private readonly show = action((histories: readonly ChatHistory[]): void => {
    const { model } = this;
    model.historiesChat = histories;
    const open = histories.find((chat) => chat.conversationId === model.conversationId);
    if (!open) return;
    model.title = open.title;
    // Messages the record does not hold yet are kept at the end: a record of q1, a1 and a screen
    // with q1, q2 give q1, a1, q2.
    model.messages = joinMessages(open.messages, model.messages);
  });
}

/**
 * Where both lists hold an id, the message of the first one wins and keeps its place.
 */
function joinMessages(first: readonly ChatMessage[], second: readonly ChatMessage[]): readonly ChatMessage[] {
  const known = new Set(first.map(({ _id }) => _id));
  return [...first, ...second.filter(({ _id }) => !known.has(_id))];
}

/** On one line. */
function makeTitle(text = ""): string {
  // Line breaks and runs of spaces shrink to one space before the length is measured. A line of 45
  // characters then becomes its first 30 and three dots.
  const line = text.trim().replace(/\s+/g, " ");
  return line.length < TITLE_LENGTH ? line : `${line.slice(0, TITLE_LENGTH)}...`;
}

/** What stands for a conversation in a list: its question, while there is no answer to name it after. */
export const getChatName = ({ title, messages }: ChatHistory): string =>
  title || makeTitle(messages.at(-1)?.text);
