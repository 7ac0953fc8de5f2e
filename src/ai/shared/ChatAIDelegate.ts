/*
 * Sends a question over the event bus and brings its outcome back through a callback. The two
 * public methods differ only in the three action types that they hand to `ask`, which keeps
 * translations apart from main answers. A failure first goes to `showRefusal` and then to the
 * callback, so the caller is told in either case.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import type { RootStores } from "@/core/store/RootStores";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";
import type { AiPrompt } from "../service/AiPrompt";
import type { QueryCount } from "../service/QueryCount";
import { showRefusal } from "./showRefusal";

export interface AiResult {
  message: string;
  /**
   * Set on failure only. An empty `message` without it means that the answer held no text.
   */
  error?: unknown;
  /** What the question was about, to tell late answers apart. */
  selectedText: string;
  /** The learner needs no translation of it. */
  disableTrans: boolean;
}

/** Asks the AI one of the questions that it knows by name. Every question gets one answer. */
export class ChatAIDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly dialogDelegate: DialogDelegate,
    private readonly userStore: Pick<RootStores["userStore"], "currentUser">,
  ) {}

  readonly getTextAI = (
    request: AiPrompt,
    callback: (result: AiResult) => void,
    selectedText: string,
  ): void =>
    this.ask(
      [ActionType.AI__GET_AI, ActionType.AI__GET_AI_SUCCEEDED, ActionType.AI__GET_AI_FAILED],
      request,
      callback,
      selectedText,
    );

  /** For translations, which come beside the answer that the learner reads. */
  readonly getTextAIMore = (
    request: AiPrompt,
    callback: (result: AiResult) => void,
    selectedText: string,
  ): void =>
    this.ask(
      [ActionType.AI__GET_AI_MORE, ActionType.AI__GET_AI_MORE_SUCCEEDED, ActionType.AI__GET_AI_MORE_FAILED],
      request,
      callback,
      selectedText,
    );

  private ask(
    [request, succeeded, failed]: readonly [ActionType, ActionType, ActionType],
    params: AiPrompt,
    callback: (result: AiResult) => void,
    selectedText: string,
  ): void {
    // Read when the question is asked, so a later change of language does not alter its answer.
    // Without a user it is false.
    const disableTrans = this.userStore.currentUser?.nativeLanguage === "en";
    // Filled only if a status check succeeds before the failure arrives; otherwise `showRefusal`
    // gets undefined.
    let maxQuery: number | undefined;
    this.eventBus.pubsub(
      createAction(request, { params }),
      group(
        on(ActionType.AI__CHECK_STATUS_SUCCEEDED, (count: QueryCount) => {
          maxQuery = count.maxQuery;
        }),
        once(succeeded, ({ message }: { message?: unknown }) =>
          callback({ message: typeof message === "string" ? message : "", selectedText, disableTrans }),
        ),
        once(failed, (failure: Failure) => {
          showRefusal(failure, this.dialogDelegate, maxQuery);
          // Falls back to the whole failure, so `error` is set even when the failure carries none,
          // and callers can test for it.
          callback({ message: "", error: failure.error ?? failure, selectedText, disableTrans });
        }),
      ),
    );
  }
}
