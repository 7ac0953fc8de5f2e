import { networkError } from "@/core/request/networkError";
import { CodedError } from "@/core/utils/CodedError";
import { eventStream } from "@/platform/event-stream";
import { COMPLETION_MODEL } from "./getData";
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

interface Choice {
  delta?: { content?: string };
  text?: string;
}

const CONTROL_MARKS = ["<|im_end|>", "<|im_sep|>"];

/** Gathers an answer that the AI service sends word by word. */
export async function fetchSSE({ url, model, onCount, onPiece, ...options }: Question): Promise<string> {
  const reply = await eventStream.post(url, options).catch((failure: unknown) => {
    throw options.signal.aborted ? failure : networkError();
  });
  const count = readQueryCount(reply.headers.get("x-rate-limit"));
  onCount(count);
  checkLimit(count);
  if (reply.status < 200 || reply.status > 299) throw new CodedError((await reply.getText()).trim());
  let message = "";
  for await (const data of reply.events) {
    onPiece();
    if (data === "[DONE]") {
      if (!message.trim()) throw unreadableAnswer();
      return message;
    }
    const piece = readPiece(data, model);
    if (!CONTROL_MARKS.includes(piece)) message += piece;
  }
  // Half an answer must not pass for a whole one.
  throw networkError();
}

function readPiece(data: string, model: string): string {
  try {
    const [choice]: Choice[] = JSON.parse(data).choices;
    return (model === COMPLETION_MODEL ? choice?.text : choice?.delta?.content) ?? "";
  } catch {
    return "";
  }
}
