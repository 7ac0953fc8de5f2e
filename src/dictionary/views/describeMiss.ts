/*
 * Turns the states of several searches for one text into a kind of miss and a message that fits
 * it.
 */
import { ActivityState } from "@/core/enums/ActivityState";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { cutWords } from "@/core/text/cutWords";
import { dictionaryStrings } from "../dictionaryStrings";

interface Search {
  translateState: ActivityState;
  translateError: string | undefined;
}

/** Why these searches found nothing. A text counts as unknown only when all of them were answered. */
export function describeMiss(text: string, ...searches: readonly Search[]) {
  const failures = searches.filter(({ translateState }) => translateState === ActivityState.ERROR);
  const isOffline = failures.some(
    ({ translateError }) => translateError === ErrorCode.GENERAL__NETWORK_ERROR,
  );
  // A single network error is enough for "offline", even beside other failures. With no failure at
  // all, the miss is "empty".
  const kind = isOffline ? "offline" : failures.length > 0 ? "error" : "empty";
  // Two or more words get the wording for a text; one word, or none, gets the wording for a word.
  const keys =
    cutWords(text).length > 1
      ? ({ offline: "offlineText", error: "failedText", empty: "untranslatedText" } as const)
      : ({ offline: "offlineWord", error: "failedWord", empty: "unknownWord" } as const);
  return { kind, text: dictionaryStrings[keys[kind]] } as const;
}
