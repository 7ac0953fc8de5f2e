/*
 * Describes matching questions to the player: their points, how a question becomes pairs, what
 * runs the game, and the view that shows it.
 */
import { config } from "@/core/config/config";
import { defineQuestionKind } from "../kinds/QuestionKind";
import { CourseMatchDelegate } from "./CourseMatchDelegate";
import { createCourseMatchModel } from "./createCourseMatchModel";
import { MatchQuestionView } from "./MatchQuestionView";

export const matchKind = defineQuestionKind({
  points: config.match.course,
  createModel: createCourseMatchModel,
  createDelegate: (pairs, player) => new CourseMatchDelegate(pairs, player),
  view: MatchQuestionView,
});
