/*
 * Fills the prompt lists of a chat screen and works out the instructions sent with a chat. Each
 * list comes from the shared global store if it is there already, otherwise from a request over
 * the event bus, and is then written to both the screen's state and the store. The next chat
 * screen thus finds it without a request.
 */
import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { PromptChat, PromptPrefix } from "../service/promptResolvers";
import type { ObservableChatAIState } from "./ObservableChatAIState";

/**
 * Adds the two lists to the store's type from here; they are optional because nothing is there
 * before the first fetch.
 */
declare module "@/core/store/ObservableGlobalVarStore" {
  interface SharedData {
    /** What AI chats can begin with. */
    prompts?: readonly PromptChat[];
    promptsPrefix?: readonly PromptPrefix[];
  }
}

const promptPrefixDefault = "Answer briefly and in simple words.";
const maxChatHistorySend = 6;

/** Knows what a chat can begin with. The lists are fetched once for all chats. */
export class ChatPromptDelegate {
  constructor(private readonly screen: OpenScreen<object, ObservableChatAIState>) {}

  readonly fetchPrompt = (): void => {
    const { eventBus } = this.screen;
    // The two lists load independently, so one failing does not hold back the other.
    void this.fill("prompts", () => eventBus.request(ActionType.CHAT_AI__GET_PROMPT_CHAT_AI));
    void this.fill("promptsPrefix", () => eventBus.request(ActionType.CHAT_AI__GET_PROMPT_PREFIX_CHAT_AI));
  };

  /** What the assistant is told first, and how many earlier messages it gets. */
  getPromptPrefixDetail(id = ""): { prefixPrompt: string; maxHistory: number } {
    // An unknown id gives both defaults. An empty prefixPrompt also falls back, but a maxHistory
    // of 0 is kept and means no earlier messages.
    const { prefixPrompt, maxHistory } = this.screen.observableScreen.getPromptPrefix(id) ?? {};
    return {
      prefixPrompt: prefixPrompt || promptPrefixDefault,
      maxHistory: maxHistory ?? maxChatHistorySend,
    };
  }

  private async fill<Name extends "prompts" | "promptsPrefix">(
    name: Name,
    fetchList: () => Promise<{ data: ObservableChatAIState[Name] }>,
  ): Promise<void> {
    const { observableScreen, rootStore } = this.screen;
    const { data } = rootStore.globalVarStore;
    let list = data[name] as ObservableChatAIState[Name] | undefined;
    // The chat works without.
    if (!list?.length) list = (await fetchList().catch(() => undefined))?.data;
    // After a failed request both places stay as they were, so a later call asks again.
    if (!list) return;
    runInAction(() => {
      Object.assign(observableScreen, { [name]: list });
      Object.assign(data, { [name]: list });
    });
  }
}
