import { scenes } from "@/core/theme/Images";
import { LESSON_WORDS } from "@/state/onboarding/lessonWords";
import type { LessonPlayData } from "../records/LessonPlayData";
import type { CourseChoice } from "./multi/CourseChoice";
import { playerStrings } from "./playerStrings";

/** The first lesson, before there is a learner. The app brings all of it along. */
export const createDemoLesson = (): LessonPlayData => ({
  questions: LESSON_WORDS.map(({ word, sentence, choices }) => ({
    id: word,
    game: "multichoice",
    answerType: "image",
    instruction: playerStrings.tapPicture,
    wordP: word,
    context: sentence,
    answers: choices.map((text): CourseChoice => ({ text, drawing: scenes[text], isCorrect: text === word })),
  })),
});
