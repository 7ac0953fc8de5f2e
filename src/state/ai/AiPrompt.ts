import type { ActionType } from "@/core/actions/ActionType";

export type PromptType = ActionType.AI__GET_AI | ActionType.AI__GET_AI_MORE;

/** A question that the AI service knows by name, with what it is about. */
export interface AiPrompt {
  promptName: string;
  input: Record<string, string>;
  stream: false;
}
