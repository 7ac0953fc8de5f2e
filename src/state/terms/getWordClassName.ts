import { config } from "@/core/config/config";
import { WordClass } from "@/core/enums/WordClass";
import { defineStrings } from "@/core/strings/defineStrings";

const wordClassNames = defineStrings({
  en: {
    NOUN: "noun",
    VERB: "verb",
    ADJECTIVE: "adjective",
    ADVERB: "adverb",
    PREPOSITION: "preposition",
    PHRASAL_VERB: "phrasal verb",
    IDIOM: "idiom",
    PRONOUN: "pronoun",
    CONJUNCTION: "conjunction",
    DETERMINER: "determiner",
    ARTICLE: "article",
    NUMBER: "number",
    EXCLAMATION: "exclamation",
    INTERJECTION: "interjection",
    CONTRACTION: "contraction",
    ABBREVIATION: "abbreviation",
    PHRASE: "phrase",
    SLANG: "slang",
  },
  vi: {
    NOUN: "danh từ",
    VERB: "động từ",
    ADJECTIVE: "tính từ",
    ADVERB: "trạng từ",
    PREPOSITION: "giới từ",
    PHRASAL_VERB: "cụm động từ",
    IDIOM: "thành ngữ",
    PRONOUN: "đại từ",
    CONJUNCTION: "liên từ",
    DETERMINER: "từ hạn định",
    ARTICLE: "mạo từ",
    NUMBER: "số từ",
    EXCLAMATION: "thán từ",
    INTERJECTION: "thán từ",
    CONTRACTION: "dạng rút gọn",
    ABBREVIATION: "từ viết tắt",
    PHRASE: "cụm từ",
    SLANG: "tiếng lóng",
  },
  zh: {
    NOUN: "名词",
    VERB: "动词",
    ADJECTIVE: "形容词",
    ADVERB: "副词",
    PREPOSITION: "介词",
    PHRASAL_VERB: "短语动词",
    IDIOM: "习语",
    PRONOUN: "代词",
    CONJUNCTION: "连词",
    DETERMINER: "限定词",
    ARTICLE: "冠词",
    NUMBER: "数词",
    EXCLAMATION: "感叹词",
    INTERJECTION: "感叹词",
    CONTRACTION: "缩略形式",
    ABBREVIATION: "缩写",
    PHRASE: "短语",
    SLANG: "俚语",
  },
});

/** Dictionaries know more of them than the word book. */
const KNOWN = [
  ...Object.values(WordClass),
  "CONJUNCTION",
  "DETERMINER",
  "ARTICLE",
  "NUMBER",
  "EXCLAMATION",
  "INTERJECTION",
  "CONTRACTION",
  "ABBREVIATION",
  "PHRASE",
  "SLANG",
] as const;

const { map } = config.builtInWordClass;
const abbreviated = new Map(Object.values(WordClass).map((name) => [map[name].abbr.toUpperCase(), name]));

/** A word class in the display language, from "noun", "Phrasal verb", "n" or `WordClass`. An unknown one stays as it is. */
export function getWordClassName(wordClass: string): string {
  const text = wordClass.trim().toUpperCase();
  const key = text.replaceAll(" ", "_");
  const known = abbreviated.get(text) ?? KNOWN.find((name) => name === key);
  return known ? wordClassNames[known] : wordClass;
}

/** What a word class is stored as that was written in the display language: "noun" for "danh từ". Any other stays as it is. */
export function readWordClassName(text: string): string {
  const known = KNOWN.find((name) => wordClassNames[name] === text.toLowerCase());
  return known ? known.toLowerCase().replaceAll("_", " ") : text;
}
