import { config } from "@/core/config/config";
import { defineQuestionKind } from "../kinds/QuestionKind";
import { CourseMatchDelegate } from "./CourseMatchDelegate";
import { createMatchModel } from "./createMatchModel";
import { MatchQuestionView } from "./MatchQuestionView";

export const matchKind = defineQuestionKind({
  points: config.match.course,
  createModel: createMatchModel,
  createDelegate: (pairs, player) => new CourseMatchDelegate(pairs, player),
  view: MatchQuestionView,
});
