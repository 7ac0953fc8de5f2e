import { get } from "@/core/config/remoteSettings";
import { getCheckPromptToCut } from "./getCheckPromptToCut";

/** The only model that continues a text instead of answering messages. */
export const COMPLETION_MODEL = "text-davinci-003";

const INSTRUCTIONS =
  "You are a friendly language teacher in a chat with a learner. The learner's text may begin with what was " +
  "said before; answer only its last message, in the language in which it is written.";

const buildMessages = (text: string, instructions: string) => [
  { role: "system", content: instructions },
  { role: "user", content: text },
];

const buildPrompt = (text: string, instructions: string): string => `${instructions}\n\n${text}\n`;

/**
 * What is sent, and where to, so that the fitting model answers the text. The service remembers nothing, so the
 * conversation's own instruction goes with every question.
 */
export async function getData(prompt: string, apiHost: string, ownInstruction = "") {
  const { text, isLarge } = await getCheckPromptToCut(prompt);
  const gptModel = isLarge
    ? get("modelToviBigDefault") || "GPT-3.5-Turbo-16k"
    : get("modelToviDefault") || "gpt-3.5-turbo";
  const instructions = `${INSTRUCTIONS} ${ownInstruction}`.trim();
  const start = { model: gptModel, stream: true, max_tokens: 800 };
  return gptModel === COMPLETION_MODEL
    ? {
        gptModel,
        url: `${apiHost}/v1/completions`,
        reqParams: { ...start, prompt: buildPrompt(text, instructions) },
      }
    : {
        gptModel,
        url: `${apiHost}/v1/chat/completions`,
        reqParams: { ...start, messages: buildMessages(text, instructions) },
      };
}
