import { ErrorCode } from "@/core/enums/ErrorCode";
import { strings } from "@/core/strings/strings";
import { delegateStrings as texts } from "./delegateStrings";

/** What every `_FAILED` action carries. */
export interface Failure {
  errorCode?: string;
  error?: unknown;
}

const messages: { [Code in ErrorCode]?: () => string } = {
  [ErrorCode.DEFINITION__EMPTY_MEANING]: () => texts.meaningMissing,
  [ErrorCode.DICTIONARY__SPECIFIC_LANAGUAGE_REQUIRED]: () => texts.noDictionary,
  [ErrorCode.DICTIONARY__UNSUPPORTED]: () => texts.noDictionary,
  [ErrorCode.GENERAL__FAILED_TO_GRANT_PERMISSION]: () => texts.permissionNeeded,
  [ErrorCode.GENERAL__NETWORK_ERROR]: () => strings.checkYourInternet,
  [ErrorCode.GENERAL__TIMED_OUT]: () => texts.timedOut,
  [ErrorCode.SET__ALREADY_EXISTS]: () => texts.languageExists,
  [ErrorCode.SET__EMPTY_SET_NAME]: () => texts.nameMissing,
  [ErrorCode.SPACED_REPETITION__INSUFFICIENT_VOCABULARY]: () => texts.tooFewWords,
  [ErrorCode.SPEAKING__INSUFFICIENT_VOCABULARY]: () => texts.tooFewWords,
  [ErrorCode.USER__CONFIRM_PASSWORD_MISMATCHED]: () => texts.passwordsDiffer,
  [ErrorCode.USER__EMAIL_ALREADY_REGISTERED]: () => texts.emailTaken,
  [ErrorCode.USER__INVALID_EMAIL]: () => texts.checkEmail,
  [ErrorCode.USER__WEAK_PASSWORD]: () => texts.weakPassword,
  [ErrorCode.VOCABULARY__DUPLICATE_TERM]: () => strings.duplicateAdded,
  [ErrorCode.VOCABULARY__EMPTY_VOCABULARY_TEXT]: () => texts.wordMissing,
  [ErrorCode.VOCABULARY__NO_DEFINITIONS]: () => texts.meaningMissing,
  [ErrorCode.WRITING__INSUFFICIENT_VOCABULARY]: () => texts.tooFewWords,
};

/** A text that a delegate wrote for the learner. What an `Error` says is for developers. */
function getReadyText(error: unknown): string | undefined {
  if (typeof error !== "object" || error === null || error instanceof Error || !("message" in error)) return;
  return typeof error.message === "string" && error.message ? error.message : undefined;
}

/** What to tell the learner about a failure. */
export function getFailureMessage({ errorCode = "", error }: Failure): string {
  const message = messages[errorCode as ErrorCode]?.();
  if (message) return message;
  // The sign-on service explains itself in sentences. Addresses in them are for developers.
  const sentence = /\S\s+\S/.test(errorCode) ? errorCode.replace(/\s*https?:\/\/\S+/g, "") : undefined;
  return sentence || (getReadyText(error) ?? texts.tryLater);
}
