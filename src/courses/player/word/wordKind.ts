import { config } from "@/core/config/config";
import { defineQuestionKind } from "../kinds/QuestionKind";
import { CourseWordDelegate } from "./CourseWordDelegate";
import { createWordModel } from "./createWordModel";
import { WordQuestionView } from "./WordQuestionView";

export const wordKind = defineQuestionKind({
  points: config.wordConstructor.course,
  createModel: createWordModel,
  createDelegate: (model, player) => new CourseWordDelegate(model, player),
  view: WordQuestionView,
});
