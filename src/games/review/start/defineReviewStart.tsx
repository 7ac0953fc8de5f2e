import type { ScreenName } from "@/core/enums/ScreenName";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import { getGameIcon } from "@/exercises/gameTable";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { PlainScreenName } from "@/ui-framework/containers/ScreenParams";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { FetchVocabularyDelegate } from "../../framework/fetching/FetchVocabularyDelegate";
import type { SkillGameParams } from "../../framework/play/SkillGameParams";
import { GameStartPage } from "../../framework/views/GameStartPage";
import { ObservableReviewStartScreen } from "./ObservableReviewStartScreen";
import type { ReviewKind, ReviewStartName } from "./ReviewKind";
import { ReviewStartDelegate } from "./ReviewStartDelegate";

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
    delegate: ({ eventBus, passedProps, observableScreen, navigatorDelegate, dialogDelegate, rootStore }) => {
      const { setStore, userStore, categoryStore } = rootStore;
      const dialogs = dialogDelegate;
      return new ReviewStartDelegate(
        observableScreen,
        {
          navigatorDelegate,
          requestDialogs: new RequestDialogs(dialogs),
          fetchVocabularyDelegate: new FetchVocabularyDelegate(
            eventBus,
            setStore,
            userStore,
            categoryStore,
            dialogs,
          ),
          settingsDelegate: new kind.SettingsDelegate(eventBus, setStore),
          onPlayOtherGame: passedProps.onPlayOtherGame,
        },
        kind,
      );
    },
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
