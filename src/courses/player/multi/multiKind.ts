/*
 * Describes multiple-choice questions and polls to the player: their points and skill, the model
 * made from the lesson's material, the delegate that judges, and the view.
 */
import { config } from "@/core/config/config";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { defineQuestionKind } from "../kinds/QuestionKind";
import { CourseMultiDelegate } from "./CourseMultiDelegate";
import { createCourseMultiModel } from "./createCourseMultiModel";
import { MultiQuestionView } from "./MultiQuestionView";

export const multiKind = defineQuestionKind({
  points: config.multi.course,
  skill: TypeSkillGame.INPUT,
  createModel: createCourseMultiModel,
  // No duration is passed, so a wrong answer stays marked for the delegate's default of 500
  // milliseconds.
  createDelegate: (model, player) => new CourseMultiDelegate(model, player),
  view: MultiQuestionView,
});
