/*
 * Defines the question kind that is answered by typing, with the bare word as its model.
 */
import { config } from "@/core/config/config";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { defineQuestionKind } from "../kinds/QuestionKind";
import { getWord } from "../list/getWord";
import { CourseFillDelegate } from "./CourseFillDelegate";
import { FillQuestionView } from "./FillQuestionView";

export const fillKind = defineQuestionKind({
  points: config.fillInTheBlank.course,
  skill: TypeSkillGame.WRITING,
  // An empty word becomes undefined, as only that leaves the question out.
  createModel: (question, material) => getWord(question, material) || undefined,
  createDelegate: (word, player) => new CourseFillDelegate(word, player),
  view: FillQuestionView,
});
