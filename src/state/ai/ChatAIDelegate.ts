import { ActionType } from "@/core/actions/ActionType";
import type { InferableAction } from "@/core/actions/InferableAction";
import { toFailure } from "@/core/actions/toFailure";
import type { EventBus } from "@/core/events/EventBus";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { SettingsOf } from "../user/ObservableUserStore";
import { removeRepetition } from "./removeRepetition";
import { showRefusal } from "./showRefusal";

export type PromptType = ActionType.AI__GET_AI | ActionType.AI__GET_AI_MORE;

/** A question that the AI service knows by name, with what it is about. */
export interface AiPrompt {
  promptName: string;
  input: Record<string, string>;
  stream: false;
}

export interface AiResult {
  /** Empty after a failure, and where the AI had nothing to say but the text itself. */
  message: string;
  error?: unknown;
  /** The learner needs no translation of it. */
  disableTrans: boolean;
}

interface Screen {
  eventBus: EventBus;
  dialogDelegate: DialogDelegate;
  rootStore: { userStore: SettingsOf<"nativeLanguage"> };
}

/** Asks the AI one of the questions that it knows by name. Why it refuses one is told here. */
export class ChatAIDelegate {
  constructor(private readonly screen: Screen) {}

  readonly fetchTextAI = (prompt: AiPrompt): Promise<AiResult> => this.ask(ActionType.AI__GET_AI, prompt);

  /** For translations, which come beside the answer that the learner reads. */
  readonly fetchTextAIMore = (prompt: AiPrompt): Promise<AiResult> =>
    this.ask(ActionType.AI__GET_AI_MORE, prompt);

  private async ask(type: PromptType, params: AiPrompt): Promise<AiResult> {
    const { eventBus, dialogDelegate, rootStore } = this.screen;
    const disableTrans = rootStore.userStore.settings.nativeLanguage === "en";
    let maxQuery: number | undefined;
    const onProgress = (notice: InferableAction) => {
      if (notice.is(ActionType.AI__CHECK_STATUS_SUCCEEDED)) maxQuery = notice.payload.maxQuery;
    };
    try {
      const { message } = await eventBus.request(type, { params }, { onProgress });
      const { Text = "", Word = Text } = params.input;
      // A text can be a phrase as a whole.
      const isRepeated = params.promptName !== "ai_detect_phrase" && !removeRepetition(message, Word);
      return { message: isRepeated ? "" : message, disableTrans };
    } catch (caught) {
      const failure = toFailure(caught);
      showRefusal(failure, dialogDelegate, maxQuery);
      return { message: "", error: failure.error ?? failure, disableTrans };
    }
  }
}
