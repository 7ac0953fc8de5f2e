import { getLanguage } from "@/core/strings/currentLanguage";
import { questionKinds } from "../kinds/questionKinds";
import { getTranslation } from "./getTranslation";
import type { ObservableCourseGameQuestions } from "./ObservableCourseGameQuestions";

/** The questions and instructions that the course itself has no translation of. */
export const getTextsToTranslate = (questions: readonly ObservableCourseGameQuestions[]): string[] =>
  questions.flatMap(({ question, prompt, mode, model }) => [
    // The gap of a sentence would be lost on the way.
    ...(prompt.translation || prompt.text.includes("__") ? [] : [prompt.text]),
    ...(getTranslation(question.instructionLang, getLanguage()) ? [] : [prompt.instruction]),
    ...(prompt.showsMeaning ? [prompt.word] : []),
    ...(questionKinds[mode]?.getTexts?.(model) ?? []),
  ]);
