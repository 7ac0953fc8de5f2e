import type { QuickReply } from "./QuickReplies";

/** Puts the learner's own language first among languages, and marks it. */
export function sortNativeLang(languages: readonly QuickReply[], code?: string): readonly QuickReply[] {
  const own = languages.find(({ value }) => value === code);
  return own ? [{ ...own, active: true }, ...languages.filter((other) => other !== own)] : languages;
}
