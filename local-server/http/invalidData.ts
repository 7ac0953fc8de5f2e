import { z } from "zod";
import { ServerError, type ServerErrorCode } from "./ServerError";

// A wrong address has a code of its own, which the app shows as a sentence.
const codeByField: Record<string, ServerErrorCode> = {
  email: "USER__INVALID_EMAIL",
  newEmail: "USER__INVALID_EMAIL",
};

/** Turns what a shape throws into a refusal that names the field. */
export function invalidData(error: unknown): unknown {
  const issue = error instanceof z.ZodError ? error.issues[0] : undefined;
  if (!issue) return error;
  const path = issue.path.map(String).join(".");
  const detail = path ? `${path}: ${issue.message}` : issue.message;
  // An empty one is missing, not weak.
  const isWeak = /^(password|newPassword)$/.test(path) && issue.code === "too_small" && issue.minimum > 1;
  if (isWeak) return new ServerError("USER__WEAK_PASSWORD", detail);
  return new ServerError(codeByField[path] ?? "GENERAL__INVALID_DATA", detail);
}
