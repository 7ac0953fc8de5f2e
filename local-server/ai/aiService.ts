import { randomUUID } from "node:crypto";
import { z } from "zod";
import { anyText, boolean, integer, list, oneOf, record, text } from "@/core/validator/rules";
import { Reply } from "../http/Reply";
import { route } from "../http/Route";
import type { Service } from "../Service";
import { getDialogLines } from "../video/videos";
import { AiKeys, aiTables, answerKey } from "./AiKeys";
import { answerChat } from "./answerChat";
import { prompts } from "./prompts";
import { streamWords } from "./streamWords";

const stream = { stream: oneOf([true]), max_tokens: integer.default(800) };
const eventStream = { "content-type": "text/event-stream", "cache-control": "no-store" };
const json = { "content-type": "application/json" };

const subtitleTables = `
  CREATE TABLE IF NOT EXISTS madeSubtitle (videoId TEXT PRIMARY KEY, percent INTEGER NOT NULL) WITHOUT ROWID;
`;

export const aiService: Service = {
  tables: aiTables + subtitleTables,
  routes: {
    "POST /ai/get-key": route({
      access: "account",
      body: record({ refresh: boolean.optional() }),
      handle: ({ context, account, origin }) => {
        const keys = new AiKeys(context);
        return { apiHost: `${origin}/ai`, token: keys.create(account.id), ...keys.getUsage(account.id) };
      },
    }),

    "GET /ai/v1/status": route({
      access: "anyone",
      handle: (call) => answerKey(call, false, (usage) => new Reply(JSON.stringify(usage), json)),
    }),

    "POST /ai/v1/chat/completions": route({
      access: "anyone",
      body: record({ model: text, messages: list(record({ role: text, content: anyText })), ...stream }),
      handle: (call) =>
        answerKey(call, true, () => {
          const { messages, max_tokens } = call.body;
          const words = streamWords(answerChat(messages), max_tokens, (content) => ({ delta: { content } }));
          return new Reply(words, eventStream);
        }),
    }),

    "POST /ai/v1/completions": route({
      access: "anyone",
      body: record({ model: text, prompt: anyText, ...stream }),
      handle: (call) =>
        answerKey(call, true, () => {
          const { prompt, max_tokens } = call.body;
          const answer = answerChat([{ role: "user", content: prompt }]);
          return new Reply(
            streamWords(answer, max_tokens, (piece) => ({ text: piece })),
            eventStream,
          );
        }),
    }),

    "POST /ai/v1/prompts": route({
      access: "anyone",
      body: record({
        promptName: oneOf(Object.keys(prompts)),
        input: z.record(z.string(), z.string()),
        stream: oneOf([false]),
      }),
      handle: (call) =>
        answerKey(call, true, () => {
          const { promptName, input } = call.body;
          return new Reply(JSON.stringify(prompts[promptName]?.(input)), { ...json, traceid: randomUUID() });
        }),
    }),

    // Only what our own videos say is known. Even so the first call finds the work half done, as it is elsewhere.
    "POST /ai/gen-sub": route({
      access: "account",
      body: record({ videoId: text }),
      handle: ({ context, body: { videoId } }) => {
        const lines = getDialogLines(videoId, "en");
        if (lines.length === 0) return { percent: 100, dataGenSub: {}, errorMessage: "not_available" };
        const { percent = 100 } =
          context.database.get<{ percent: number }>(
            `INSERT INTO madeSubtitle (videoId, percent) VALUES (?, 50)
            ON CONFLICT (videoId) DO UPDATE SET percent = 100 RETURNING percent`,
            videoId,
          ) ?? {};
        return { percent, dataGenSub: percent < 100 ? {} : { [videoId]: lines } };
      },
    }),
  },
};
