import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableGlobalVarStore } from "@/core/store/ObservableGlobalVarStore";
import type { PromptChat, PromptPrefix } from "../service/promptResolvers";
import type { ObservableChatAIState } from "./ObservableChatAIState";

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
  constructor(
    private readonly eventBus: EventBus,
    private readonly globalVarStore: ObservableGlobalVarStore,
    private readonly model: ObservableChatAIState,
  ) {}

  readonly fetchPrompt = (): void => {
    this.fill("prompts", () => this.eventBus.request(ActionType.CHAT_AI__GET_PROMPT_CHAT_AI));
    this.fill("promptsPrefix", () => this.eventBus.request(ActionType.CHAT_AI__GET_PROMPT_PREFIX_CHAT_AI));
  };

  /** What the assistant is told first, and how many earlier messages it gets. */
  getPromptPrefixDetail(id = ""): { prefixPrompt: string; maxHistory: number } {
    const { prefixPrompt, maxHistory } = this.model.getPromptPrefix(id) ?? {};
    return {
      prefixPrompt: prefixPrompt || promptPrefixDefault,
      maxHistory: maxHistory ?? maxChatHistorySend,
    };
  }

  private fill<Name extends "prompts" | "promptsPrefix">(
    name: Name,
    fetchList: () => Promise<{ data: ObservableChatAIState[Name] }>,
  ): void {
    const { data } = this.globalVarStore;
    const take = (list: ObservableChatAIState[Name]) =>
      runInAction(() => {
        this.model[name] = list;
        Object.assign(data, { [name]: list });
      });
    const known = data[name] as ObservableChatAIState[Name] | undefined;
    if (known?.length) {
      take(known);
      return;
    }
    fetchList().then(
      (answer) => take(answer.data),
      // The chat works without.
      () => {},
    );
  }
}
