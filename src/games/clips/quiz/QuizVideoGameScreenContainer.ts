/*
 * Registers the quiz under its screen name by joining model and delegate with QuizView, which
 * draws the whole of its play area.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineClipGame } from "../frame/defineClipGame";
import { ObservableQuizVideoGameScreen } from "./ObservableQuizVideoGameScreen";
import { QuizVideoGameScreenDelegate } from "./QuizVideoGameScreenDelegate";
import { QuizView } from "./QuizView";

export const QuizVideoGameScreenContainer = defineClipGame({
  name: ScreenName.QUIZ_VIDEO_GAME,
  Model: ObservableQuizVideoGameScreen,
  Delegate: QuizVideoGameScreenDelegate,
  View: QuizView,
});
