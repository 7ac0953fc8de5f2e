/*
 * Puts the formatted number before its noun; exactly 1 takes the singular, so 0 gives the plural.
 */
import { formatNumber } from "@/core/strings/formatNumber";
import { strings } from "@/core/strings/strings";

/** "1 word", "3,000 words". */
export function countTerms(count: number, isClipBank = false): string {
  const [one, many] = isClipBank ? [strings.clip, strings.clips] : [strings.word, strings.words];
  return `${formatNumber(count)} ${count === 1 ? one : many}`;
}
