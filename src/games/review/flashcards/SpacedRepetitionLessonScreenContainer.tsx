/*
 * Joins the parts of the card lesson under its screen name. The factory comes first, the model
 * takes its cards from it, and the delegate is made for that model; the view only passes both on
 * to SpacedRepetitionLessonScreen. Mounting prepares the first card, unmounting closes the lesson,
 * and the back button goes through leaveByAd.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableSpacedRepetitionLessonScreen } from "../card/ObservableSpacedRepetitionLessonScreen";
import type { ReviewLessonParams } from "../lesson/ReviewLessonParams";
import { SpacedRepetitionLessonScreen } from "./SpacedRepetitionLessonScreen";
import { SpacedRepetitionLessonScreenFactory } from "./SpacedRepetitionLessonScreenFactory";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.SPACED_REPETITION_LESSON_SCREEN]: ReviewLessonParams;
  }
}

export const SpacedRepetitionLessonScreenContainer = defineScreen({
  name: ScreenName.SPACED_REPETITION_LESSON_SCREEN,
  kind: "night",
  factory: SpacedRepetitionLessonScreenFactory,
  model: ({ passedProps, screenFactory }) =>
    new ObservableSpacedRepetitionLessonScreen(passedProps, screenFactory.cards),
  // Gets the same model that the view draws, so that what the delegate changes is what the learner
  // sees.
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  onMount: ({ screenDelegate }) => screenDelegate.prepareCard(),
  onUnmount: ({ screenDelegate }) => screenDelegate.close(),
  onBack: ({ screenDelegate }) => screenDelegate.leaveByAd(),
  view: ({ props, observableScreen, screenDelegate, navigatorDelegate }) => (
    <SpacedRepetitionLessonScreen
      screen={observableScreen}
      delegate={screenDelegate}
      openToolTip={() => {
        // In place of the last dialog's record. The back button closes the explanation too.
        props.observableLightBox.dialog = { closeOnTouchOutside: true };
        navigatorDelegate.showLightBox(ScreenName.LIGHT_BOX_REVIEW_GRADE_TOOLTIP, {});
      }}
    />
  ),
});
