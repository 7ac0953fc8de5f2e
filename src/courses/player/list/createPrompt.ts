import { TypeCourseGame } from "@/core/enums/TypeCourseGame";
import { link } from "@/core/media/link";
import type { CourseQuestion } from "../../records/CourseQuestion";
import { getType } from "../kinds/getType";
import { findContext } from "./findContext";
import { getTranslation } from "./getTranslation";
import { getWord } from "./getWord";
import type { LessonMaterial } from "./LessonMaterial";
import type { QuestionPrompt } from "./QuestionPrompt";

const WITH_PICTURE = [
  TypeCourseGame.IMAGE,
  TypeCourseGame.TEXT_IMAGE,
  TypeCourseGame.TRANSLATE_IMAGE,
  TypeCourseGame.PRONOUN_IMAGE,
  TypeCourseGame.AUDIO_IMAGE,
  TypeCourseGame.AUDIO_IMAGE_TEXT,
];
const HEARD = [TypeCourseGame.AUDIO, TypeCourseGame.AUDIO_IMAGE, TypeCourseGame.AUDIO_VIDEO];

const asText = (value: unknown): string => (typeof value === "string" ? value : "");

/** These ask for a whole sentence. */
const SENTENCES = ["rearrange", "speaking"];

export function createPrompt(question: CourseQuestion, material: LessonMaterial): QuestionPrompt {
  const { nativeLanguage, contexts } = material;
  const type = getType(question.questionType);
  const sentence = SENTENCES.includes(question.game) ? question.context : "";
  const image = asText(question.image) || findContext(contexts, question.contextId)?.image;
  return {
    instruction: getTranslation(question.instructionLang, nativeLanguage) || asText(question.instruction),
    text: asText(question.question),
    translation: getTranslation(question.questionLang, nativeLanguage),
    image: image && WITH_PICTURE.includes(type) ? link(image) : undefined,
    isHeard: HEARD.includes(type),
    spoken: { vocabularyTerm: sentence || getWord(question, material), audio_f: asText(question.audio) },
    pronuns: Array.isArray(question.pronuns) ? question.pronuns : [],
  };
}
