/*
 * Defines the screen on which the grades of a play are corrected. The factory makes the model
 * first and then the delegate around that same model, so the view sees what the delegate changes.
 * The top bar offers a way back and a button to save.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { createNightStyles } from "../../framework/play/createNightStyles";
import { feedbackStrings } from "../feedbackStrings";
import { EditReviewFeedbackScreen } from "./EditReviewFeedbackScreen";
import { EditReviewFeedbackScreenFactory } from "./EditReviewFeedbackScreenFactory";

export const EditReviewFeedbackScreenContainer = defineScreen({
  name: ScreenName.EDIT_REVIEW_FEEDBACK_SCREEN,
  factory: EditReviewFeedbackScreenFactory,
  theme: Theme.DARK,
  styles: createNightStyles(ScreenName.EDIT_REVIEW_FEEDBACK_SCREEN, "EDIT_REVIEW_FEEDBACK_TOP_BAR"),
  model: ({ screenFactory }) => screenFactory.createModel(),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  // `leave` and `saveResult` can be taken off the delegate because they are arrow functions and
  // keep their `this`.
  topBar: ({ screenDelegate: { leave, saveResult } }) =>
    new ObservableTitleTopBar(
      feedbackStrings.editAll,
      createBackButton(leave),
      new ObservableTopBarButton("SAVE_BTN", strings.Save, null, saveResult),
    ),
  // Goes through `leave`, as the back button in the bar does, so changed grades are saved before
  // the screen closes.
  onBack: ({ screenDelegate }) => {
    screenDelegate.leave();
    return true;
  },
  view: ({ observableScreen, screenDelegate }) => (
    <EditReviewFeedbackScreen screen={observableScreen} delegate={screenDelegate} />
  ),
});
