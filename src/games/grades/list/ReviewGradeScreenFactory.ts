/*
 * Builds the model and the delegate of a screen on which the grades of a play can be changed. The
 * model comes first, because the delegate's sheets work on the very maps that it holds: a grade
 * set through a sheet shows up in the model without being passed back. One sheet covers the whole
 * play, or three cover speaking, writing and input, depending on which grade lists were passed in.
 */
import { observable } from "mobx";
import type { Grade } from "@/core/enums/Grade";
import { type GradeList, ObservableGradeListState } from "@/exercises/play/ObservableGradeListState";
import type { LessonTypeName } from "@/exercises/skills/lessonTypeTable";
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { createGradeSheet } from "../sheet/createGradeSheet";
import { GradeSaveDelegate } from "../sheet/GradeSaveDelegate";
import type { GradeSheet } from "../sheet/GradeSheet";
import { GradeSelectionMenuDelegate } from "./GradeSelectionMenuDelegate";
import { ObservableReviewGradeScreen } from "./ObservableReviewGradeScreen";
import type { ReviewGradeParams } from "./ReviewGradeParams";
import { ReviewGradeScreenDelegate, type SkillSheet } from "./ReviewGradeScreenDelegate";

/**
 * A list that was not passed becomes an empty map, so the state gets four maps in every case. The
 * new map also keeps GradeSheet.setGrade and forget from writing into the opener's list.
 */
const copy = (grades: ReadonlyMap<string, Grade> = new Map()): GradeList => observable.map(new Map(grades));

export class ReviewGradeScreenFactory extends ScreenFactory<ReviewGradeParams> {
  /** The opener's grades stay as they are until changed ones are stored. */
  createModel(): ObservableReviewGradeScreen {
    const { passedProps } = this.props;
    // The four grade lists go in by position and share one type, so a swapped pair would still
    // compile. The maps after them start empty; a GradeSheet fills the one it is given while it is
    // being constructed.
    return new ObservableReviewGradeScreen(
      passedProps.vocabularyList,
      passedProps.isReview,
      new ObservableGradeListState(
        copy(passedProps.originalGradeList),
        copy(passedProps.originalGradeSpeakList),
        copy(passedProps.originalGradeWritingList),
        copy(passedProps.originalGradeInputList),
      ),
      observable.map(),
      observable.map(),
      observable.map(),
      observable.map(),
    );
  }

  createScreenDelegate(screen: ObservableReviewGradeScreen): ReviewGradeScreenDelegate {
    const { passedProps } = this.props;
    const navigatorDelegate = this.createNavigatorDelegate();
    const dialogs = this.createDialogDelegate();
    return new ReviewGradeScreenDelegate(
      screen,
      this.createSheets(screen),
      passedProps,
      new GradeSaveDelegate(new RequestDialogs(dialogs)),
      new GradeSelectionMenuDelegate(navigatorDelegate),
      navigatorDelegate,
      this.observer,
      this.eventBus,
    );
  }

  /** One for each skill that the play trained. */
  private createSheets(screen: ObservableReviewGradeScreen): readonly SkillSheet[] {
    const { lessonType, originalGradeInputList } = this.props.passedProps;
    const { gradeListState: lists } = screen;
    // Presence decides here, not size: an empty input list still leads to three sheets. Without
    // one, the single sheet carries no skill, and the other three grade maps stay unused.
    if (!originalGradeInputList)
      return [{ sheet: this.createSheet(screen, lessonType, lists.gradeList, screen.allNextReviewData) }];
    const { speakNextReviewData, writeNextReviewData, inputNextReviewData } = screen;
    const { gradeSpeakList, gradeWritingList, gradeInputList } = lists;
    // Each sheet pairs a grade map with the next-review map of the same skill. Input differs from
    // the others: its lesson type is "spaced-repetition", not its skill name.
    return [
      {
        skill: "speaking",
        sheet: this.createSheet(screen, "speaking", gradeSpeakList, speakNextReviewData),
      },
      {
        skill: "writing",
        sheet: this.createSheet(screen, "writing", gradeWritingList, writeNextReviewData),
      },
      {
        skill: "input",
        sheet: this.createSheet(screen, "spaced-repetition", gradeInputList, inputNextReviewData),
      },
    ];
  }

  private createSheet(
    { vocabularyList }: ObservableReviewGradeScreen,
    lessonType: LessonTypeName,
    grades: GradeList,
    nextReviews: ObservableReviewGradeScreen["allNextReviewData"],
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
