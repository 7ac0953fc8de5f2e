/*
 * Ties together the page on which the grades of a play are compared and changed. The factory
 * builds the observable model first and then the delegate around that same model, and both reach
 * the view. Save in the top bar calls the delegate's saveResult, while the back button and the
 * back action both go through leave, which stores changed grades before the screen closes.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { gradeStrings } from "../gradeStrings";
import { EditReviewGradeScreen } from "./EditReviewGradeScreen";
import { EditReviewGradeScreenFactory } from "./EditReviewGradeScreenFactory";

export const EditReviewGradeScreenContainer = defineScreen({
  name: ScreenName.EDIT_REVIEW_GRADE_SCREEN,
  factory: EditReviewGradeScreenFactory,
  theme: Theme.DARK,
  kind: "page",
  topBarID: "EDIT_REVIEW_FEEDBACK_TOP_BAR",
  model: ({ screenFactory }) => screenFactory.createModel(),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  topBar: ({ screenDelegate: { leave, saveResult } }) =>
      new ObservableTitleTopBar({
        title: gradeStrings.editAll,
        left: createBackButton(leave),
        right: new ObservableTopBarButton({ testID: "SAVE_BTN", text: strings.Save, onPress: saveResult }),
      }),
  // Takes the same way out as the back button of the top bar, so there is one rule for unsaved
  // grades.
  onBack: ({ screenDelegate }) => {
    screenDelegate.leave();
    return true;
  },
  view: ({ observableScreen, screenDelegate }) => (
    <EditReviewGradeScreen screen={observableScreen} delegate={screenDelegate} />
  ),
});
