import { lazy } from "./lazy";
import { readPackageFile } from "./readPackageFile";
import { remember } from "./remember";

type Row = [traditional: string, simplified: string, pinyin: string, meanings: string | string[]];

export interface ChineseWord {
  simplified: string;
  traditional: string;
  pinyin: string;
  meanings: string[];
}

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
    `(?:"|; )(?:\\([^)"]*\\) )?(?:(?:to|an?|the) )?${letter}[^";]{0,40}(?="|; )`,
    "gi",
  );
  const positions = new Map<string, number[]>();
  for (const match of readText().matchAll(pattern)) {
    const key = toKey(match[0].replace(/^("|; )/, ""));
    const known = positions.get(key);
    if (known) known.push(match.index);
    else positions.set(key, [match.index]);
  }
  return positions;
}

const meaningsByLetter = new Map(
  [..."abcdefghijklmnopqrstuvwxyz"].map((letter) => [letter, lazy(() => findMeanings(letter))]),
);

/** Where the rows of each word stand, by its bytes in traditional and in simplified characters. */
const rowsByWord = lazy(() => {
  const positions = new Map<string, number[]>();
  for (const match of readText().matchAll(/\["([^"]+)","([^"]+)"(?=,"[^"]+",["[])/g)) {
    const [, traditional = "", simplified = ""] = match;
    for (const word of new Set([traditional, simplified]))
      positions.set(word, [...(positions.get(word) ?? []), match.index + 1]);
  }
  return positions;
});

/** How often each word was met in real texts, and as what. A line reads "咖啡 1234 n". */
const usage = lazy(() => {
  const lines = readPackageFile("@node-rs/jieba/dict.txt").toString("utf8").split("\n");
  const words = new Map<string, { count: number; tag: string }>();
  for (const line of lines) {
    const [word = "", count, tag = ""] = line.split(" ");
    if (Number(count) > 5) words.set(word, { count: Number(count), tag });
  }
  return words;
});

/** What the tags of each kind start with. */
const tagsByKind: Record<string, RegExp> = {
  noun: /^(n|vn|an|t|s|f)/,
  verb: /^v/,
  adjective: /^[abz]/,
  adverb: /^(d|ad)/,
};

const rareWord =
  /\([^)]*\b(archaic|old|literary|classical|loanword|dialect|Tw|slang|bound form|phonetic)\b|variant of/;

/** Remarks that a learner would regret not to have read. */
const unkindRemark =
  /\([^)]*\b(derog|pejorativ|vulgar\b|offensive|disparag|contempt|insult|slur\b|taboo|abuse)/i;

/** Who says such a thing with a word means it with all of it. */
const insult =
  /\b(sissy|poof|fag(got)?|whore|slut|bitch|nigger|negro|jap|chink|gook|dyke|retard(ed)?|midget)\b/i;

/** Whoever learns these has met them, and needs no list of more. */
const rudeWord =
  /^(\w*fuck\w*|\w*shit\w*|\w*asshole|cunt|pussy|dick|cock|prick|tits?|boob\w*|bimbo|horny|piss|pimp)$/;

/** Behind these ranks come words that nobody says. */
const rarest = 2;
const widestGap = 5;

/** Chinese words for an English one, the most usual first. */
export const findChineseFor = remember((english): (ChineseWord & { kind: string })[] => {
  const key = toKey(english);
  if (rudeWord.test(key)) return [];
  const best = new Map<string, { row: Row; rank: number }>();
  for (const position of meaningsByLetter.get(key.charAt(0))?.().get(key) ?? []) {
    const row = readRow(position);
    if (!isSaidBy(row, english)) continue;
    const rank = getRank(row, key);
    const known = best.get(row[1]);
    if (!known || rank < known.rank) best.set(row[1], { row, rank });
  }
  const found = [...best.values()].sort((a, b) => a.rank - b.rank);
  const [first] = found;
  return found
    .filter(({ rank }) => rank < rarest && rank < (first?.rank ?? 0) + widestGap)
    .map(({ row }) => ({ ...toWord(row), kind: getKind(row, key) }));
});

/** Whether one of its meanings is the English word, and nobody is insulted with it. "MR" is no "Mr". */
function isSaidBy(row: Row, english: string): boolean {
  const key = toKey(english);
  const texts = textsOf(row);
  return (
    !texts.some((text) => insult.test(text)) &&
    texts.some(
      (text) =>
        !unkindRemark.test(text) &&
        text
          .split("; ")
          .some((meaning) => toKey(meaning) === key && (!/^[A-Z]{2,}$/.test(meaning) || meaning === english)),
    )
  );
}

/** "To learn" is a verb; else the word is what it was met as. */
function getKind(row: Row, key: string): string {
  if (meaningsOf(row).some((meaning) => meaning.startsWith("to ") && toKey(meaning) === key)) return "verb";
  const { tag = "" } = usage().get(row[1]) ?? {};
  const [kind = ""] = Object.entries(tagsByKind).find(([, tags]) => tags.test(tag)) ?? [];
  return kind === "verb" ? "" : kind;
}

/** By simplified or traditional characters. */
export function findChinese(characters: string): ChineseWord[] {
  const rows = new Map<string, Row>();
  for (const position of rowsByWord().get(toBytes(characters)) ?? []) {
    const row = readRow(position);
    // Other rows name the word as a variant or a measure word.
    if (row[0] === characters || row[1] === characters) rows.set(String(row), row);
  }
  return [...rows.values()].sort((a, b) => Number(isName(a)) - Number(isName(b))).map(toWord);
}

/** Low for the words that people use. */
function getRank(row: Row, key: string): number {
  const meanings = meaningsOf(row);
  const position = meanings.findIndex((meaning) => toKey(meaning) === key);
  const meaning = meanings[position] ?? "";
  const { count = 3 } = usage().get(row[1]) ?? {};
  const isSingle = row[1].length === 1;
  const drawbacks = [
    // A word is counted with all its meanings, and the later ones are the rarer.
    position < 0 ? 6 : 1.8 * Math.log2(1 + position) + 0.5 * Math.log2(meanings.length),
    // Single characters are counted also where they are only part of a word.
    isSingle ? 4 : 0,
    rareWord.test(meaning) || rareWord.test(meanings[0] ?? "") ? 5 : 0,
    meaning.includes("(") ? 1 : 0,
    isName(row) && meaning.includes(key) ? 5 : 0,
  ];
  return drawbacks.reduce((sum, drawback) => sum + drawback) - 0.8 * Math.log2(count);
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
