import { findWord } from "../dictionary/findWord";
import { getFrequencyRank } from "../dictionary/frequency";
import { conversations } from "./conversations";

export interface Message {
  role: string;
  content: string;
}

/** A conversation that we know goes on; anything else is answered with the rarest word in it. */
export function answerChat(messages: Message[]): string {
  for (const { prompt, answers } of conversations) {
    const start = messages.findLastIndex(
      ({ role, content }) => role !== "assistant" && content.includes(prompt),
    );
    if (start < 0) continue;
    const given = messages.slice(start).filter(({ role }) => role === "assistant").length;
    return answers[Math.min(given, answers.length - 1)] ?? "";
  }

  const text = messages.findLast(({ role }) => role === "user")?.content ?? "";
  // A word in quotes is what the question is about.
  const [, quoted = text] = /["“]([^"”]+)["”]/.exec(text) ?? [];
  const words = quoted.match(/\p{L}[\p{L}'’]*/gu) ?? [];
  const known = [quoted, ...words].flatMap((word) => findWord(word) ?? []);
  const [word] = known.sort((a, b) => getFrequencyRank(b.text) - getFrequencyRank(a.text));
  const [meaning] = word?.meanings ?? [];
  if (!word || !meaning) return "I am not sure what you mean. Could you say it in another way?";
  const example = meaning.examples[0];
  return [
    `Let us look at “${word.text}”. As ${meaning.kind === "adjective" || meaning.kind === "adverb" ? "an" : "a"} ${meaning.kind}, it means: ${meaning.definition}.`,
    example && `For example: “${example}”`,
    "Can you make a sentence of your own with it?",
  ]
    .filter(Boolean)
    .join(" ");
}
