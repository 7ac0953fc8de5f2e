import type { ScreenName } from "@/core/enums/ScreenName";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import { getGameIcon } from "@/exercises/gameTable";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { PlainScreenName } from "@/ui-framework/containers/ScreenParams";
import type { SkillGameParams } from "../../framework/play/SkillGameParams";
import { GameStartPage } from "../../framework/views/GameStartPage";
import {
  ObservableReviewStartScreen,
  type ReviewKind,
  ReviewStartDelegate,
  type ReviewStartName,
} from "./ReviewStartDelegate";

interface ReviewStartParams extends SkillGameParams {
  /** Of the terms to review; absent: active and starred ones. */
  vocabularyStatus?: VocabularyStatus;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.SPACED_REPETITION_SCREEN]: ReviewStartParams;
    [ScreenName.FLASHCARD_LISTENING_SCREEN]: ReviewStartParams;
    [ScreenName.WRITING_SCREEN]: ReviewStartParams;
  }
}

/** Makes the screen on which a review is started. */
export const defineReviewStart = <Name extends ReviewStartName>(kind: ReviewKind<Name>) =>
  defineScreen({
    name: kind.screenName,
    kind: "night",
    model: ({ passedProps }) =>
      new ObservableReviewStartScreen(passedProps.selectedCategoryNames, passedProps.vocabularyStatus),
    delegate: (screen) => new ReviewStartDelegate(screen, kind),
    view: ({ observableScreen, screenDelegate, navigatorDelegate }) => {
      const open = (name: PlainScreenName) => () => navigatorDelegate.push(name);
      return (
        <GameStartPage
          observableScreen={observableScreen}
          screenDelegate={screenDelegate}
          {...kind.getTexts()}
          icon={getGameIcon(kind.screenName)}
          modeName={strings.classicTraining}
          isClassic
          ids={{ help: "FAQ_BTN" }}
          playNow={() => screenDelegate.startLesson()}
          onFAQ={open(kind.faqScreen)}
          onBtn2={open(kind.settingsScreen)}
          textBtn2={strings.Settings}
        />
      );
    },
  });
