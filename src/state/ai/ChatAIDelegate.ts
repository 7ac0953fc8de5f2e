import { ActionType } from "@/core/actions/ActionType";
import type { InferableAction } from "@/core/actions/InferableAction";
import { toFailure } from "@/core/actions/toFailure";
import type { EventBus } from "@/core/events/EventBus";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { SettingsOf } from "../user/ObservableUserStore";
import type { AiPrompt, PromptType } from "./AiPrompt";
import { showRefusal } from "./showRefusal";

export interface AiResult {
  message: string;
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
    private readonly userStore: SettingsOf<"nativeLanguage">,
  ) {}

  readonly fetchTextAI = (
    request: AiPrompt,
    callback: (result: AiResult) => void,
    selectedText: string,
  ): void => this.ask(ActionType.AI__GET_AI, request, callback, selectedText);

  /** For translations, which come beside the answer that the learner reads. */
  readonly fetchTextAIMore = (
    request: AiPrompt,
    callback: (result: AiResult) => void,
    selectedText: string,
  ): void => this.ask(ActionType.AI__GET_AI_MORE, request, callback, selectedText);

  private ask(
    type: PromptType,
    params: AiPrompt,
    callback: (result: AiResult) => void,
    selectedText: string,
  ): void {
    const disableTrans = this.userStore.settings.nativeLanguage === "en";
    let maxQuery: number | undefined;
    const onProgress = (notice: InferableAction) => {
      if (notice.is(ActionType.AI__CHECK_STATUS_SUCCEEDED)) maxQuery = notice.payload.maxQuery;
    };
    this.eventBus.request(type, { params }, { onProgress }).then(
      ({ message }) => callback({ message, selectedText, disableTrans }),
      (caught) => {
        const failure = toFailure(caught);
        showRefusal(failure, this.dialogDelegate, maxQuery);
        callback({ message: "", error: failure.error ?? failure, selectedText, disableTrans });
      },
    );
  }
}
