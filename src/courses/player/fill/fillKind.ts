import { config } from "@/core/config/config";
import { defineQuestionKind } from "../kinds/QuestionKind";
import { getWord } from "../list/getWord";
import { CourseFillDelegate } from "./CourseFillDelegate";
import { FillQuestionView } from "./FillQuestionView";

export const fillKind = defineQuestionKind({
  points: config.fillInTheBlank.course,
  createModel: (question, material) => getWord(question, material) || undefined,
  createDelegate: (word, player) => new CourseFillDelegate(word, player),
  view: FillQuestionView,
});
