/*
 * Registers the sentence question with the player: how its model is made, which texts it has, and
 * which delegate and view serve it. The model flows from createModel into both getTexts and
 * createDelegate.
 */
import { config } from "@/core/config/config";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { defineQuestionKind } from "../kinds/QuestionKind";
import { CourseSpeakDelegate } from "./CourseSpeakDelegate";
import { createCourseSpeakQuestion } from "./createCourseSpeakQuestion";
import { SpeakQuestionView } from "./SpeakQuestionView";

/** A sentence to say aloud. */
export const speakKind = defineQuestionKind({
  points: config.speak.course,
  skill: TypeSkillGame.SPEAKING,
  isSpoken: true,
  needsNetwork: true,
  createModel: createCourseSpeakQuestion,
  getTexts: ({ vocabularyTerm }) => [vocabularyTerm],
  // Creating the delegate speaks the sentence at once, so it should happen only when the question
  // is really asked.
  createDelegate: (question, player) => new CourseSpeakDelegate(question, player),
  view: SpeakQuestionView,
});
