import { Readable } from "node:stream";
import { setTimeout as wait } from "node:timers/promises";
import { ServiceError } from "../http/callService";
import { Reply } from "../http/Reply";
import type { ServerContext } from "../ServerContext";
import { answerFromDictionary, getHelp } from "./answerFromDictionary";
import { answerTexts } from "./answerTexts";
import type { Message } from "./LanguageModel";

interface Question {
  messages: Message[];
  maxTokens: number;
  /** How the asked interface hands over a piece of the answer. */
  toChoice(piece: string): object;
}

const eventStream = { "content-type": "text/event-stream", "cache-control": "no-store" };

/** Hands the answer of the language model on as it comes. Without one, or when it fails, the dictionary answers. */
export async function answerChat(question: Question, { model }: ServerContext): Promise<Reply> {
  const { messages, maxTokens, toChoice } = question;
  const found = answerFromDictionary(messages);
  if (!model) return new Reply(streamWords(found?.text ?? getHelp(messages), toChoice), eventStream);
  const leaving = new AbortController();
  try {
    const events = await model.stream(messages, maxTokens, leaving.signal);
    const answer = Readable.from(passOn(events, toChoice, leaving.signal));
    // The learner may have closed the app.
    answer.once("close", () => leaving.abort());
    return new Reply(answer, eventStream);
  } catch (failure) {
    if (!found || (failure instanceof ServiceError && failure.isBusy)) throw failure;
    // A conversation is named after what its answer begins with.
    const text = `${found.text}\n${answerTexts.fallback[found.language]}`;
    return new Reply(streamWords(text, toChoice), eventStream);
  }
}

async function* passOn(
  events: AsyncIterable<string>,
  toChoice: Question["toChoice"],
  leaving: AbortSignal,
): AsyncGenerator<string> {
  try {
    for await (const data of events) {
      yield toEvent(data === END ? data : readEvent(data, toChoice));
      if (data === END) return;
    }
  } catch {
    // What a service says of its failures is meant for whoever runs it.
  }
  if (leaving.aborted) return;
  console.warn("The language model failed in the middle of an answer");
  yield toEvent(JSON.stringify({ error: { message: "The language model failed" } }));
}

const END = "[DONE]";
const toEvent = (data: string): string => `data: ${data}\n\n`;

interface ModelEvent {
  error?: unknown;
  choices?: { delta?: { content?: string | null }; finish_reason?: string | null }[];
}

/** Only what the app needs. */
function readEvent(data: string, toChoice: Question["toChoice"]): string {
  const { error, choices: [choice] = [] } = JSON.parse(data) as ModelEvent;
  if (error) throw new Error("The service reports a failure");
  const { delta, finish_reason } = choice ?? {};
  return JSON.stringify({ choices: [{ ...toChoice(delta?.content ?? ""), finish_reason }] });
}

const PAUSE = 15;

/** An answer that appears word by word. */
function streamWords(text: string, toChoice: Question["toChoice"]): Readable {
  return Readable.from(
    (async function* () {
      for (const piece of text.split(/(?<=\s)/)) {
        yield toEvent(JSON.stringify({ choices: [toChoice(piece)] }));
        await wait(PAUSE);
      }
      yield toEvent(END);
    })(),
  );
}
