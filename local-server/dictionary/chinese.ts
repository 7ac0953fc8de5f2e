import { lazy } from "./lazy";
import { readPackageFile } from "./readPackageFile";

type Row = [traditional: string, simplified: string, pinyin: string, meanings: string | string[]];

export interface ChineseWord {
  simplified: string;
  traditional: string;
  pinyin: string;
  meanings: string[];
}

/** The dictionary does not tell which of the many words for "I" people say. */
const everydayWords =
  "I 我, me 我, you 你, he 他, she 她, it 它, we 我们, us 我们, they 他们, this 这, that 那, be 是, have 有, not 不, and 和, " +
  "or 或者, but 但是, because 因为, if 如果, in 在, at 在, on 上, with 和, for 为, to 到, from 从, of 的, very 很, also 也, " +
  "all 都, what 什么, who 谁, where 哪里, when 什么时候, why 为什么, how 怎么, hello 你好, thanks 谢谢, goodbye 再见, " +
  "yes 是, no 不, do 做, go 去, come 来, see 看, say 说, want 想, like 喜欢, love 爱, know 知道, think 想, eat 吃, drink 喝, " +
  "read 读, write 写, buy 买, big 大, small 小, good 好, new 新, old 老, happy 高兴, beautiful 漂亮, day 天, man 男人, " +
  "woman 女人, child 孩子, house 房子, today 今天, tomorrow 明天, yesterday 昨天, now 现在, here 这里, there 那里";

const dictionary = lazy(() => {
  const file = readPackageFile("cc-cedict/data/all.js").toString("utf8");
  const rows = JSON.parse(file.slice(file.indexOf("{"), file.lastIndexOf("}") + 1)).all as Row[];
  const bySimplified = new Map<string, Row[]>();
  const byTraditional = new Map<string, Row[]>();
  const byMeaning = new Map<string, Row[]>();
  const uses = new Map<string, number>();
  const add = <Key>(map: Map<Key, Row[]>, key: Key, row: Row) => {
    const rows = map.get(key);
    if (rows) rows.push(row);
    else map.set(key, [row]);
  };
  for (const row of rows) {
    const [traditional, simplified] = row;
    add(bySimplified, simplified, row);
    if (traditional !== simplified) add(byTraditional, traditional, row);
    for (const meaning of meaningsOf(row)) add(byMeaning, toKey(meaning), row);
    // How many others a word is part of tells how common it is.
    for (let start = 0; start < simplified.length; start++) {
      for (const part of new Set([simplified.slice(start, start + 1), simplified.slice(start, start + 2)])) {
        uses.set(part, (uses.get(part) ?? 0) + 1);
      }
    }
  }
  const everyday = new Map(
    everydayWords.split(", ").map((pair) => pair.toLowerCase().split(" ") as [string, string]),
  );
  return { bySimplified, byTraditional, byMeaning, uses, everyday };
});

const rareWord =
  /\([^)]*\b(archaic|old|literary|classical|loanword|dialect|Tw|slang|bound form|phonetic)\b|variant of/;

/** Chinese words for an English one, the most usual first. */
export function findChineseFor(english: string): ChineseWord[] {
  const { byMeaning, bySimplified, uses, everyday } = dictionary();
  const key = toKey(english);
  const rank = (row: Row) => {
    const position = meaningsOf(row).findIndex((meaning) => toKey(meaning) === key);
    const isRare = rareWord.test(String(row[3]));
    // Single characters are part of many words without being used by themselves.
    const useCount = Math.log2(uses.get(row[1]) ?? 1);
    const commonness = row[1].length === 1 ? useCount / 3 : 0.5 + useCount / 1.2;
    return 2 * position + (isRare ? 3 : 0) - commonness;
  };
  const usual =
    bySimplified.get(everyday.get(key) ?? "")?.filter(([, , pinyin]) => !/^[A-Z]/.test(pinyin)) ?? [];
  const rows = [...usual.slice(0, 1), ...(byMeaning.get(key) ?? []).toSorted((a, b) => rank(a) - rank(b))];
  const isFirst = (row: Row, index: number) =>
    rows.findIndex(([, simplified]) => simplified === row[1]) === index;
  return rows.filter(isFirst).map(toWord);
}

/** By simplified or traditional characters. */
export function findChinese(characters: string): ChineseWord[] {
  const { bySimplified, byTraditional } = dictionary();
  const rows = bySimplified.get(characters) ?? byTraditional.get(characters) ?? [];
  const isName = ([, , pinyin]: Row) => (/^[A-Z]/.test(pinyin) ? 1 : 0);
  return rows.toSorted((a, b) => isName(a) - isName(b)).map(toWord);
}

const meaningsOf = ([, , , meanings]: Row): string[] =>
  (Array.isArray(meanings) ? meanings : [meanings]).flatMap((meaning) => meaning.split("; "));

/** Verbs are listed as "to learn", and remarks stand in brackets. */
const toKey = (meaning: string) =>
  (meaning.includes("(") ? meaning.replace(/\s*\([^)]*\)\s*/g, " ") : meaning)
    .trim()
    .toLowerCase()
    .replace(/^(to|a|an|the) (?=\w)/, "");

function toWord([traditional, simplified, pinyin, meanings]: Row): ChineseWord {
  const texts = Array.isArray(meanings) ? meanings : [meanings];
  return { simplified, traditional, pinyin: pinyin.split(" ").map(markTone).join(" "), meanings: texts };
}

const toneMarks = ["\u0304", "\u0301", "\u030c", "\u0300"];

/** "gou3" to "gǒu". */
function markTone(syllable: string): string {
  const [, letters = "", tone = ""] = /^(\D+)([1-5])$/.exec(syllable.replace("u:", "ü")) ?? [];
  const mark = toneMarks[Number(tone) - 1];
  if (!mark) return letters || syllable;
  // The mark stands on "a" or "e", on the "o" of "ou", and otherwise on the last vowel.
  const vowel = /[ae]|o(?=u)|[iouü](?![aeiouü])/i;
  return letters.replace(vowel, (letter) => letter + mark).normalize("NFC");
}
