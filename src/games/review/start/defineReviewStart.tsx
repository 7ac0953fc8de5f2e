/*
 * Turns a ReviewKind into a complete start screen. The model is made from the opener's parameters,
 * the delegate works on that model, and the view wires both to the shared start page. The kind
 * supplies what differs between reviews, while name, description and icon come from the game
 * table.
 */
import type { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getGame } from "@/state/games/gameTable";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { PlainScreenName } from "@/ui-framework/containers/ScreenParams";
import { GameStartPage } from "../../framework/views/GameStartPage";
import {
  ObservableReviewStartScreen,
  type ReviewKind,
  ReviewStartDelegate,
  type ReviewStartName,
  type ReviewStartParams,
} from "./ReviewStartDelegate";

/**
 * Merges into the app-wide table of screen parameters, for types alone, so that whoever opens one
 * of these screens must pass fitting parameters.
 */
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
    // The opener's reviewPriority is not kept in the model; the delegate reads it from
    // passedProps.
    model: ({ passedProps }) =>
      new ObservableReviewStartScreen(passedProps.selectedCategoryNames, passedProps.vocabularyStatus),
    delegate: (screen) => new ReviewStartDelegate(screen, kind),
    view: ({ observableScreen, screenDelegate, navigatorDelegate }) => {
      // The texts come from functions called while drawing, not from values fixed when the screen
      // is defined.
      const { getName, getDescription, icon } = getGame(kind.screenName);
      // Returns a handler, so the push happens on the press and not while the page is drawn.
      const open = (name: PlainScreenName) => () => navigatorDelegate.push(name);
      return (
        <GameStartPage
          observableScreen={observableScreen}
          screenDelegate={screenDelegate}
          name={getName()}
          description={getDescription()}
          icon={icon}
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
