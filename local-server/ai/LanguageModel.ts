import { z } from "zod";
import { readEvents } from "@/platform/event-stream/createEventStream";
import { callService } from "../http/callService";
import type { ServerOptions } from "../ServerOptions";

export interface Message {
  role: string;
  content: string;
}

const answerShape = z.object({
  choices: z.array(z.object({ message: z.object({ content: z.string().trim().min(1) }) })).min(1),
});

/** The app waits a minute for the first word of a chat, and half as long for other answers. */
const CHAT_LIMIT = 50_000;
const ANSWER_LIMIT = 25_000;

/** Speaks with a service that has OpenAI's interface. */
export class LanguageModel {
  readonly #service: NonNullable<ServerOptions["ai"]>;

  constructor(service: NonNullable<ServerOptions["ai"]>) {
    this.#service = service;
  }

  /** The data of the events in which the answer comes. */
  stream(messages: Message[], maxTokens: number, signal: AbortSignal): Promise<AsyncIterable<string>> {
    const question = { messages, max_tokens: maxTokens, stream: true };
    return this.#call(question, { timeLimit: CHAT_LIMIT, signal }, ({ headers, body }) =>
      headers.get("content-type")?.startsWith("text/event-stream") ? readEvents(body) : undefined,
    );
  }

  /** The whole answer to one question. */
  ask(instructions: string, question: string, timeLimit = ANSWER_LIMIT): Promise<string> {
    const messages = [
      { role: "system", content: instructions },
      { role: "user", content: question },
    ];
    return this.#call({ messages, stream: false }, { timeLimit }, async (response) => {
      const answer = answerShape.safeParse(await response.json()).data;
      return answer?.choices[0]?.message.content;
    });
  }

  #call<Answer>(
    question: object,
    limits: { timeLimit: number; signal?: AbortSignal },
    read: Parameters<typeof callService<Answer>>[1],
  ): Promise<Answer> {
    const { url: base, key, model } = this.#service;
    const body = { model, ...question };
    return callService(
      { name: "The language model", base, path: "chat/completions", key, body, ...limits },
      read,
    );
  }
}
