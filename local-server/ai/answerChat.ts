import { findWord } from "../dictionary/findWord";
import { getFrequencyRank } from "../dictionary/frequency";
import { conversations } from "./conversations";

export interface Message {
  role: string;
  content: string;
}

/** A conversation that we know goes on; anything else is answered with the rarest word in it. */
export function answerChat(messages: Message[]): string {
  return continueConversation(messages) ?? explainRarestWord(messages);
}

/**
 * Earlier messages may come one by one or as a single text, and the oldest are left out. So what was said last tells
 * how far a conversation has come.
 */
function continueConversation(messages: Message[]): string | undefined {
  const said = messages.map(({ content }) => content).join("\n");
  const found = conversations
    .map(({ prompt, answers }) => {
      const places = [prompt, ...answers].map((text) => said.lastIndexOf(text));
      const place = Math.max(...places);
      return { place, next: answers[places.indexOf(place)] };
    })
    .sort((a, b) => b.place - a.place)[0];
  return found && found.place >= 0 ? found.next : undefined;
}

function explainRarestWord(messages: Message[]): string {
  const text = messages.findLast(({ role }) => role === "user")?.content.trim() ?? "";
  const lastLine =
    text
      .split("\n")
      .at(-1)
      ?.replace(/^Learner: /, "") ?? "";
  // A word in quotes is what the question is about.
  const subject = /["“]([^"”]+)["”]/.exec(lastLine)?.[1] ?? lastLine;
  const words = subject.match(/\p{L}[\p{L}'’]*/gu) ?? [];
  const known = [subject, ...words].flatMap((word) => findWord(word) ?? []);
  const [word] = known.sort((a, b) => getFrequencyRank(b.text) - getFrequencyRank(a.text));
  const [meaning] = word?.meanings ?? [];
  if (!word || !meaning) return "I am not sure what you mean. Could you say it in another way?";
  const { kind, definition, examples } = meaning;
  return [
    `Let us look at “${word.text}”. As ${/^[aeiou]/.test(kind) ? "an" : "a"} ${kind}, it means: ${definition}.`,
    examples[0] && `For example: “${examples[0]}”.`,
    "Can you make a sentence of your own with it?",
  ]
    .filter(Boolean)
    .join(" ");
}
