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
  return new ServerError(codeByField[path] ?? "GENERAL__INVALID_DATA", detail);
}
