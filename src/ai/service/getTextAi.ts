import { HttpError } from "@/core/request/HttpError";
import { httpClient } from "@/core/request/httpClient";
import { CodedError } from "@/core/utils/CodedError";
import type { AiPrompt } from "./AiPrompt";
import { getOrCreateSessionId } from "./getOrCreateSessionId";
import { checkLimit, type QueryCount, readQueryCount } from "./QueryCount";

/** Asks one of the questions that the AI service knows by name. */
export async function getTextAi(
  url: string,
  key: string,
  userId: string,
  data: AiPrompt,
  onCount: (count: QueryCount) => void,
): Promise<{ message?: unknown; type?: "done"; traceId?: string }> {
  const credentials = { Authorization: `Bearer ${key}`, Sessionid: await getOrCreateSessionId(userId) };
  const request = { url, method: "post", headers: credentials, data, responseType: "text" } as const;
  const response = await httpClient.request<string>(request).catch((failure: unknown) => {
    if (!(failure instanceof HttpError) || !failure.response) throw failure;
    const { status, data: text, headers } = failure.response;
    checkLimit(readQueryCount(headers["x-rate-limit"]));
    throw new CodedError(`${status} ${text}`);
  });
  onCount(readQueryCount(response.headers["x-rate-limit"]));
  const { traceid: traceId } = response.headers;
  try {
    return { message: JSON.parse(response.data), traceId };
  } catch {
    return { type: "done", traceId };
  }
}
