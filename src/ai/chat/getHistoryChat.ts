import { getCheckPromptToCut } from "../service/getCheckPromptToCut";
import type { ChatMessage } from "./chatHistories";

type Line = Pick<ChatMessage, "isAnswer" | "text">;

/**
 * The learner's message after at most `count` earlier ones, as a script. A prompt that is too long would lose its
 * end, where the question stands, so the oldest messages give way.
 */
export async function getHistoryChat(earlier: readonly Line[], count: number, text: string): Promise<string> {
  for (let first = Math.max(earlier.length - count, 0); first < earlier.length; first++) {
    // A line break survives the tidying only with no other space beside it.
    const script = [...earlier.slice(first), { isAnswer: false, text }].map(writeLine).join("\n");
    if ((await getCheckPromptToCut(script)).percent === 1) return script;
  }
  return text;
}

const writeLine = ({ isAnswer, text }: Line): string => `${isAnswer ? "Teacher" : "Learner"}: ${text}`.trim();
