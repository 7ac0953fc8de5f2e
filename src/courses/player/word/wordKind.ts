/*
 * Joins the parts of the word puzzle into one question kind: the model from `createWordModel` goes
 * with the player into a `CourseWordDelegate`, which `WordQuestionView` then shows.
 */
import { config } from "@/core/config/config";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { defineQuestionKind } from "../kinds/QuestionKind";
import { CourseWordDelegate } from "./CourseWordDelegate";
import { createWordModel } from "./createWordModel";
import { WordQuestionView } from "./WordQuestionView";

export const wordKind = defineQuestionKind({
  points: config.wordConstructor.course,
  skill: TypeSkillGame.INPUT,
  createModel: createWordModel,
  createDelegate: (model, player) => new CourseWordDelegate(model, player),
  view: WordQuestionView,
});
