/*
 * Declares the routes and tables of the AI service. A learner first trades their account access
 * for a key; the routes under /ai/v1 are open to anyone and leave it to answerKey to check that
 * key, count the question and add the limit header. Only then does answerKey run the callback,
 * which hands the body to answerChat or answerPrompt. Subtitles need no key and are not counted:
 * they come from the lines of known videos, with progress kept in a table.
 */
import { randomUUID } from "node:crypto";
import { z } from "zod";
import { anyText, boolean, integer, list, oneOf, record, text } from "@/core/validator/rules";
import { Reply } from "../http/Reply";
import { route } from "../http/Route";
import type { Service } from "../Service";
import { getDialogLines } from "../video/videos";
import { AiKeys, aiTables, answerKey } from "./AiKeys";
import { answerChat } from "./answerChat";
import { answerPrompt, prompts } from "./answerPrompt";

/**
 * Shared by both chat routes, which answer as a stream and so refuse a body that asks for anything
 * else.
 */
const stream = { stream: oneOf([true]), max_tokens: integer.default(800) };
const json = { "content-type": "application/json" };

/** More than anybody has explained at once. */
const LONGEST_INPUT = 20_000;

/**
 * A row belongs to a video, not to a learner, so whoever asks second gets the finished subtitles.
 * The primary key is what the ON CONFLICT clause below relies on.
 */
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
        // Usage is stored by account and day, so a new key extends the time but does not reset the
        // count.
        const keys = new AiKeys(context);
        return { apiHost: `${origin}/ai`, token: keys.create(account.id), ...keys.getUsage(account.id) };
      },
    }),

    "GET /ai/v1/status": route({
      access: "anyone",
      // With false the call is neither counted nor refused at the limit.
      handle: (call) => answerKey(call, false, (usage) => new Reply(JSON.stringify(usage), json)),
    }),

    "POST /ai/v1/chat/completions": route({
      access: "anyone",
      body: record({ model: text, messages: list(record({ role: text, content: anyText })), ...stream }),
      handle: (call) =>
        answerKey(call, true, () => {
          const { messages, max_tokens: maxTokens } = call.body;
          const toChoice = (content: string) => ({ delta: { content } });
          return answerChat({ messages, maxTokens, toChoice }, call.context);
        }),
    }),

    "POST /ai/v1/completions": route({
      access: "anyone",
      body: record({ model: text, prompt: anyText, ...stream }),
      handle: (call) =>
        answerKey(call, true, () => {
          const { prompt, max_tokens: maxTokens } = call.body;
          // This interface sends one plain prompt, so it is wrapped as a single user message, and
          // pieces go back under "text" instead of "delta.content".
          const messages = [{ role: "user", content: prompt }];
          return answerChat({ messages, maxTokens, toChoice: (text) => ({ text }) }, call.context);
        }),
    }),

    "POST /ai/v1/prompts": route({
      access: "anyone",
      body: record({
        promptName: oneOf(Object.keys(prompts)),
        input: z.record(z.string(), z.string().max(LONGEST_INPUT)),
        stream: oneOf([false]),
      }),
      handle: (call) =>
        answerKey(call, true, async () => {
          const { promptName, input } = call.body;
          const answer = await answerPrompt(promptName, input, call.context);
          return new Reply(JSON.stringify(answer), { ...json, traceid: randomUUID() });
        }),
    }),

    // Only what our own videos say is known. Even so the first call finds the work half done, as it is elsewhere.
    "POST /ai/gen-sub": route({
      access: "account",
      body: record({ videoId: text }),
      handle: ({ context, body: { videoId } }) => {
        const lines = getDialogLines(videoId, "en");
        // Returns before the insert, so no row is kept for a video without lines.
        if (lines.length === 0) return { percent: 100, dataGenSub: {}, errorMessage: "not_available" };
        // RETURNING gives the value after the write: 50 for a new row, 100 from the second call
        // on.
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
