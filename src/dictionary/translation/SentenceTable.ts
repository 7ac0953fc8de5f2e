import { get } from "@/core/config/remoteSettings";
import { formatSpecialCharacterApostrophe } from "@/core/text/formatSpecialCharacter";
import { foldVietnamese } from "@/state/terms/foldVietnamese";
import { protectParts } from "./protectParts";

const contractions: readonly [RegExp, string][] = [
  [/\b(?:can't|cannot)\b/g, "can not"],
  [/\bwon't\b/g, "will not"],
  [/n't\b/g, " not"],
  [/'m\b/g, " am"],
  [/'re\b/g, " are"],
  [/'ve\b/g, " have"],
  [/'ll\b/g, " will"],
  [/'d (?=better\b|been\b)/g, " had "],
  [/'d\b/g, " would"],
  [/\blet's\b/g, "let us"],
  [/\b(it|he|she|that|there|what|who)'s (?=been\b|got\b)/g, "$1 has "],
  [/\b(it|he|she|that|there|here|what|who|where|when|how)'s\b/g, "$1 is"],
];

const ACCENTED = /[à-ỹ]/;
/** Signs and gaps, but not those inside of a number. */
const BETWEEN_WORDS = /(?<!\d)[\p{P}\p{So}\s]+|[\p{P}\p{So}\s]+(?!\d)/gu;

/** What texts have in common that say the same: capitals, signs, gaps and contractions make no difference. */
function toKey(text: string): string {
  let key = text.toLowerCase().replace(/[’‘]/g, "'");
  if (key.includes("'"))
    for (const [contraction, words] of contractions) key = key.replace(contraction, words);
  key = key.normalize("NFC");
  return (ACCENTED.test(key) ? foldVietnamese(key) : key).replace(BETWEEN_WORDS, "");
}

/** Up to the end of a sentence or a line, with the space behind it. A full stop may also belong to "Mr." or "3.5". */
const FRAGMENT = /[^.!?…。！？\n]*(?:[.!?…。！？\n]+["'”’»)\]」』）]*\s*|$)/g;
const LAST_SIGN = /[?!？！](?=["'”’»)\]」』）]*\s*$)/;
/** More than any text of the table has. */
const MOST_FRAGMENTS = 12;
const CHINESE = /\p{Script=Han}/u;

/** "Really?" is found as "Really.", and asks all the same. */
function keepSign(translation: string, asked: string): string {
  const [sign] = LAST_SIGN.exec(asked) ?? [];
  if (!sign) return translation;
  const [plain = "", wide = ""] = /[?？]/.test(sign) ? "?？" : "!！";
  return translation.replace(/\.$/, plain).replace(/。$/, wide);
}

/** Texts with their translations. It knows every text that is put together from them. */
export class SentenceTable {
  private readonly translations = new Map<string, string>();

  get size(): number {
    return this.translations.size;
  }

  /** The first translation of a text holds. */
  add(text: string, translation: string): void {
    this.addOnce(text, translation);
    if (!/["“<]/.test(text)) return;
    // Courses have their quotations left as they are.
    const [source, target] = [text, translation].map(
      (side) =>
        protectParts(formatSpecialCharacterApostrophe(side), get("personalName1"), get("personalName2")).text,
    ) as [string, string];
    this.addOnce(source, target);
  }

  /** Nothing where one sentence is unknown. */
  translate(text: string): string | undefined {
    const fragments = text.match(FRAGMENT)?.filter(Boolean) ?? [];
    let translated = "";
    let isKnown = false;
    for (let start = 0; start < fragments.length; ) {
      const found = this.findLongest(fragments, start);
      if (!found) return undefined;
      isKnown ||= found.isTranslation;
      start += found.count;
      const last = fragments[start - 1] ?? "";
      const space = last.slice(last.trimEnd().length);
      translated +=
        keepSign(found.text, last) + (space.includes("\n") ? space : CHINESE.test(found.text) ? "" : " ");
    }
    return isKnown ? translated.trim() : undefined;
  }

  private findLongest(fragments: readonly string[], start: number) {
    for (let count = Math.min(MOST_FRAGMENTS, fragments.length - start); count > 0; count--) {
      const text = this.translations.get(toKey(fragments.slice(start, start + count).join("")));
      if (text !== undefined) return { text, count, isTranslation: true };
    }
    // "1." and "- - -" say the same everywhere.
    const first = fragments[start] ?? "";
    return /\p{L}/u.test(first) ? undefined : { text: first.trim(), count: 1, isTranslation: false };
  }

  private addOnce(text: string, translation: string): void {
    const key = toKey(text);
    if (key && !this.translations.has(key)) this.translations.set(key, translation);
  }
}
