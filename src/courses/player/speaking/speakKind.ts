import { config } from "@/core/config/config";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { defineQuestionKind } from "../kinds/QuestionKind";
import { CourseSpeakDelegate } from "./CourseSpeakDelegate";
import { createSpeakQuestion } from "./createSpeakQuestion";
import { SpeakQuestionView } from "./SpeakQuestionView";

/** A sentence to say aloud. */
export const speakKind = defineQuestionKind({
  points: config.speak.course,
  skill: TypeSkillGame.SPEAKING,
  isSpoken: true,
  needsNetwork: true,
  createModel: createSpeakQuestion,
  getTexts: ({ vocabularyTerm }) => [vocabularyTerm],
  createDelegate: (question, player) => new CourseSpeakDelegate(question, player),
  view: SpeakQuestionView,
});
