/*
 * Ties together the page that lists the grades of a play. The factory builds the model and then
 * the delegate around it, and the top bar, the mount step and the back action all work through
 * that delegate. The view gets both, and is told which ways on the opener has provided.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { gradeStrings } from "../gradeStrings";
import { ReviewGradeScreen } from "./ReviewGradeScreen";
import { ReviewGradeScreenFactory } from "./ReviewGradeScreenFactory";

export const ReviewGradeScreenContainer = defineScreen({
  name: ScreenName.REVIEW_GRADE_SCREEN,
  factory: ReviewGradeScreenFactory,
  theme: Theme.DARK,
  kind: "page",
  topBarID: "REVIEW_FEEDBACK_TOP_BAR",
  model: ({ screenFactory }) => screenFactory.createModel(),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  topBar: ({ passedProps, screenDelegate }) => {
    const compare = new ObservableTopBarButton({
      testID: "COMPARE_GRADES_BTN",
      icon: "bar-chart-2",
      label: gradeStrings.editAll,
      onPress: screenDelegate.compareGrades,
    });
    const { isReview, originalGradeList } = passedProps;
    // A play with three sheets hides the button even if each sheet has grades, because comparing
    // takes one list only.
    compare.inVisible = isReview || originalGradeList.size === 0 || screenDelegate.sheets.length > 1;
    const title = passedProps.title ?? gradeStrings.title;
    return new ObservableTitleTopBar({ title, left: createBackButton(screenDelegate.leave), right: compare });
  },
  onMount: ({ screenDelegate }) => {
    // Works from the next levels in the sheets, so it does not have to wait for the refresh that
    // starts after it.
    screenDelegate.logExcellentTerms();
    void screenDelegate.refreshTerms();
  },
  onBack: ({ screenDelegate }) => {
    screenDelegate.leave();
    return true;
  },
  // The view learns only whether the callbacks exist. The delegate's own playNext and quit run
  // them, after changed grades have been stored.
  view: ({ observableScreen, screenDelegate, passedProps }) => (
    <ReviewGradeScreen
      screen={observableScreen}
      delegate={screenDelegate}
      canPlayNext={passedProps.playNext !== undefined}
      canQuit={passedProps.quit !== undefined}
    />
  ),
});
