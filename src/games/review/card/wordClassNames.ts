import type { WordClass } from "@/core/enums/WordClass";
import { defineStrings } from "@/core/strings/defineStrings";

/** In full: a card has the room. */
export const wordClassNames = defineStrings<`${WordClass}`>({
  en: {
    NOUN: "noun",
    VERB: "verb",
    ADJECTIVE: "adjective",
    ADVERB: "adverb",
    PREPOSITION: "preposition",
    PHRASAL_VERB: "phrasal verb",
    IDIOM: "idiom",
    PRONOUN: "pronoun",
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
  },
});
