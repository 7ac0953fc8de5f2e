/*
 * Builds the model and the delegate of the screen that changes the grades of one play. The model
 * comes first, because createScreenDelegate hands its maps to the sheet and its bar state to the
 * bar. All parts thus share one set of observable maps, and a grade changed through the sheet is
 * seen by whatever reads the model.
 */
import { observable } from "mobx";
import type { Grade } from "@/core/enums/Grade";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableGradeListState } from "@/exercises/play/ObservableGradeListState";
import type { LessonTypeName } from "@/exercises/skills/lessonTypeTable";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { ReviewGradeBarDelegate } from "../../review/card/ReviewGradeBarDelegate";
import { createGradeSheet } from "../sheet/createGradeSheet";
import { GradeSaveDelegate } from "../sheet/GradeSaveDelegate";
import { ObservableReviewGradeBarState } from "../sheet/ObservableReviewGradeBarState";
import { ReviewGradeButtonDelegate } from "../sheet/ReviewGradeButtonDelegate";
import { EditReviewGradeScreenDelegate } from "./EditReviewGradeScreenDelegate";
import { ObservableEditReviewGradeScreen } from "./ObservableEditReviewGradeScreen";

interface EditReviewGradeParams {
  lessonType: LessonTypeName;
  /** The hours that level 1 waits in the game or lesson. */
  initialInterval: number;
  /** By id, as they were before the play. */
  vocabularyList: ReadonlyMap<string, SavedTerm>;
  /**
   * The grades that the screen starts from. They are copied into the model, so changes made there
   * stay out of this map.
   */
  originalGradeList: ReadonlyMap<string, Grade>;
  onSaveSucceeded(gradeList: ReadonlyMap<string, Grade>): void;
}

/**
 * Declaration merging adds the params of this screen to the shared table, under the screen's name.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.EDIT_REVIEW_GRADE_SCREEN]: EditReviewGradeParams;
  }
}

export class EditReviewGradeScreenFactory extends ScreenFactory<EditReviewGradeParams> {
  createModel(): ObservableEditReviewGradeScreen {
    const { passedProps } = this.props;
    // The grades get a map of their own, while the next reviews start out empty: they are filled
    // by the sheet, which does not exist yet.
    return new ObservableEditReviewGradeScreen(
      passedProps.vocabularyList,
      new ObservableGradeListState(observable.map(new Map(passedProps.originalGradeList))),
      observable.map(),
      new ObservableReviewGradeBarState(observable.array()),
    );
  }

  createScreenDelegate(screen: ObservableEditReviewGradeScreen): EditReviewGradeScreenDelegate {
    const { passedProps, rootStore } = this.props;
    const { lessonType, initialInterval, onSaveSucceeded } = passedProps;
    // These are the model's own maps. Passing copies would leave the sheet writing to a place that
    // the screen does not read.
    const sheet = createGradeSheet(
      { eventBus: this.eventBus, rootStore },
      lessonType,
      initialInterval,
      screen.vocabularyList,
      screen.gradeListState.gradeList,
      screen.allNextReviewData,
    );
    const dialogs = this.createDialogDelegate();
    // The bar is given the data delegate of the very sheet that is saved later, so previews and
    // stored grades rest on the same terms and the same initial interval.
    return new EditReviewGradeScreenDelegate(
      screen,
      sheet,
      new ReviewGradeBarDelegate(
        screen.reviewGradeBarState,
        sheet.dataDelegate,
        new ReviewGradeButtonDelegate(),
      ),
      new GradeSaveDelegate(new RequestDialogs(dialogs)),
      this.createNavigatorDelegate(),
      onSaveSucceeded,
    );
  }
}
