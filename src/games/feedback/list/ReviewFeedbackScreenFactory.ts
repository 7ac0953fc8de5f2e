/*
 * Creates the model and the delegate of the grades screen from the parameters of its opener. The
 * model holds observable copies of the grades and empty maps for the next reviews; the delegate
 * gets sheets that work on those very maps. What a sheet writes therefore shows in the model, and
 * the view redraws without being told.
 */
import { observable } from "mobx";
import type { Feedback } from "@/core/enums/Feedback";
import { ScreenName } from "@/core/enums/ScreenName";
import { gameScreenStyles } from "@/exercises/play/gameScreenStyles";
import { type FeedbackList, ObservableFeedbackListState } from "@/exercises/play/ObservableFeedbackListState";
import type { LessonType } from "@/exercises/skills/lessonTypeTable";
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { createGradeSheet } from "../grades/createGradeSheet";
import { GradeSaveDelegate } from "../grades/GradeSaveDelegate";
import type { GradeSheet } from "../grades/GradeSheet";
import { FeedbackSelectionMenuDelegate } from "./FeedbackSelectionMenuDelegate";
import { ObservableReviewFeedbackScreen } from "./ObservableReviewFeedbackScreen";
import type { ReviewFeedbackParams } from "./ReviewFeedbackParams";
import { ReviewFeedbackScreenDelegate, type SkillSheet } from "./ReviewFeedbackScreenDelegate";

/**
 * A list that the opener left out becomes an empty map, so the model has four lists after any
 * play. Copying keeps changes on this screen out of the opener's map.
 */
const copy = (grades: ReadonlyMap<string, Feedback> = new Map()): FeedbackList =>
  observable.map(new Map(grades));

export class ReviewFeedbackScreenFactory extends ScreenFactory<ReviewFeedbackParams> {
  /** The opener's grades stay as they are until changed ones are stored. */
  createModel(): ObservableReviewFeedbackScreen {
    const { componentId, passedProps } = this.props;
    // The four empty maps are for the next reviews: one for a play of a single skill, then
    // speaking, writing and input. Their order must match the constructor, since they share a type
    // and a swap would still compile.
    return new ObservableReviewFeedbackScreen(
      passedProps.vocabularyList,
      passedProps.isReview,
      new ObservableFeedbackListState(
        copy(passedProps.originalFeedbackList),
        copy(passedProps.originalFeedbackSpeakList),
        copy(passedProps.originalFeedbackWritingList),
        copy(passedProps.originalFeedbackInputList),
      ),
      observable.map(),
      observable.map(),
      observable.map(),
      observable.map(),
      componentId,
      ScreenName.REVIEW_FEEDBACK_SCREEN,
      null,
    );
  }

  /**
   * Expects the model made by `createModel`, because the sheets write into its maps and the view
   * reads from them.
   */
  createScreenDelegate(screen: ObservableReviewFeedbackScreen): ReviewFeedbackScreenDelegate {
    const { passedProps } = this.props;
    const navigatorDelegate = this.createNavigatorDelegate();
    const dialogs = this.createDialogDelegate(gameScreenStyles.lightBoxes);
    return new ReviewFeedbackScreenDelegate(
      screen,
      this.createSheets(screen),
      passedProps,
      new GradeSaveDelegate(new RequestDialogs(dialogs)),
      new FeedbackSelectionMenuDelegate(navigatorDelegate, gameScreenStyles.lightBoxes),
      navigatorDelegate,
      this.observer,
      this.eventBus,
    );
  }

  /** One for each skill that the play trained. */
  private createSheets(screen: ObservableReviewFeedbackScreen): readonly SkillSheet[] {
    const { lessonType, originalFeedbackInputList } = this.props.passedProps;
    const { feedbackListState: lists } = screen;
    // The input list alone decides whether the play counts as one of several skills. Without it
    // there is one sheet, with no skill named, and the speaking and writing lists are not used.
    if (!originalFeedbackInputList)
      return [{ sheet: this.createSheet(screen, lessonType, lists.feedbackList, screen.allNextReviewData) }];
    const { speakNextReviewData, writeNextReviewData, inputNextReviewData } = screen;
    const { feedbackSpeakList, feedbackWritingList, feedbackInputList } = lists;
    // The order matters: the delegate takes the last sheet, input, as the main one that names the
    // listed terms.
    return [
      {
        skill: "speaking",
        sheet: this.createSheet(screen, "speaking", feedbackSpeakList, speakNextReviewData),
      },
      {
        skill: "writing",
        sheet: this.createSheet(screen, "writing", feedbackWritingList, writeNextReviewData),
      },
      {
        skill: "input",
        sheet: this.createSheet(screen, "spaced-repetition", feedbackInputList, inputNextReviewData),
      },
    ];
  }

  /**
   * The lesson type is a parameter because it can differ from that of the play: input is scheduled
   * as spaced repetition. The initial interval is the same for every skill.
   */
  private createSheet(
    { vocabularyList }: ObservableReviewFeedbackScreen,
    lessonType: LessonType,
    grades: FeedbackList,
    nextReviews: ObservableReviewFeedbackScreen["allNextReviewData"],
  ): GradeSheet {
    const { eventBus, props } = this;
    return createGradeSheet(
      { eventBus, rootStore: props.rootStore },
      lessonType,
      props.passedProps.initialInterval,
      vocabularyList,
      grades,
      nextReviews,
    );
  }
}
