import { normalizeText } from "@/core/text/normalizeText";
import type { LookupDefinition } from "./LookupDefinition";

/** One page of the card. */
export interface LookupPage extends LookupDefinition {
  /** Stays the same when later answers add to the page. */
  key: string;
}

/** Two lines of the card on a small phone. */
const MAX_LENGTH = 44;

/** Each meaning stands once. Translations of one word class share a page, as far as it has room and they may. */
export function listPages(definitions: readonly LookupDefinition[], areSeparate = false): LookupPage[] {
  const said = new Set<string>();
  const pages: LookupPage[] = [];
  for (const item of definitions) {
    const { type, headWord, definition, isNative } = item;
    const key = normalizeText(definition);
    if (!key || said.has(key)) continue;
    said.add(key);
    const page =
      isNative && !areSeparate
        ? pages.findLast((other) => other.type === type && other.headWord === headWord)
        : undefined;
    const line = `${page?.definition}, ${definition}`;
    if (page && line.length <= MAX_LENGTH) page.definition = line;
    else pages.push({ ...item, key });
  }
  return pages;
}
