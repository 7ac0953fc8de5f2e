/** A question that the AI service knows by name, with what it is about. */
export interface AiPrompt {
  promptName: string;
  input: Record<string, string>;
  stream: false;
}
