/*
 * Shows the start page of the quiz, from which either kind of quiz or the settings are opened. The
 * model keeps the chosen categories, and the delegate draws the words from them when a play button
 * is pressed.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getGame } from "@/state/games/gameTable";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { SkillGameParams } from "../../framework/play/SkillGameParams";
import { GameStartPage } from "../../framework/views/GameStartPage";
import { ObservableQuizScreen, QuizScreenDelegate } from "./QuizScreenDelegate";

/**
 * Adds this screen's parameters to the shared type, so that its name stands for them wherever it
 * is used.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /**
     * Only the category names are needed from the wider game parameters.
     */
    [ScreenName.QUIZ_SCREEN]: Pick<SkillGameParams, "selectedCategoryNames">;
  }
}

export const QuizScreenContainer = defineScreen({
  name: ScreenName.QUIZ_SCREEN,
  kind: "night",
  model: ({ passedProps }) => new ObservableQuizScreen(passedProps.selectedCategoryNames),
  delegate: (screen) => new QuizScreenDelegate(screen),
  // The page is shared between games and has two play buttons: the first starts multiple choice,
  // the second writing.
  view: ({ observableScreen, screenDelegate }) => (
    <GameStartPage
      observableScreen={observableScreen}
      screenDelegate={screenDelegate}
      name={strings.Quiz}
      description={strings.TEST_WHAT_YOU_LEARNED}
      modeName={strings.SpeedTraining}
      ids={{ play: "MULTIPLE_CHOICE_BTN", play2: "WRITING_BTN" }}
      icon={getGame(ScreenName.QUIZ_SCREEN).icon}
      playNow={screenDelegate.startMultipleChoiceQuiz}
      txtPlayNow={strings.MultiGameName}
      playNow2={screenDelegate.startWritingQuiz}
      txtPlayNow2={strings.Writing}
      onBtn2={screenDelegate.showSettings}
      textBtn2={strings.Settings}
    />
  ),
});
