import type { ChatMessage } from "./ChatMessage";

/** The last messages as a script, to stand before the next one. */
export function getHistoryChat(messages: readonly ChatMessage[], count: number): string {
  const lines = messages
    .slice(Math.max(messages.length - count, 0))
    .map(({ isAnswer, text }) => `${isAnswer ? "Teacher" : "Learner"}: ${text}\n`);
  return lines.length > 0 ? `${lines.join("")}\n` : "";
}
