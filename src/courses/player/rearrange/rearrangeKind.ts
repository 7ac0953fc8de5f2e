import { config } from "@/core/config/config";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { defineQuestionKind } from "../kinds/QuestionKind";
import { CourseRearrangeDelegate } from "./CourseRearrangeDelegate";
import { createRearrangeModel } from "./createRearrangeModel";
import { RearrangeQuestionView } from "./RearrangeQuestionView";

export const rearrangeKind = defineQuestionKind({
  points: config.rearrange.course,
  skill: TypeSkillGame.INPUT,
  createModel: createRearrangeModel,
  createDelegate: (order, player) => new CourseRearrangeDelegate(order, player),
  view: RearrangeQuestionView,
});
