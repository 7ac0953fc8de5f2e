/*
 * Turns a course question into one that the speaking exercise can ask, or into undefined if there
 * is nothing to say.
 */
import type { ObservableSpeakQuestion } from "@/exercises/speaking/ObservableSpeakQuestion";
import type { CourseQuestion } from "../../records/CourseQuestion";
import { getWord } from "../list/getWord";
import type { LessonMaterial } from "../list/LessonMaterial";
import { toPlainText } from "../rich/toPlainText";

/** Asks for the question's sentence, or for its word where there is none. */
export function createCourseSpeakQuestion(
  question: CourseQuestion,
  material: LessonMaterial,
): ObservableSpeakQuestion | undefined {
  // Formatting is removed first, so a context without any words yields an empty string and falls
  // back to the word.
  const vocabularyTerm = toPlainText(question.context ?? "") || getWord(question, material);
  if (!vocabularyTerm) return undefined;
  const { id, audio: audio_f = "" } = question;
  // The meaning is left empty here; SpeakQuestionView fills it in when it draws the question.
  return { questionId: String(id), vocabularyTerm, transcript: "", meaning: "", audio_f, audio_m: "" };
}
