/*
 * Turns a failure into one text for the learner. A code with an entry in the table wins, then a
 * code that begins with the connection message, then a sentence in the code itself, then a message
 * carried by the error, and last the advice to try later. An error code may thus be an identifier
 * or a whole sentence, which is why it is examined as text once the table has no answer.
 */
import type { Failure } from "@/core/actions/Failure";
import { config } from "@/core/config/config";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { BLOCKED, UNEXPLAINED_ID } from "@/core/request/handleServerError";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { isRecord } from "@/core/utils/isRecord";
import { delegateStrings } from "./delegateStrings";

/**
 * Holds functions and not strings, so that a text is read when a failure is told and not when the
 * module loads.
 */
const messages: { [Code in ErrorCode | typeof BLOCKED]?: () => string } = {
  [BLOCKED]: () => formatString(delegateStrings.accountBlocked, config.general.supportEmail),
  [ErrorCode.DEFINITION__EMPTY_MEANING]: () => delegateStrings.meaningMissing,
  [ErrorCode.DICTIONARY__SPECIFIC_LANGUAGE_REQUIRED]: () => delegateStrings.noDictionary,
  [ErrorCode.DICTIONARY__UNSUPPORTED]: () => delegateStrings.noDictionary,
  [ErrorCode.GENERAL__FAILED_TO_GRANT_PERMISSION]: () => delegateStrings.permissionNeeded,
  [ErrorCode.GENERAL__NETWORK_ERROR]: () => strings.checkYourInternet,
  [ErrorCode.GENERAL__STORAGE_DAMAGED]: () => delegateStrings.storageDamaged,
  [ErrorCode.GENERAL__STORAGE_FULL]: () => delegateStrings.storageFull,
  [ErrorCode.GENERAL__TIMED_OUT]: () => delegateStrings.timedOut,
  [ErrorCode.SET__ALREADY_EXISTS]: () => delegateStrings.languageExists,
  [ErrorCode.SET__EMPTY_SET_NAME]: () => delegateStrings.nameMissing,
  [ErrorCode.SPACED_REPETITION__INSUFFICIENT_VOCABULARY]: () => delegateStrings.tooFewWords,
  [ErrorCode.SPEAKING__INSUFFICIENT_VOCABULARY]: () => delegateStrings.tooFewWords,
  [ErrorCode.USER__CONFIRM_PASSWORD_MISMATCHED]: () => delegateStrings.passwordsDiffer,
  [ErrorCode.USER__EMAIL_ALREADY_REGISTERED]: () => delegateStrings.emailTaken,
  [ErrorCode.USER__INVALID_EMAIL]: () => delegateStrings.checkEmail,
  [ErrorCode.USER__TOO_MANY_ATTEMPTS]: () => delegateStrings.tooManyAttempts,
  [ErrorCode.USER__WEAK_PASSWORD]: () => delegateStrings.weakPassword,
  [ErrorCode.VOCABULARY__DUPLICATE_TERM]: () => strings.duplicateAdded,
  [ErrorCode.VOCABULARY__EMPTY_VOCABULARY_TEXT]: () => delegateStrings.wordMissing,
  [ErrorCode.VOCABULARY__NO_DEFINITIONS]: () => delegateStrings.meaningMissing,
  [ErrorCode.WRITING__INSUFFICIENT_VOCABULARY]: () => delegateStrings.tooFewWords,
};

/** A text that a delegate wrote for the learner. What an `Error` says is for developers. */
function getReadyText(error: unknown): string | undefined {
  // `{ message: "No such video" }` gives its message, while `new Error("x is undefined")` gives
  // nothing. An empty message counts as none.
  if (typeof error !== "object" || error === null || error instanceof Error || !("message" in error)) return;
  return typeof error.message === "string" && error.message ? error.message : undefined;
}

/** Whether the code can be a sentence that a server wrote for the learner. Without the error, nobody can tell. */
function isExplained(error: unknown): boolean {
  // Only the first entry of `messages` decides. Without such a list, any error other than
  // `undefined` counts as explained, even `null`.
  if (isRecord(error) && Array.isArray(error.messages)) return error.messages[0]?.id !== UNEXPLAINED_ID;
  return error !== undefined;
}

/** What to tell the learner about a failure. */
export function getFailureMessage({ errorCode = "", error }: Failure): string {
  // The cast does not promise an entry: an unknown code gives `undefined` here and goes on to the
  // checks below.
  const message = messages[errorCode as keyof typeof messages]?.();
  if (message) return message;
  // The code may carry more text after the connection message, and that rest is dropped.
  if (errorCode.startsWith(strings.checkYourInternet)) return strings.checkYourInternet;
  // Has to come before the test for a sentence. A proxy's page that was kept as the code contains
  // words with spaces between them and would pass for one.
  if (!isExplained(error)) return delegateStrings.tryLater;
  // The sign-on service explains itself in sentences. Addresses in them are for developers.
  const sentence = /\S\s+\S/.test(errorCode) ? errorCode.replace(/\s*https?:\/\/\S+/g, "") : undefined;
  // "Auth.form.error" has no inner space, so it is no sentence and the error's own text or the
  // general advice is used. `||` also passes over a sentence that became empty when its addresses
  // were cut out.
  return sentence || (getReadyText(error) ?? delegateStrings.tryLater);
}
