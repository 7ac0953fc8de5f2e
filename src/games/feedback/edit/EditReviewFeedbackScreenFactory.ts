/*
 * Builds the parts of the grade editing screen from the props it was opened with. `createModel`
 * makes the observable state, and `createScreenDelegate` then wires a grade sheet, the feedback
 * bar and the saving around it. The sheet and the bar work on the model's own collections, which
 * is how their changes reach the view. On success the opener gets the grades back through
 * `onSaveSucceeded`.
 */
import { observable } from "mobx";
import type { Feedback } from "@/core/enums/Feedback";
import { ScreenName } from "@/core/enums/ScreenName";
import { gameScreenStyles } from "@/exercises/play/gameScreenStyles";
import { ObservableFeedbackListState } from "@/exercises/play/ObservableFeedbackListState";
import type { LessonType } from "@/exercises/skills/lessonTypeTable";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { ReviewFeedbackBarDelegate } from "../../review/card/ReviewFeedbackBarDelegate";
import { createGradeSheet } from "../grades/createGradeSheet";
import { GradeSaveDelegate } from "../grades/GradeSaveDelegate";
import { ObservableReviewFeedbackBarState } from "../grades/ObservableReviewFeedbackBarState";
import { ReviewFeedbackButtonDelegate } from "../grades/ReviewFeedbackButtonDelegate";
import { EditReviewFeedbackScreenDelegate } from "./EditReviewFeedbackScreenDelegate";
import { ObservableEditReviewFeedbackScreen } from "./ObservableEditReviewFeedbackScreen";

interface EditReviewFeedbackParams {
  lessonType: LessonType;
  /** The hours that level 1 waits in the game or lesson. */
  initialInterval: number;
  /** By id, as they were before the play. */
  vocabularyList: ReadonlyMap<string, SavedTerm>;
  /**
   * The grades the editing starts from, by the id of the term.
   */
  originalFeedbackList: ReadonlyMap<string, Feedback>;
  /**
   * Called after a successful save and before the screen is dismissed, with a new map of the
   * sheet's grades.
   */
  onSaveSucceeded(feedbackList: ReadonlyMap<string, Feedback>): void;
}

/**
 * Adds this screen's props to the shared interface by declaration merging; it matters to the type
 * checker and leaves no code behind.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.EDIT_REVIEW_FEEDBACK_SCREEN]: EditReviewFeedbackParams;
  }
}

export class EditReviewFeedbackScreenFactory extends ScreenFactory<EditReviewFeedbackParams> {
  createModel(): ObservableEditReviewFeedbackScreen {
    const { componentId, passedProps } = this.props;
    // The grades are copied into a new observable map, so editing them leaves the opener's map as
    // it was. The next reviews and the buttons of the bar start empty and are filled while the
    // screen is in use.
    return new ObservableEditReviewFeedbackScreen(
      passedProps.vocabularyList,
      new ObservableFeedbackListState(observable.map(new Map(passedProps.originalFeedbackList))),
      observable.map(),
      new ObservableReviewFeedbackBarState(observable.array()),
      componentId,
      ScreenName.EDIT_REVIEW_FEEDBACK_SCREEN,
      null,
    );
  }

  /**
   * Expects the model from `createModel`: another instance would have its own maps, and the grades
   * set here would not show on the screen.
   */
  createScreenDelegate(screen: ObservableEditReviewFeedbackScreen): EditReviewFeedbackScreenDelegate {
    const { passedProps, rootStore } = this.props;
    const { lessonType, initialInterval, onSaveSucceeded } = passedProps;
    // Receives the model's maps themselves, not copies, so whatever the sheet writes to them is
    // observed by the view.
    const sheet = createGradeSheet(
      { eventBus: this.eventBus, rootStore },
      lessonType,
      initialInterval,
      screen.vocabularyList,
      screen.feedbackListState.feedbackList,
      screen.allNextReviewData,
    );
    const dialogs = this.createDialogDelegate(gameScreenStyles.lightBoxes);
    // The bar calculates with the sheet's own `dataDelegate`, so the preview on a button and the
    // sheet rest on the same level limit, scheduler and settings.
    return new EditReviewFeedbackScreenDelegate(
      screen,
      sheet,
      new ReviewFeedbackBarDelegate(
        screen.reviewFeedbackBarState,
        sheet.dataDelegate,
        new ReviewFeedbackButtonDelegate(),
      ),
      new GradeSaveDelegate(new RequestDialogs(dialogs)),
      this.createNavigatorDelegate(),
      onSaveSucceeded,
    );
  }
}
