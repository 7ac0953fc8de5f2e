import { removeBracketAll } from "@/core/text/removeBracketAll";

/**
 * One of the parts that a text marks with square brackets, without them; empty when there is none.
 * With `maxLength`, only parts that are no longer than that, brackets included, are drawn.
 */
export function getRandomWordHighlightWithRule(text: string, maxLength?: number): string {
  const marked = text.match(/\[.*?\]/g) ?? [];
  const candidates = maxLength ? marked.filter(({ length }) => length <= maxLength) : marked;
  return removeBracketAll(candidates[Math.floor(Math.random() * candidates.length)] ?? "");
}
