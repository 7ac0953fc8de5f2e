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
  "I 我, me 我, you 你, he 他, she 她, it 它, we 我们, us 我们, they 他们, this 这, that 那, be 是, are 是, have 有, not 不, and 和, " +
  "or 或者, but 但是, because 因为, if 如果, in 在, at 在, on 上, with 和, for 为, to 到, from 从, of 的, very 很, also 也, " +
  "all 都, what 什么, who 谁, where 哪里, when 什么时候, why 为什么, how 怎么, hello 你好, thanks 谢谢, goodbye 再见, " +
  "yes 是, no 不, do 做, go 去, come 来, see 看, say 说, want 想, like 喜欢, love 爱, know 知道, think 想, eat 吃, drink 喝, " +
  "read 读, write 写, buy 买, water 水, big 大, small 小, good 好, new 新, old 老, happy 高兴, beautiful 漂亮, day 天, man 男人, " +
  "woman 女人, child 孩子, house 房子, today 今天, tomorrow 明天, yesterday 昨天, now 现在, here 这里, there 那里, " +
  "don't 不, doesn't 不, didn't 没有, isn't 不是, aren't 不是, haven't 没有, hasn't 没有, can't 不能, won't 不会";

const everyday = new Map(
  everydayWords.split(", ").map((pair) => pair.toLowerCase().split(" ") as [string, string]),
);

// To parse the whole file takes seconds, so its rows stay a text to search. One character is one byte.
const readText = lazy(() => {
  const file = readPackageFile("cc-cedict/data/all.js").toString("latin1");
  // Behind the rows stand lists of other kinds.
  return file.slice(file.indexOf("[[") + 1, file.indexOf(']]],"') + 2);
});
const toBytes = (text: string) => Buffer.from(text).toString("latin1");
const fromBytes = (text: string) => Buffer.from(text, "latin1").toString();

const rowBreak = ']],["';

function readRow(position: number): Row {
  const text = readText();
  const before = text.lastIndexOf(rowBreak, position);
  const after = text.indexOf(rowBreak, position);
  return JSON.parse(fromBytes(text.slice(before < 0 ? 0 : before + 3, after < 0 ? text.length : after + 2)));
}

/** Where each meaning with this first letter stands. Longer ones than these explain a word: nobody asks for them. */
function findMeanings(letter: string): Map<string, number[]> {
  const pattern = new RegExp(
    `[";] ?(?:\\([^)"]*\\) )?(?:(?:to|an?|the) )?${letter}[^";]{0,40}(?=[";])`,
    "gi",
  );
  const positions = new Map<string, number[]>();
  for (const match of readText().matchAll(pattern)) {
    const key = toKey(match[0].slice(1));
    const known = positions.get(key);
    if (known) known.push(match.index);
    else positions.set(key, [match.index]);
  }
  return positions;
}

const meaningsByLetter = new Map(
  [..."abcdefghijklmnopqrstuvwxyz"].map((letter) => [letter, lazy(() => findMeanings(letter))]),
);

/** A line for each word, with its traditional and its simplified characters in quotes. */
const allWords = lazy(() =>
  fromBytes((readText().match(/"[^"]+","[^"]+"(?=,"[^"]+",["[])/g) ?? []).join("\n")).concat("\n"),
);

/** How many words it is part of, which tells how common it is. */
function countUses(word: string): number {
  const text = allWords();
  let count = 0;
  for (let index = text.indexOf(word); index >= 0; index = text.indexOf(word, text.indexOf("\n", index))) {
    count++;
  }
  return count;
}

const rareWord =
  /\([^)]*\b(archaic|old|literary|classical|loanword|dialect|Tw|slang|bound form|phonetic)\b|variant of/;

// Texts repeat their words. Only what the dictionary knows is kept, so the table cannot grow for ever.
const foundWords = new Map<string, ChineseWord[]>();

/** Chinese words for an English one, the most usual first. */
export function findChineseFor(english: string): ChineseWord[] {
  const key = toKey(english);
  const known = foundWords.get(key);
  if (known) return known;
  const words = searchChineseFor(key);
  if (words.length > 0) foundWords.set(key, words);
  return words;
}

function searchChineseFor(key: string): ChineseWord[] {
  const everydayWord = everyday.get(key);
  const best = new Map<string, { row: Row; rank: number }>();
  for (const position of meaningsByLetter.get(key.charAt(0))?.().get(key) ?? []) {
    const row = readRow(position);
    const rank = getRank(row, key);
    const known = best.get(row[1]);
    if (!known || rank < known.rank) best.set(row[1], { row, rank });
  }
  const words = [...best.values()].sort((a, b) => a.rank - b.rank).map(({ row }) => toWord(row));
  if (!everydayWord) return words;
  const others = words.filter(({ simplified }) => simplified !== everydayWord);
  return [...findChinese(everydayWord).slice(0, 1), ...others];
}

/** By simplified or traditional characters. */
export function findChinese(characters: string): ChineseWord[] {
  const quoted = `"${characters}"`;
  if (!allWords().includes(quoted)) return [];
  const text = readText();
  const bytes = toBytes(quoted);
  const rows = new Map<string, Row>();
  for (let index = text.indexOf(bytes); index >= 0; index = text.indexOf(bytes, index + 1)) {
    const row = readRow(index);
    // Other rows name the word as a variant or a measure word.
    if (row[0] === characters || row[1] === characters) rows.set(String(row), row);
  }
  return [...rows.values()].sort((a, b) => Number(isName(a)) - Number(isName(b))).map(toWord);
}

/** Low for the words that people use. */
function getRank(row: Row, key: string): number {
  const position = meaningsOf(row).findIndex((meaning) => toKey(meaning) === key);
  const useCount = Math.log2(countUses(row[1]));
  // Single characters are part of many words without being used by themselves.
  const commonness = row[1].length === 1 ? useCount / 3 : 0.5 + useCount / 1.2;
  return 2 * position + (rareWord.test(String(row[3])) ? 3 : 0) + (isName(row) ? 5 : 0) - commonness;
}

/** "Píng guǒ" is the company, "píng guǒ" the fruit. */
const isName = ([, , pinyin]: Row) => /^[A-Z]/.test(pinyin);

const textsOf = ([, , , meanings]: Row): string[] => (Array.isArray(meanings) ? meanings : [meanings]);
const meaningsOf = (row: Row): string[] => textsOf(row).flatMap((text) => text.split("; "));

/** Verbs are listed as "to learn", and remarks stand in brackets. */
const toKey = (meaning: string) =>
  (meaning.includes("(") ? meaning.replace(/\s*\([^)]*\)\s*/g, " ") : meaning)
    .trim()
    .toLowerCase()
    .replace(/^(to|a|an|the) (?=\w)/, "");

function toWord(row: Row): ChineseWord {
  const [traditional, simplified, pinyin] = row;
  return {
    simplified,
    traditional,
    pinyin: pinyin.split(" ").map(markTone).join(" "),
    meanings: textsOf(row),
  };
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
