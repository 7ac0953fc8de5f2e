/*
 * Registers the screen that lists the grades after a play and wires its parts together. The
 * factory makes the model first, then the delegate from that model, and the top bar and the view
 * work on these two. The back button and the system's back both go through the delegate's `leave`,
 * so changed grades are saved on either way out.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { createNightStyles } from "../../framework/play/createNightStyles";
import { feedbackStrings } from "../feedbackStrings";
import { ReviewFeedbackScreen } from "./ReviewFeedbackScreen";
import { ReviewFeedbackScreenFactory } from "./ReviewFeedbackScreenFactory";

const compareIcon = { light: "bar-chart-2", dark: "bar-chart-2" } as const;

export const ReviewFeedbackScreenContainer = defineScreen({
  name: ScreenName.REVIEW_FEEDBACK_SCREEN,
  factory: ReviewFeedbackScreenFactory,
  theme: Theme.DARK,
  styles: createNightStyles(ScreenName.REVIEW_FEEDBACK_SCREEN, "REVIEW_FEEDBACK_TOP_BAR"),
  model: ({ screenFactory }) => screenFactory.createModel(),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  topBar: ({ passedProps, screenDelegate }) => {
    const compare = new ObservableTopBarButton(
      "COMPARE_GRADES_BTN",
      null,
      null,
      screenDelegate.compareGrades,
      compareIcon,
    );
    compare.label = feedbackStrings.editAll;
    const { isReview, originalFeedbackList } = passedProps;
    // Comparing hands over the grades of the main sheet alone, so the button is hidden when there
    // are several sheets. It is hidden too when there is nothing to compare or the grades are
    // fixed.
    compare.inVisible = isReview || originalFeedbackList.size === 0 || screenDelegate.sheets.length > 1;
    const title = passedProps.title ?? feedbackStrings.title;
    return new ObservableTitleTopBar(title, createBackButton(screenDelegate.leave), compare);
  },
  onMount: ({ screenDelegate }) => {
    screenDelegate.logExcellentTerms();
    void screenDelegate.refreshTerms();
  },
  // `leave` closes the screen itself once saving is done. Returning true follows React Native's
  // convention for a back press that has been dealt with.
  onBack: ({ screenDelegate }) => {
    screenDelegate.leave();
    return true;
  },
  // The view learns just whether the opener passed these callbacks; running them stays with the
  // delegate, which saves first.
  view: ({ observableScreen, screenDelegate, passedProps }) => (
    <ReviewFeedbackScreen
      screen={observableScreen}
      delegate={screenDelegate}
      canPlayNext={passedProps.playNext !== undefined}
      canQuit={passedProps.quit !== undefined}
    />
  ),
});
