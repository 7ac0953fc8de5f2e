/*
 * Sends a named prompt with the learner's key and sitting id, and turns the reply into a message
 * or a coded failure. Whether accepted or refused, a reply first has its question count read from
 * the headers and told to the caller.
 */
import { HttpError } from "@/core/request/HttpError";
import { httpClient } from "@/core/request/httpClient";
import { CodedError } from "@/core/utils/CodedError";
import type { AiPrompt } from "@/state/ai/ChatAIDelegate";
import { getOrCreateSessionId } from "./getOrCreateSessionId";
import { getRefusalText } from "./getRefusalText";
import { checkLimit, type QueryCount, readQueryCount } from "./QueryCount";
import { unreadableAnswer } from "./unreadableAnswer";

/** Answered with a list, which may be empty. */
const LIST_PROMPT = "ai_detect_phrase";

interface Service {
  url: string;
  key: string;
  userId: string;
  onCount(count: QueryCount): void;
}

/** Asks one of the questions that the AI service knows by name. */
export async function getTextAi(
  data: AiPrompt,
  { url, key, userId, onCount }: Service,
): Promise<{ message: string; traceId?: string }> {
  const credentials = { Authorization: `Bearer ${key}`, Sessionid: await getOrCreateSessionId(userId) };
  // Asks for plain text, so that readMessage does the parsing and can tell broken JSON from a real
  // answer.
  const request = { url, method: "post", headers: credentials, data, responseType: "text" } as const;
  const response = await httpClient.request<string>(request).catch((failure: unknown) => {
    // Without a response there is neither count nor status to read, so the failure passes
    // unchanged.
    if (!(failure instanceof HttpError) || !failure.response) throw failure;
    const { status, data: text, headers } = failure.response;
    const count = readQueryCount(headers["x-rate-limit"]);
    onCount(count);
    // A used-up allowance, such as "100 - 100", takes precedence over the status text.
    checkLimit(count);
    throw new CodedError(`${status} ${getRefusalText(status, `${text}`)}`);
  });
  // No limit check here: an answer that was given is kept.
  onCount(readQueryCount(response.headers["x-rate-limit"]));
  const message = readMessage(response.data);
  if (message === undefined || (!message.trim() && data.promptName !== LIST_PROMPT)) throw unreadableAnswer();
  return { message, traceId: response.headers.traceid };
}

/**
 * Accepts a JSON string only: "Hi" in quotes gives Hi, while null, an object or broken JSON gives
 * undefined. An empty string stays distinct from undefined, which the list prompt relies on.
 */
function readMessage(body: string): string | undefined {
  try {
    const message: unknown = JSON.parse(body);
    return typeof message === "string" ? message : undefined;
  } catch {
    return undefined;
  }
}
