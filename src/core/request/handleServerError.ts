import { isRecord } from "../utils/isRecord";
export interface ServerMessage {
  id: string;
  message: string;
}

/** The one shape of every failure that `apiHttpClient` reports. */
export interface ServerErrorRecord {
  error: true;
  messages: ServerMessage[];
  /** Of an answer outside 200 to 299. */
  status?: number;
}

/** The id of an entry that no server worded for learners: it may hold a proxy's whole page. */
export const UNEXPLAINED_ID = "unknow_error";

/** What the servers say to a blocked learner, word for word. */
export const BLOCKED = "Your account has been blocked by the administrator.";

export const createServerError = (...messages: ServerMessage[]): ServerErrorRecord => ({
  error: true,
  messages,
});

/** Reads the messages out of a reply in any of the forms in which the servers send them. */
export function handleServerError(response: { data?: unknown }): ServerErrorRecord {
  const body = response.data;
  const messages = collectMessages(body);
  if (messages.length > 0) return createServerError(...messages);
  const inner = isRecord(body) && body.error ? body.message : undefined;
  const text = isRecord(inner) ? inner.message : inner;
  if (text) return createServerError({ id: String(text), message: String(text) });
  return createServerError({ id: UNEXPLAINED_ID, message: "Unknow Error" });
}

function collectMessages(body: unknown): ServerMessage[] {
  if (typeof body === "string" && body) return [{ id: UNEXPLAINED_ID, message: body }];
  if (!isRecord(body)) return [];
  const { data, message } = body;
  if (Array.isArray(data)) return data.flatMap(readMessages);
  if (data) return isRecord(data) && data.message ? [toMessage(data)] : [];
  if (Array.isArray(message)) return message.flatMap(readMessages);
  if (typeof message !== "string" || !message) return [];
  return [{ id: message === BLOCKED ? "user_block" : "user_error", message }];
}

const readMessages = (item: unknown): ServerMessage[] =>
  isRecord(item) && Array.isArray(item.messages) ? item.messages.filter(isRecord).map(toMessage) : [];

const toMessage = ({ id, message }: Record<string, unknown>): ServerMessage => ({
  id: String(id ?? ""),
  message: String(message ?? ""),
});
