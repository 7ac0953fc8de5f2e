/*
 * Declares the fields a term's text may hold, from grammar and scripts to the hidden data of
 * videos and clips, and puts them into a map by key. The parser takes them off the end of the text
 * one by one and stops at the first bracket that is no field. The language codes describe a field
 * but play no part in that parsing.
 */
import { strings } from "@/core/strings/strings";
import { oneOf } from "@/core/validator/rules";
import {
  createEndTime,
  createHiddenField as createHidden,
  createStartTime,
  createTermField as createTerm,
} from "./createExtraFieldDetail";
import { ExtraFieldDetail } from "./ExtraFieldDetail";
import { extraFieldTexts } from "./extraFieldTexts";

/**
 * The languages whose terms may have a gender, or a female and a male form. Each of them is in the
 * list below too, so their terms also have singular and plural.
 */
const GENDERED = ["de", "fr", "it", "es"];
const NUMBERED = ["en", "de", "nl", "da", "sv", "nb", "it", "pt", "es", "fr", "hu", "el", "hi", "tr"];
/**
 * Serves both as the rule for valid values and as the source of the shortcodes, so a value added
 * here is accepted and offered together.
 */
const GENDERS = ["feminine", "masculine", "neutral"];

/**
 * Spread last into the fields that use it, so its two settings win over the same ones written
 * before it.
 */
const spokenWord = { value: "term", isSpeakable: true };
/**
 * States hideEdit outright for the recordings, which are otherwise made as hidden fields.
 */
const recording = { ...spokenWord, hideEdit: false };

/**
 * A key that is renamed or removed affects more than its own field. If "foo" is no key, "dog
 * [plural: dogs] [foo: x]" stops the parser at the last bracket, and the plural stays in the plain
 * text as well.
 */
const details = {
  gender: new ExtraFieldDetail(
    undefined,
    {
      // The field is written bare, as "[feminine]", but is also found by its key, as "[gender:
      // feminine]". Any other word in a bare bracket fails the rule and stays part of the term.
      // The shortcodes give no caret position, so the caret stays where it is.
      name: () => strings.Gender,
      description: () => strings.Gender_desc,
      kind: "term",
      targetLanguageCodes: GENDERED,
      params: [{ description: "value", rule: oneOf(GENDERS), isSpeakable: false }],
    },
    GENDERS.map((gender) => ({ value: `[${gender}]` })),
  ),
  female: createTerm("female", {
    name: () => strings.Female,
    description: () => strings.Female_desc,
    targetLanguageCodes: GENDERED,
    ...spokenWord,
  }),
  male: createTerm("male", {
    name: () => strings.Male,
    description: () => strings.Male_desc,
    targetLanguageCodes: GENDERED,
    ...spokenWord,
  }),
  singular: createTerm("singular", {
    name: () => strings.Singular,
    description: () => strings.Singular_desc,
    targetLanguageCodes: NUMBERED,
    ...spokenWord,
  }),
  plural: createTerm("plural", {
    name: () => strings.Plural,
    description: () => strings.Plural_desc,
    targetLanguageCodes: NUMBERED,
    ...spokenWord,
  }),
  present: createTerm("present", {
    name: () => extraFieldTexts.present,
    description: () => extraFieldTexts.presentDesc,
    targetLanguageCodes: ["en"],
    ...spokenWord,
  }),
  past: createTerm("past", {
    name: () => extraFieldTexts.past,
    description: () => extraFieldTexts.pastDesc,
    targetLanguageCodes: ["en"],
    ...spokenWord,
  }),
  pp: createTerm("pp", {
    // The key is the short form that stands in the text, as in "[pp: gone]"; the full name is only
    // for display.
    name: () => extraFieldTexts.pastParticiple,
    description: () => extraFieldTexts.pastParticipleDesc,
    targetLanguageCodes: ["en"],
    ...spokenWord,
  }),
  ipa: createTerm("ipa", { name: () => extraFieldTexts.ipa, description: () => extraFieldTexts.ipaDesc }),
  pronunciation: createTerm("pronunciation", {
    name: () => strings.Pronunciation,
    description: () => strings.Pronunciation_desc,
  }),
  simplified: createTerm("simplified", {
    // The forms in another script are marked as terms, whereas the transcriptions, such as pinyin
    // and romaji, leave the kind of value to the helper's default.
    name: () => extraFieldTexts.simplified,
    description: () => extraFieldTexts.simplifiedDesc,
    targetLanguageCodes: ["zh"],
    value: "term",
  }),
  traditional: createTerm("traditional", {
    name: () => extraFieldTexts.traditional,
    description: () => extraFieldTexts.traditionalDesc,
    targetLanguageCodes: ["zh"],
    value: "term",
  }),
  pinyin: createTerm("pinyin", {
    name: () => extraFieldTexts.pinyin,
    description: () => extraFieldTexts.pinyinDesc,
    targetLanguageCodes: ["zh"],
  }),
  zhuyin: createTerm("zhuyin", {
    name: () => extraFieldTexts.zhuyin,
    description: () => extraFieldTexts.zhuyinDesc,
    targetLanguageCodes: ["zh"],
  }),
  kanji: createTerm("kanji", {
    name: () => extraFieldTexts.kanji,
    description: () => extraFieldTexts.kanjiDesc,
    targetLanguageCodes: ["ja"],
    value: "term",
  }),
  hiragana: createTerm("hiragana", {
    name: () => extraFieldTexts.hiragana,
    description: () => extraFieldTexts.hiraganaDesc,
    targetLanguageCodes: ["ja"],
    value: "term",
  }),
  katakana: createTerm("katakana", {
    name: () => extraFieldTexts.katakana,
    description: () => extraFieldTexts.katakanaDesc,
    targetLanguageCodes: ["ja"],
    value: "term",
  }),
  reading: createTerm("reading", {
    name: () => extraFieldTexts.reading,
    description: () => extraFieldTexts.readingDesc,
    targetLanguageCodes: ["ja"],
    value: "term",
  }),
  romaji: createTerm("romaji", {
    name: () => extraFieldTexts.romaji,
    description: () => extraFieldTexts.romajiDesc,
    targetLanguageCodes: ["ja"],
  }),
  romanization: createTerm("romanization", {
    name: () => extraFieldTexts.romanization,
    description: () => extraFieldTexts.romanizationDesc,
    targetLanguageCodes: ["ko"],
  }),
  note: createTerm("note", {
    // A note may hold brackets of its own as long as they pair up: the parser counts their depth,
    // so "[note: say [sth]]" is one field.
    name: () => strings.Note,
    description: () => extraFieldTexts.termNoteDesc,
    keyName: "Note",
  }),
  image: createTerm("image", {
    // An address may contain colons: the name ends at the first one, and only that first "image:"
    // is cut off.
    name: () => strings.Image,
    description: () => extraFieldTexts.termImageDesc,
    keyName: "Image",
    value: "url",
  }),
  audio_f: createHidden("audio_f", {
    // The recordings are created as hidden fields, yet have a name and description in the display
    // language.
    name: () => strings.Female_Audio,
    description: () => strings.Female_Audio_desc,
    ...recording,
  }),
  audio_m: createHidden("audio_m", {
    name: () => strings.Male_Audio,
    description: () => strings.Male_Audio_desc,
    ...recording,
  }),
  orderDefinition: createHidden("orderDefinition", {
    name: "OrderDefinition",
    description: "Custom order definition of the term",
    targetLanguageCodes: [],
    value: "text",
  }),
  videoId: createHidden("videoId"),
  title: createHidden("title"),
  author: createHidden("author"),
  views: createHidden("views"),
  ago: createHidden("ago"),
  duration: createHidden("duration"),
  difficulty: createHidden("difficulty"),
  difficultyDescription: createHidden("difficultyDescription"),
  primaryCategory: createHidden("primaryCategory"),
  description: createHidden("description"),
  topics: createHidden("topics", { name: "topics video", keyName: "topics" }),
  startTime: createStartTime(),
  endTime: createEndTime(),
  startSubIndex: createHidden("startSubIndex", { name: "Start sub index", keyName: "startSubIndex" }),
  endSubIndex: createHidden("endSubIndex", { name: "End sub index", keyName: "endSubIndex" }),
  firstLine: createHidden("firstLine", { name: "first line index", keyName: "firstLine" }),
  isCutClip: createHidden("isCutClip"),
  courseId: createHidden("courseId"),
  setIds: createHidden("setIds"),
  orderClips: createHidden("orderClips", {
    description: "orderClips",
    keyName: "orderClips",
    value: "term",
  }),
  repeatNumber: createHidden("repeatNumber", {
    description: "repeatNumber",
    keyName: "repeatNumber",
    value: "term",
  }),
  autoReplay: createHidden("autoReplay", {
    description: "autoReplay",
    keyName: "autoReplay",
    value: "term",
  }),
};

/**
 * Derived from the object above, so a new field extends the type by itself. Object.entries gives
 * its keys as plain strings, which is why the map below needs a cast.
 */
export type VocabularyExtraFieldKey = keyof typeof details;

/** The fields that the text of a term may hold, in the order in which they are written. */
export const VocabularyExtraFieldDetails: ReadonlyMap<VocabularyExtraFieldKey, ExtraFieldDetail> = new Map(
  Object.entries(details) as [VocabularyExtraFieldKey, ExtraFieldDetail][],
);
