import { lazy } from "./lazy";
import { readPackageFile } from "./readPackageFile";
import { findLine, readLine } from "./sortedLines";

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
  /^((?!NG)[A-Z]+|(P|B|K|G|F|S) L|(P|B|T|D|K|G|F|TH|SH) R|(T|D|K|G|S|TH) W|(P|B|K|F|M|V|HH) Y|S (P|T|K|M|N|F)|S (P|T|K) R|S P L|S K W|S K Y)$/;

/** The pronunciations of a word or phrase in American English, as IPA; none when one of its words is unknown. */
export function getPronunciations(text: string): string[] {
  const words = text.toLowerCase().match(/[a-z']+/g) ?? [];
  const choices = words.map(findSounds);
  const [first = []] = choices;
  if (words.length === 1) return [...new Set(first.map(toIpa))];
  if (choices.length === 0 || choices.some(({ length }) => length === 0)) return [];
  return [choices.map(([sounds = ""]) => toIpa(sounds)).join(" ")];
}

/** A word that nobody has recorded counts as stressed when it is short. */
export function isLastSyllableStressed(word: string): boolean {
  const stresses = findSounds(word)[0]?.match(/\d/g);
  return stresses ? stresses.at(-1) === "1" : word.length < 6;
}

/** A word's other pronunciations are numbered, and stand behind the first: "record(2)". */
function findSounds(word: string): string[] {
  const table = readTable();
  const sounds: string[] = [];
  let start = findLine(table, word, wordOf);
  for (let line = readLine(table, start); wordOf(line) === word; line = readLine(table, start)) {
    sounds.push(line.slice(line.indexOf('": "') + 4, line.lastIndexOf('"')));
    start += line.length + 1;
  }
  return sounds;
}

const wordOf = (line: string) => /^ {2}"([^"(]+)/.exec(line)?.[1] ?? "";

function toIpa(sounds: string): string {
  const phones = sounds.split(" ");
  const syllableCount = phones.filter((phone) => /\d/.test(phone)).length;
  const ipa = phones.map((phone, index) => {
    const name = phone.replace(/\d/, "");
    const isBeforeR = phones[index + 1] === "R";
    if (name === "EH" && isBeforeR) return "e";
    return (
      (phone.endsWith("0") && unstressedVowels[name]) ||
      vowels[name] ||
      consonants[name] ||
      name.toLowerCase()
    );
  });
  if (syllableCount > 1) {
    phones.forEach((phone, index) => {
      const mark = { 1: "ˈ", 2: "ˌ" }[phone.slice(-1)];
      if (!mark) return;
      let start = index;
      while (
        start > 0 &&
        !/\d/.test(phones[start - 1] ?? "") &&
        onset.test(phones.slice(start - 1, index).join(" "))
      )
        start--;
      ipa[start] = mark + ipa[start];
    });
  }
  return ipa.join("");
}
