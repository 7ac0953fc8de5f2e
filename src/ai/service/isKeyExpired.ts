import { HttpError } from "@/core/request/HttpError";

/** The AI service says it in words. */
export function isKeyExpired(failure: unknown): boolean {
  const text = failure instanceof HttpError ? failure.response?.data : (failure as Error | null)?.message;
  return typeof text === "string" && text.includes("expired");
}
