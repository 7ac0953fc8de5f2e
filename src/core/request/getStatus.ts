import { isRecord } from "../utils/isRecord";
import { HttpError } from "./HttpError";

/** The status with which a server refused a request of either client; nothing for any other failure. */
export function getStatus(failure: unknown): number | undefined {
  if (failure instanceof HttpError) return failure.response?.status;
  return isRecord(failure) && typeof failure.status === "number" ? failure.status : undefined;
}

/** The server does not know who asks: the token has ended. */
export const isUnauthorized = (failure: unknown): boolean => getStatus(failure) === 401;

/** The server has understood the request, and said no: asking again would not help. */
export function isRefused(failure: unknown): boolean {
  const status = getStatus(failure) ?? 0;
  return status >= 400 && status < 500 && status !== 408 && status !== 429;
}
