import { isRecord } from "../utils/isRecord";
import { appNetwork } from "./appNetwork";
import { getStatus, isUnauthorized } from "./getStatus";
import { HttpError } from "./HttpError";
import type { HttpResponse, RequestDescription } from "./RequestDescription";

export interface HttpClient {
  // biome-ignore lint/suspicious/noExplicitAny: a reply has no type before a resolver has checked it
  request<Data = any>(description: RequestDescription): Promise<HttpResponse<Data>>;
}

const TIME_LIMIT = 30_000;
const UPLOAD_TIME_LIMIT = 5 * 60_000;

/** The learner who is signed in. Neither fails. */
interface TokenSource {
  getToken(): Promise<string | undefined>;
  /** Gives the token that takes the place of one that `url` has refused, if there is any. */
  renew(refusedToken: string, url: string): Promise<string | undefined>;
}

let tokens: TokenSource | undefined;

/** Holds for as long as somebody is signed in: the returned function ends it. */
export function setTokenSource(source: TokenSource): () => void {
  tokens = source;
  return () => {
    if (tokens === source) tokens = undefined;
  };
}

/**
 * Fails with an `HttpError` on a status outside 200 to 299, and when no answer comes. A request whose token is
 * refused is sent once more, if the session in which it was made can give another.
 */
export const httpClient: HttpClient = {
  async request<Data>(description: RequestDescription) {
    const source = tokens;
    const token = description.isPersonal && (await source?.getToken());
    if (!token) return sendRenewing<Data>(description, source);
    try {
      return await sendRenewing<Data>(withToken(description, token), source);
    } catch (failure) {
      // The service doesn't take this learner's token, but answers everybody.
      if (isUnauthorized(failure) || getStatus(failure) === 403) return send<Data>(description);
      throw failure;
    }
  },
};

async function sendRenewing<Data>(
  description: RequestDescription,
  source: TokenSource | undefined,
): Promise<HttpResponse<Data>> {
  try {
    return await send<Data>(description);
  } catch (failure) {
    const refused = description.headers?.Authorization?.replace(/^Bearer /, "");
    if (!refused || description.noRenewal || !isUnauthorized(failure)) throw failure;
    const token = await source?.renew(refused, description.url);
    if (token) return send<Data>(replaceToken(description, refused, token));
    throw failure;
  }
}

const withToken = (description: RequestDescription, token: string): RequestDescription => ({
  ...description,
  headers: { ...description.headers, Authorization: `Bearer ${token}` },
});

/** Some services want the token as a field too, and refuse a request in which the two differ. */
function replaceToken(description: RequestDescription, refused: string, token: string): RequestDescription {
  const { params, data } = description;
  return {
    ...withToken(description, token),
    ...(params?.token === refused && { params: { ...params, token } }),
    ...(isRecord(data) && data.token === refused && { data: { ...data, token } }),
  };
}

async function send<Data>(description: RequestDescription): Promise<HttpResponse<Data>> {
  const address = description.url.split("?", 1)[0] ?? "";
  const { body, headers, isUpload } = createBody(description);
  const { timeout = isUpload ? UPLOAD_TIME_LIMIT : TIME_LIMIT, cancelToken } = description;
  const controller = new AbortController();
  const cancel = () => controller.abort();
  let isLate = false;
  const timer = setTimeout(() => {
    isLate = true;
    cancel();
  }, timeout);
  cancelToken?.addEventListener("abort", cancel);
  if (cancelToken?.aborted) cancel();
  try {
    const url = addQuery(description.url, description.params);
    const reply = await appNetwork.fetch(
      url,
      { method: description.method.toUpperCase(), headers, body },
      controller,
    );
    const response: HttpResponse<Data> = {
      data: (await readBody(reply, description)) as Data,
      status: reply.status,
      headers: Object.fromEntries(reply.headers.entries()),
    };
    if (reply.ok) return response;
    throw new HttpError("status", `Request failed with status code ${reply.status}`, address, response);
  } catch (failure) {
    if (failure instanceof HttpError) throw failure;
    if (isLate) throw new HttpError("timeout", `No answer within ${timeout} ms`, address);
    if (cancelToken?.aborted) throw new HttpError("cancelled", "Request cancelled", address);
    throw new HttpError("network", "Network Error", address, undefined, { cause: failure });
  } finally {
    clearTimeout(timer);
    cancelToken?.removeEventListener("abort", cancel);
  }
}

function addQuery(url: string, params: RequestDescription["params"]): string {
  const query = new URLSearchParams();
  for (const [name, value] of Object.entries(params ?? {})) {
    for (const item of Array.isArray(value) ? value : [value]) {
      if (item !== null && item !== undefined) query.append(name, toText(item));
    }
  }
  const text = query.toString();
  if (!text) return url;
  return `${url}${url.includes("?") ? "&" : "?"}${text}`;
}

function toText(value: unknown): string {
  if (value instanceof Date) return value.toISOString();
  return typeof value === "object" ? JSON.stringify(value) : String(value);
}

function createBody({ data, headers = {} }: RequestDescription) {
  const given = new Headers({ Accept: "application/json, text/plain, */*", ...headers });
  if (data === null || data === undefined) return { headers: given, isUpload: false };
  if (data instanceof FormData) {
    // Only the platform knows the boundary that belongs into this header.
    given.delete("Content-Type");
    return { body: data, headers: given, isUpload: true };
  }
  if (data instanceof Blob || data instanceof ArrayBuffer || ArrayBuffer.isView(data)) {
    return { body: data as BodyInit, headers: given, isUpload: true };
  }
  if (typeof data === "string" || data instanceof URLSearchParams) {
    return { body: data, headers: given, isUpload: false };
  }
  if (!given.has("Content-Type")) given.set("Content-Type", "application/json");
  return { body: JSON.stringify(data), headers: given, isUpload: false };
}

async function readBody(
  reply: Response,
  { responseType: type = "json", longest }: RequestDescription,
): Promise<unknown> {
  const text = await (longest === undefined ? reply.text() : readBeginning(reply, longest));
  if (type === "text") return text;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

async function readBeginning({ body }: Response, longest: number): Promise<string> {
  const reader = body?.getReader();
  const decoder = new TextDecoder();
  let text = "";
  let left = longest;
  while (left > 0) {
    const part = await reader?.read();
    if (!part?.value) return text + decoder.decode();
    text += decoder.decode(part.value.subarray(0, left), { stream: true });
    left -= part.value.length;
  }
  // Nobody waits for the rest, nor for its end.
  reader?.cancel().catch(() => {});
  return text;
}
