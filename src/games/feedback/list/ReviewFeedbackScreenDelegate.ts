/*
 * Handles what the learner does on the list of grades: choosing another one, comparing, opening a
 * term and leaving. Changes gather in the sheets and are stored together by `save`, which every
 * way out runs before it goes on. The opener hears of the new grades after they are stored, and
 * gets those of the main sheet.
 */
import type { Feedback } from "@/core/enums/Feedback";
import { ScreenName } from "@/core/enums/ScreenName";
import type { Observer } from "@/core/observer/Observer";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ObservableReviewFeedbackScreen } from "../../framework/models/ObservableReviewFeedbackScreen";
import { startOver } from "../../framework/play/startOver";
import type { SkillGrade } from "../grades/GradeLine";
import type { GradeSaveDelegate } from "../grades/GradeSaveDelegate";
import type { GradeSheet } from "../grades/GradeSheet";
import type { FeedbackSelectionMenuDelegate } from "./FeedbackSelectionMenuDelegate";
import type { ReviewFeedbackParams } from "./ReviewFeedbackParams";

export interface SkillSheet extends Pick<SkillGrade, "skill"> {
  sheet: GradeSheet;
}

/** Changes the grades of a play. Whichever way the screen is left, they are stored before. */
export class ReviewFeedbackScreenDelegate {
  constructor(
    private readonly screen: ObservableReviewFeedbackScreen,
    /** The last one names the terms that are listed. */
    readonly sheets: readonly SkillSheet[],
    private readonly params: ReviewFeedbackParams,
    private readonly gradeSaveDelegate: GradeSaveDelegate,
    private readonly feedbackSelectionMenuDelegate: FeedbackSelectionMenuDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly observer: Observer,
  ) {}

  /** In the order of the play. */
  get vocabularyIds(): Iterable<string> {
    return this.mainSheet.grades.keys();
  }

  get isChanged(): boolean {
    return this.sheets.some(({ sheet }) => sheet.isChanged);
  }

  /**
   * A term without a grade in this sheet opens no menu. The sheet is passed in because one term
   * can have a grade in several skills.
   */
  readonly showFeedbackSelectionMenu = (vocabularyId: string, sheet: GradeSheet): void => {
    const grade = sheet.grades.get(vocabularyId);
    if (grade) this.feedbackSelectionMenuDelegate.show(grade, (next) => sheet.setGrade(vocabularyId, next));
  };

  readonly save = (onSaved = () => {}): void => {
    // Unchanged sheets are left out. With none changed, `onSaved` runs at once and the opener is
    // not called.
    const changed = this.sheets.map(({ sheet }) => sheet).filter((sheet) => sheet.isChanged);
    if (changed.length === 0) {
      onSaved();
      return;
    }
    this.gradeSaveDelegate.save(changed, () => {
      // A copy, so the opener's map does not follow later changes in the sheet. It holds the main
      // sheet's grades even if a different skill was changed.
      this.params.onSaveSucceeded(new Map(this.mainSheet.grades));
      onSaved();
    });
  };

  readonly leave = (): void => this.save(() => this.navigatorDelegate.dismissScreen());

  readonly playNext = (): void => this.leaveTo(this.params.playNext);

  readonly quit = (): void => this.leaveTo(this.params.quit);

  /** Shows beside each grade when it would bring a term back. */
  readonly compareGrades = (): void =>
    this.navigatorDelegate.push(ScreenName.EDIT_REVIEW_FEEDBACK_SCREEN, {
      lessonType: this.params.lessonType,
      vocabularyList: this.screen.vocabularyList,
      originalFeedbackList: new Map(this.mainSheet.grades),
      // These grades are stored already. The sheet takes them over as such, and the opener is told
      // here because `save` will not do it for them.
      onSaveSucceeded: (grades: ReadonlyMap<string, Feedback>) => {
        this.mainSheet.takeStored(grades);
        this.params.onSaveSucceeded(new Map(grades));
      },
    });

  readonly editVocab = (vocabulary: ObservableVocabulary): void =>
    this.navigatorDelegate.showModal(ScreenName.TERM_DETAIL_SCREEN, {
      vocabulary,
      vocabularyList: [vocabulary],
      hiddenControlButton: true,
      index: 0,
    });

  /**
   * The factory puts the input skill last, so after a play of three skills its grades name the
   * listed terms. An empty list of sheets breaks the rule and throws.
   */
  private get mainSheet(): GradeSheet {
    const last = this.sheets.at(-1);
    if (!last) throw new Error("A play has grades in one skill at least.");
    return last.sheet;
  }

  /** The game goes on when this screen has gone. */
  private leaveTo(next = () => {}): void {
    // A missing `playNext` or `quit` becomes an empty function, so the screen is still left in the
    // same way.
    this.save(() => startOver(this.screen, this.observer, this.navigatorDelegate, next));
  }
}
