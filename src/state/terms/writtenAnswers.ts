import { convertMultiSpace } from "@/core/text/convertMultiSpace";
import { formatSpecialCharacter } from "@/core/text/formatSpecialCharacter";
import { removeSpecialCharacter } from "@/core/text/removeSpecialCharacters";
import { foldEnglishSpelling } from "./foldEnglishSpelling";
import { foldVietnamese } from "./foldVietnamese";

const PUNCTUATION = /[!-/:-@[-`{-~。，、（）／–]/g;
const BRACKETS = /[([（]([^()[\]（）]*)[)\]）]/g;
/** Not the letters that a word may have or lack: "colo(u)r". */
const REMARKS = /(?<!\p{L})[([（][^()[\]（）]*[)\]）](?!\p{L})/gu;
/** Outside of brackets. */
const SLASH = /[/／](?![^([（]*[)\]）])/;
const WORDS_TO_CHOOSE = /[^\s/／]+(?:[/／][^\s/／]+)+/g;
/** "24/7", "A/C" and "km/h" leave no choice. "I" and "a" are words. */
const ABBREVIATION = /\d[/／]|[/／]\d|(?<!\p{L})[b-hj-z][/／]|[/／][b-hj-z](?!\p{L})/iu;
/** "a few" is more than "few". */
const LEADING = /^(?:to|an?|the) (?!(?:few|little)$)/i;

const isEnglish = (languageCode: string): boolean => languageCode.startsWith("en");

/**
 * The ways to write a term, which may hold more than anybody types: "lift" does for "elevator / lift", "give up" for
 * "give up (something)", and in English "look after" for "to look after". The term itself comes first.
 */
export function listWrittenForms(term: string, languageCode: string): string[] {
  const sides = ABBREVIATION.test(term) ? [] : term.split(SLASH);
  const forms = [term, ...[term, ...sides].flatMap(leaveOutRemarks).flatMap(chooseWords)].map((form) =>
    convertMultiSpace(form).trim(),
  );
  const short = isEnglish(languageCode) ? forms.map(cutLeading) : [];
  return [...new Set([...forms, ...short])].filter(Boolean);
}

const leaveOutRemarks = (text: string): string[] =>
  [text, text.replace(REMARKS, "")].flatMap((part) => [
    part.replace(BRACKETS, "$1"),
    part.replace(BRACKETS, ""),
  ]);

/** "turn on/off" is "turn on" or "turn off". */
function chooseWords(text: string): string[] {
  const counts = (text.match(WORDS_TO_CHOOSE) ?? []).map((words) => words.split(SLASH).length);
  if (counts.length === 0 || ABBREVIATION.test(text)) return [text];
  return Array.from({ length: Math.max(...counts) }, (_, choice) =>
    text.replace(WORDS_TO_CHOOSE, (words) => {
      const choices = words.split(SLASH);
      return choices[choice] ?? choices[0] ?? "";
    }),
  );
}

const cutLeading = (text: string): string => text.replace(LEADING, "");

/** Whether a word was saved twice. Capitals count: "Polish" is not "polish". */
export const isSameTerm = (one: string, other: string): boolean => tidy(one) === tidy(other);

const tidy = (text: string): string => convertMultiSpace(formatSpecialCharacter(text).normalize("NFC"));

/** Whether a written answer counts as the term, in any of its forms. */
export function isWrittenAnswer(answer: string, term: string, languageCode: string): boolean {
  const given = isEnglish(languageCode) ? [answer, cutLeading(answer.trim())] : [answer];
  return listWrittenForms(term, languageCode).some((form) =>
    given.some((text) => isSameWriting(text, form, languageCode)),
  );
}

/**
 * Whether a text was written as expected. Capitals and punctuation make no difference, and a hyphen may be written as
 * such, as a space or not at all. Accents count, but in English, whose keyboards lack them.
 */
export const isSameWriting = (answer: string, expected: string, languageCode: string): boolean =>
  [" ", ""].some((joint) => {
    const [given, wanted] = [answer, expected].map((text) => fold(text.replaceAll("-", joint), languageCode));
    return given === wanted;
  });

// Kana may be typed in either script; the two stand 96 characters apart.
const foldKana = (text: string): string =>
  text.replace(/[ァ-ヶ]/g, (kana) => String.fromCharCode(kana.charCodeAt(0) - 96));

function fold(text: string, languageCode: string): string {
  const plain = formatSpecialCharacter(text, true).normalize("NFKC").replace(PUNCTUATION, "");
  const folded = convertMultiSpace(plain).trim();
  if (isEnglish(languageCode)) return removeSpecialCharacter(folded).replace(/\p{L}+/gu, foldEnglishSpelling);
  if (languageCode.startsWith("ja")) return foldKana(folded);
  return languageCode.startsWith("vi") ? foldVietnamese(folded) : folded;
}
