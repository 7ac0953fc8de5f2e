/*
 * Opens a menu with one item for each grade, marks the current one and reports the choice through
 * a callback. It stores nothing itself: the caller decides what a chosen grade changes.
 */
import { Feedback } from "@/core/enums/Feedback";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ThemedOptions } from "@/ui-framework/containers/ScreenProps";
import { delegateStrings } from "@/ui-framework/delegates/delegateStrings";
import { getGradeName } from "../../review/card/getGradeName";
import { ReviewFeedbackBarIds } from "../../review/card/ReviewFeedbackBarIds";

/** Lets the learner choose another grade. */
export class FeedbackSelectionMenuDelegate {
  constructor(
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly styles: ThemedOptions,
  ) {}

  /**
   * `onSelect` also runs when the learner picks the grade that is already set, so it must cope
   * with an unchanged value.
   */
  show(currentFeedback: Feedback, onSelect: (feedback: Feedback) => void): void {
    const items = Object.values(Feedback).map((feedback) => {
      const onPress = () => {
        // The choice is handed over before the menu is told to close.
        onSelect(feedback);
        this.navigatorDelegate.dismissLightBox();
      };
      const testID = ReviewFeedbackBarIds.SELECT_FEEDBACK_BTN_BY_FEEDBACK(feedback);
      return [feedback, { testID, text: getGradeName(feedback), onPress }] as const;
    });
    // The items are keyed by the grade itself, which is why `currentFeedback` can serve as the
    // selected id.
    this.navigatorDelegate.showSelectionMenu(
      { title: delegateStrings.select, items: new Map(items), selectedIds: [currentFeedback] },
      this.styles,
    );
  }
}
