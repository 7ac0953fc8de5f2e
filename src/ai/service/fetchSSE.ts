import { networkError } from "@/core/request/networkError";
import { CodedError } from "@/core/utils/CodedError";
import { eventStream } from "@/platform/event-stream";
import { COMPLETION_MODEL } from "./getData";
import { getRefusalText } from "./getRefusalText";
import { checkLimit, type QueryCount, readQueryCount } from "./QueryCount";
import { unreadableAnswer } from "./unreadableAnswer";

interface Question {
  url: string;
  headers: Record<string, string>;
  body: string;
  signal: AbortSignal;
  model: string;
  /** Hears of the counter, before the answer begins. */
  onCount(count: QueryCount): void;
  /** Hears of each word. */
  onPiece(): void;
}

interface Event {
  error?: unknown;
  choices?: { delta?: { content?: string }; text?: string; finish_reason?: string | null }[];
}

const CONTROL_MARKS = ["<|im_end|>", "<|im_sep|>"];

/** Gathers an answer that the AI service sends word by word. One that was too long ends with "…". */
export async function fetchSSE({ url, model, onCount, onPiece, ...options }: Question): Promise<string> {
  try {
    const reply = await eventStream.post(url, options);
    const count = readQueryCount(reply.headers.get("x-rate-limit"));
    onCount(count);
    checkLimit(count);
    if (reply.status < 200 || reply.status > 299)
      throw new CodedError(getRefusalText(reply.status, await reply.getText()));
    let message = "";
    for await (const data of reply.events) {
      onPiece();
      if (data === "[DONE]") {
        if (!message.trim()) throw unreadableAnswer();
        return message;
      }
      const { error, choices: [choice] = [] } = readEvent(data);
      // Some services close the stream as usual behind it.
      if (error) break;
      const piece = (model === COMPLETION_MODEL ? choice?.text : choice?.delta?.content) ?? "";
      if (!CONTROL_MARKS.includes(piece)) message += piece;
      if (choice?.finish_reason === "length") message = `${message.trimEnd()}…`;
    }
  } catch (failure) {
    if (failure instanceof CodedError || options.signal.aborted) throw failure;
    throw networkError();
  }
  // Half an answer must not pass for a whole one.
  throw networkError();
}

function readEvent(data: string): Event {
  try {
    return JSON.parse(data) ?? {};
  } catch {
    return {};
  }
}
