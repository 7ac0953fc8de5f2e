/*
 * Ties the parts of the rearranging question together: the model makes the ordered words, the
 * delegate is built from them, and the view draws that delegate.
 */
import { config } from "@/core/config/config";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { defineQuestionKind } from "../kinds/QuestionKind";
import { CourseRearrangeDelegate } from "./CourseRearrangeDelegate";
import { createCourseRearrangeModel } from "./createCourseRearrangeModel";
import { RearrangeQuestionView } from "./RearrangeQuestionView";

export const rearrangeKind = defineQuestionKind({
  points: config.rearrange.course,
  skill: TypeSkillGame.INPUT,
  createModel: createCourseRearrangeModel,
  createDelegate: (order, player) => new CourseRearrangeDelegate(order, player),
  view: RearrangeQuestionView,
});
