/*
 * Ties the rating screen's name to its model, delegate and view. The model learns the moment that
 * led to the question, and the delegate gets the model together with the store, dialogs and
 * navigation it acts on. The caller's onBack may be absent and is handed on as it is.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ReportBugDelegate } from "../contact/ReportBugDelegate";
import { ObservableRatingScreen } from "./ObservableRatingScreen";
import { RatingScreen } from "./RatingScreen";
import { RatingScreenDelegate } from "./RatingScreenDelegate";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /** `onBack` goes on with what the question interrupted. */
    [ScreenName.RATING_SCREEN]: { onBack?(): void; momentFrom?: string };
  }
}

export const RatingScreenContainer = defineScreen({
  name: ScreenName.RATING_SCREEN,
  model: ({ passedProps }) => new ObservableRatingScreen(passedProps.momentFrom),
  delegate: ({ passedProps, observableScreen, navigatorDelegate, dialogDelegate, rootStore }) =>
    new RatingScreenDelegate(
      observableScreen,
      rootStore.globalVarStore,
      new ReportBugDelegate(rootStore.userStore),
      dialogDelegate,
      navigatorDelegate,
      passedProps.onBack,
    ),
  // leave may put a question before it closes, so going back is left to it and true is returned in
  // either case.
  onBack: ({ screenDelegate }) => {
    screenDelegate.leave();
    return true;
  },
  view: RatingScreen,
});
