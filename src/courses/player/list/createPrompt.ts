/*
 * Turns one question and the lesson's material into what the learner sees and hears. The
 * question's type is looked up first and settles which parts are shown; a text, picture, clip or
 * spelling that is not among them comes out empty. The word and the sentence are taken from the
 * question itself or, failing that, from its context in the lesson. Where there is no question
 * text, the sentence may stand in, cut at the word and marked as hidden or not.
 */
import { link } from "@/core/media/link";
import { getLanguage } from "@/core/strings/currentLanguage";
import { compareText } from "@/core/text/compareText";
import { cutWords } from "@/core/text/cutWords";
import { splitByWord } from "@/core/text/splitByWord";
import type { CourseQuestion } from "../../records/CourseQuestion";
import { createClip } from "../clips/createClip";
import type { CourseChoice } from "../multi/createCourseMultiModel";
import { toPlainText } from "../rich/toPlainText";
import { findContext } from "./findContext";
import { getRecording } from "./getRecording";
import { getTranslation } from "./getTranslation";
import { getWord } from "./getWord";
import type { LessonMaterial } from "./LessonMaterial";
import type { MarkedContext, QuestionPrompt } from "./QuestionPrompt";

/**
 * Cuts a sentence at its practised word.
 * @param wordIndex finds it also where it stands in another form, or twice
 */
function cutContext(sentence: string, word: string, wordIndex?: number): Omit<MarkedContext, "isHidden"> {
  // The index wins over the search by text, which would stop at the first match in a sentence that
  // has the word twice.
  const [start, end] = findByIndex(sentence, word, wordIndex) ?? findByText(sentence, word);
  return { before: sentence.slice(0, start), word: sentence.slice(start, end), after: sentence.slice(end) };
}

function findByIndex(sentence: string, word: string, wordIndex = -1): [number, number] | undefined {
  // An index counts pieces between spaces, from 0. In "Here is cup of tea." the word "cup of tea"
  // at index 2 takes the three pieces "cup", "of" and "tea.", and the mark runs from 8 to 18,
  // before the full stop.
  const count = word.trim().split(/\s+/).length;
  // The check for a negative index is needed because slice would count it from the end. An index
  // past the last piece gives no pieces, and so undefined, which sends the caller on to the search
  // by text.
  const pieces = wordIndex < 0 ? [] : [...sentence.matchAll(/\S+/g)].slice(wordIndex, wordIndex + count);
  // Punctuation stays outside the mark.
  const words = pieces.flatMap((piece) =>
    cutWords(piece[0]).map((cut) => ({ start: piece.index + cut.index, length: cut.word.length })),
  );
  const [first, last] = [words[0], words.at(-1)];
  return first && last && [first.start, last.start + last.length];
}

function findByText(sentence: string, word: string): [number, number] {
  // The offsets hold as long as the pieces join up to the whole sentence.
  let start = 0;
  for (const { text, isWord } of splitByWord(sentence, word)) {
    if (isWord) return [start, start + text.length];
    start += text.length;
  }
  // Without a match, start has moved past all pieces: the whole sentence becomes the part before,
  // with an empty word and nothing after it.
  return [start, start];
}

enum TypeCourseGame {
  QUESTION = 0,
  DEFINITION = 1,
  VIDEO = 2,
  SPEAK = 3,
  REARRANGE = 5,
  PRONUNCIATION = 6,
  IMAGE = 7,
  PRONUNCIATION_IMAGE = 8,
  CHAT_BOX = 9,
  TEXT = 10,
  AUDIO = 11,
  AUDIO_TEXT = 12,
  AUDIO_IMAGE = 13,
  TRANSLATE_IMAGE = 14,
  PRONUNCIATION_COMPARE = 15,
  VIDEO_QUEST = 16,
  TEXT_IMAGE = 17,
  AUDIO_IMAGE_TEXT = 18,
  AUDIO_VIDEO = 19,
}

const types: Readonly<Record<string, TypeCourseGame | undefined>> = {
  audio: TypeCourseGame.AUDIO,
  video: TypeCourseGame.VIDEO,
  videofull: TypeCourseGame.VIDEO,
  audiovideo: TypeCourseGame.AUDIO_VIDEO,
  "video/quest": TypeCourseGame.VIDEO_QUEST,
  image: TypeCourseGame.IMAGE,
  pronunciation: TypeCourseGame.PRONUNCIATION,
  textimage: TypeCourseGame.TEXT_IMAGE,
  audiotext: TypeCourseGame.AUDIO_TEXT,
  imagetranslate: TypeCourseGame.TRANSLATE_IMAGE,
  "pronunciation-compare": TypeCourseGame.PRONUNCIATION_COMPARE,
  "text/image/audio": TypeCourseGame.AUDIO_IMAGE_TEXT,
};

/** How a question presents what it asks. */
const getType = (questionType = ""): TypeCourseGame => types[questionType] ?? TypeCourseGame.TEXT;

type Shown = "text" | "image" | "sound" | "video" | "pronun" | "meaning";

/**
 * Being a Record over the enum, this must gain an entry with each new type, or it no longer
 * compiles.
 */
const shownByType: Record<TypeCourseGame, readonly Shown[]> = {
  [TypeCourseGame.TEXT]: ["text"],
  [TypeCourseGame.QUESTION]: ["text"],
  [TypeCourseGame.DEFINITION]: ["text"],
  [TypeCourseGame.REARRANGE]: ["text"],
  [TypeCourseGame.CHAT_BOX]: ["text"],
  [TypeCourseGame.PRONUNCIATION_COMPARE]: ["text"],
  [TypeCourseGame.IMAGE]: ["text", "image"],
  [TypeCourseGame.TEXT_IMAGE]: ["text", "image"],
  [TypeCourseGame.TRANSLATE_IMAGE]: ["text", "image", "meaning"],
  [TypeCourseGame.AUDIO]: ["sound"],
  [TypeCourseGame.AUDIO_IMAGE]: ["sound", "image"],
  [TypeCourseGame.SPEAK]: ["text", "sound"],
  [TypeCourseGame.AUDIO_TEXT]: ["text", "sound"],
  [TypeCourseGame.AUDIO_IMAGE_TEXT]: ["text", "sound", "image"],
  [TypeCourseGame.PRONUNCIATION]: ["text", "pronun", "sound"],
  [TypeCourseGame.PRONUNCIATION_IMAGE]: ["text", "pronun", "sound", "image"],
  [TypeCourseGame.VIDEO]: ["text", "video"],
  [TypeCourseGame.VIDEO_QUEST]: ["text", "video"],
  [TypeCourseGame.AUDIO_VIDEO]: ["text", "video", "sound"],
};

const asText = (value: unknown): string => (typeof value === "string" ? value : "");

/** These ask for a whole sentence. */
const SENTENCES = ["rearrange", "speaking"];

export function createPrompt(question: CourseQuestion, material: LessonMaterial): QuestionPrompt {
  const { nativeLanguage, contexts } = material;
  const shown = shownByType[getType(question.questionType)];
  // Gives an empty text both for a part that the type doesn't show and for a value that is no
  // text.
  const show = (part: Shown, value: unknown) => (shown.includes(part) ? asText(value) : "");
  const known = findContext(contexts, question.contextId);
  const word = getWord(question, material);
  // The marks are stripped before the cut, so that its offsets count the characters of the plain
  // sentence.
  const sentence = toPlainText(question.context || known?.context || "");
  const asksSentence = SENTENCES.includes(question.game);
  const text = show("text", question.question);
  // The sentence stands in for a missing text, but not where the learner has to produce it: that
  // would give the answer away. A type without "text", such as "audio", gets no sentence either.
  const hasContext = !text && !asksSentence && Boolean(show("text", sentence));
  const recording = getRecording(question.audio);
  // For a whole sentence the recording of the context is left out, as it belongs to the word's
  // entry and not to the question. With no sentence at hand, the word is said instead.
  const spoken = {
    vocabularyTerm: (asksSentence && sentence) || word,
    audio_f: recording || (asksSentence ? "" : getRecording(known?.audio)),
  };
  // Where there is no text, a recording is what the question goes by.
  const isHeard = shown.includes("sound") || (!text && Boolean(question.audio));
  // A question without text whose audio is "tea.ogg" still counts as heard: that path is dropped,
  // but the word remains to be said. With neither word nor recording there is nothing to hear,
  // whatever the type.
  return {
    instruction: getTranslation(question.instructionLang, getLanguage()) || asText(question.instruction),
    text,
    translation: getTranslation(question.questionLang, nativeLanguage),
    word,
    context: hasContext
      ? { ...cutContext(sentence, word, question.wordIndex), isHidden: isWordTheAnswer(question, word) }
      : undefined,
    image: link(show("image", question.image || known?.image)) || undefined,
    clip: shown.includes("video") ? createClip(question) : undefined,
    pronun: show("pronun", question.pronun || known?.pronun),
    showsMeaning: Boolean(show("meaning", word)),
    isHeard: isHeard && Boolean(spoken.vocabularyTerm || spoken.audio_f),
    spoken,
    pronuns: Array.isArray(question.pronuns) ? question.pronuns : [],
  };
}

/** Choosing its picture, its sound or its meaning needs the word in view. */
function isWordTheAnswer({ game, answerType, answers }: CourseQuestion, word: string): boolean {
  // The other games hide the word in the sentence, whatever their answers are.
  if (game !== "multichoice") return true;
  if (answerType && answerType !== "text") return false;
  // Without answers of its own, a question has the word itself as its right choice, so the gap
  // stays.
  if (!Array.isArray(answers)) return true;
  // For the word "tea", a right choice "tea" hides it, while a right choice "a hot drink" leaves
  // it in view.
  return (answers as CourseChoice[]).some(
    ({ text, isCorrect }) => isCorrect && compareText(toPlainText(text ?? ""), word),
  );
}
