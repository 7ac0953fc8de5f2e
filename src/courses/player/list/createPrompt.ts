import { link } from "@/core/media/link";
import { compareText } from "@/core/text/compareText";
import type { CourseQuestion } from "../../records/CourseQuestion";
import { createClip } from "../clips/createClip";
import { getType } from "../kinds/getType";
import type { CourseChoice } from "../multi/CourseChoice";
import { toPlainText } from "../rich/toPlainText";
import { TypeCourseGame } from "../TypeCourseGame";
import { cutContext } from "./cutContext";
import { findContext } from "./findContext";
import { getRecording } from "./getRecording";
import { getTranslation } from "./getTranslation";
import { getWord } from "./getWord";
import type { LessonMaterial } from "./LessonMaterial";
import type { QuestionPrompt } from "./QuestionPrompt";

type Shown = "text" | "image" | "sound" | "video" | "pronun" | "meaning";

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
  const show = (part: Shown, value: unknown) => (shown.includes(part) ? asText(value) : "");
  const known = findContext(contexts, question.contextId);
  const word = getWord(question, material);
  const sentence = toPlainText(question.context || known?.context || "");
  const asksSentence = SENTENCES.includes(question.game);
  const text = show("text", question.question);
  const hasContext = !text && !asksSentence && Boolean(show("text", sentence));
  const recording = getRecording(question.audio);
  const spoken = {
    vocabularyTerm: (asksSentence && sentence) || word,
    audio_f: recording || (asksSentence ? "" : getRecording(known?.audio)),
  };
  // Where there is no text, a recording is what the question goes by.
  const isHeard = shown.includes("sound") || (!text && Boolean(question.audio));
  return {
    instruction: getTranslation(question.instructionLang, nativeLanguage) || asText(question.instruction),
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
  if (game !== "multichoice") return true;
  if (answerType && answerType !== "text") return false;
  if (!Array.isArray(answers)) return true;
  return (answers as CourseChoice[]).some(
    ({ text, isCorrect }) => isCorrect && compareText(toPlainText(text ?? ""), word),
  );
}
