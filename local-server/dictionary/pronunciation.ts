import { readFileSync } from "node:fs";
import { lazy } from "./lazy";
import { readPackageFile } from "./readPackageFile";
import { findLine, readLine } from "./sortedLines";
import { wordClasses } from "./wordClasses";

const readTable = lazy(() => readPackageFile("cmu-pronouncing-dictionary/index.js"));

const vowels: Record<string, string> = {
  AA: "ɑː",
  AE: "æ",
  AH: "ʌ",
  AO: "ɔː",
  AW: "aʊ",
  AY: "aɪ",
  EH: "e",
  ER: "ɜːr",
  EY: "eɪ",
  IH: "ɪ",
  IY: "iː",
  OW: "oʊ",
  OY: "ɔɪ",
  UH: "ʊ",
  UW: "uː",
};
const unstressedVowels: Record<string, string> = { AH: "ə", ER: "ər", IY: "i" };
const consonants: Record<string, string> = {
  CH: "tʃ",
  DH: "ð",
  G: "ɡ",
  HH: "h",
  JH: "dʒ",
  NG: "ŋ",
  SH: "ʃ",
  TH: "θ",
  Y: "j",
  ZH: "ʒ",
};

/** Which consonants can begin a syllable: the stress mark stands before them. */
const onset =
  /^((?!NG)[A-Z]+|(P|B|K|G|F|S) L|(P|B|T|D|K|G|F|TH|SH) R|(T|D|K|G|S|TH|HH) W|(P|B|K|F|M|V|HH) Y|S (P|T|K|M|N|F)|S (P|T|K) R|S P L|S K W|S K Y)$/;

/**
 * Which of several pronunciations is the usual one. A line reads "live | v lɪv, adj laɪv" where that depends on the word
 * class, the usual class first.
 */
const usualPronunciations = lazy(() => {
  const lines = readFileSync("local-server/dictionary/pronunciations.txt", "utf8").trim().split("\n");
  const rows = lines.map((line) => {
    const [word = "", list = ""] = line.split(" | ");
    const choices = list.split(", ").map((choice) => {
      // A phrase has but one.
      const [abbreviation = "", ipa = abbreviation] = word.includes(" ") ? [choice] : choice.split(" ");
      return { kind: wordClasses[abbreviation] ?? abbreviation, ipa };
    });
    return [word, choices] as const;
  });
  return new Map([...rows.map(([word, choices]) => [word.toLowerCase(), choices] as const), ...rows]);
});

function findUsual(word: string, kind?: string): string | undefined {
  const choices = usualPronunciations().get(word) ?? usualPronunciations().get(word.toLowerCase()) ?? [];
  return (choices.find((choice) => choice.kind === kind) ?? choices[0])?.ipa;
}

/**
 * The pronunciations of a word or phrase in American English, as IPA, the usual one first: "live" is said in one way as a
 * verb, and in another as an adjective. None when one of the words is unknown.
 */
export function getPronunciations(text: string, kind?: string): string[] {
  const words = text.match(/[a-z']+/gi) ?? [];
  // In company, a word may sound different: "used" in "get used to".
  const phrase = words.length > 1 && findUsual(text);
  if (phrase) return [phrase];
  const choices = words.map((word, index) => {
    // A phrase with a verb begins with it.
    const usual = findUsual(word, index === 0 ? kind : undefined);
    return [
      ...new Set([
        ...(usual ? [usual] : []),
        ...findSounds(word.toLowerCase()).map((sounds) => toIpa(sounds, word.toLowerCase())),
      ]),
    ];
  });
  if (choices.length < 2) return choices[0] ?? [];
  return choices.some(({ length }) => length === 0) ? [] : [choices.map(([first]) => first).join(" ")];
}

/** A word that nobody has recorded counts as stressed when it is short. */
export function isLastSyllableStressed(word: string): boolean {
  const stresses = findSounds(word)[0]?.match(/\d/g);
  return stresses ? stresses.at(-1) !== "0" : word.length < 6;
}

/** A word's other pronunciations are numbered, and stand behind the first: "record(2)". */
function findSounds(word: string): string[] {
  const table = readTable();
  const sounds: string[] = [];
  let start = findLine(table, word, wordOf);
  for (let line = readLine(table, start); wordOf(line) === word; line = readLine(table, start)) {
    const [phones = ""] = line.slice(line.indexOf('": "') + 4, line.lastIndexOf('"')).split(" #");
    sounds.push(phones);
    start += line.length + 1;
  }
  return sounds;
}

const wordOf = (line: string) => /^ {2}"([^"(]+)/.exec(line)?.[1] ?? "";

const isVowel = (phone = "") => /\d$/.test(phone);

/** Where the second word of a compound begins: "house|wife". */
function findSeam(phones: string[], word: string): number {
  const spoken = phones.join(" ").replace(/\d/g, "");
  for (let letters = 3; letters <= word.length - 3; letters++) {
    const [second = ""] = findSounds(word.slice(letters));
    const end = second.replace(/\d/g, "");
    if (!end || !spoken.endsWith(` ${end}`)) continue;
    const start = spoken.slice(0, -end.length - 1);
    if (findSounds(word.slice(0, letters)).some((first) => first.replace(/\d/g, "") === start))
      return start.split(" ").length;
  }
  return 0;
}

function toIpa(sounds: string, word: string): string {
  const phones = sounds
    // The "r" in "around" begins the second syllable.
    .replace(/ER0(?= [A-Z]+\d)/g, "AH0 R")
    // "Unhappy" and "upstairs" keep the sound of "un" and "up".
    .replace(/^AH0(?= [NP])/, /^(un(?!til|less)|up(?!on))/.test(word) ? "AH2" : "AH0")
    .split(" ");
  const ipa = phones.map((phone, index) => {
    const name = phone.replace(/\d/, "");
    if (name === "EH" && phones[index + 1] === "R") return "e";
    return (
      (phone.endsWith("0") && unstressedVowels[name]) ||
      vowels[name] ||
      consonants[name] ||
      name.toLowerCase()
    );
  });
  const syllables = phones.flatMap((phone, index) => (isVowel(phone) ? [index] : []));
  if (syllables.length < 2) return ipa.join("");
  const main = syllables.findLastIndex((index) => phones[index]?.endsWith("1"));
  const seam = /[12].* .*[12]/.test(sounds) ? findSeam(phones, word) : 0;
  const marked = new Set([main]);
  // Two marks in a row would only mislead: "decide" is "dɪˈsaɪd".
  for (let syllable = syllables.length - 1; syllable >= 0; syllable--)
    if (!phones[syllables[syllable] ?? 0]?.endsWith("0") && !marked.has(syllable + 1)) marked.add(syllable);
  syllables.forEach((vowel, syllable) => {
    if (!marked.has(syllable)) return;
    let start = vowel;
    while (
      start > 0 &&
      start !== seam &&
      !isVowel(phones[start - 1]) &&
      onset.test(phones.slice(start - 1, vowel).join(" "))
    )
      start--;
    ipa[start] = (syllable === main ? "ˈ" : "ˌ") + ipa[start];
  });
  return ipa.join("");
}
