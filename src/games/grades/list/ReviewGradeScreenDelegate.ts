import { observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import type { Grade } from "@/core/enums/Grade";
import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import type { Observer } from "@/core/observer/Observer";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { startOver } from "../../framework/play/startOver";
import type { SkillGrade } from "../sheet/GradeLine";
import type { GradeSaveDelegate } from "../sheet/GradeSaveDelegate";
import type { GradeSheet } from "../sheet/GradeSheet";
import type { GradeSelectionMenuDelegate } from "./GradeSelectionMenuDelegate";
import type { ObservableReviewGradeScreen } from "./ObservableReviewGradeScreen";
import type { ReviewGradeParams } from "./ReviewGradeParams";

export interface SkillSheet extends Pick<SkillGrade, "skill"> {
  sheet: GradeSheet;
}

/** Reached only by terms that are as good as known. */
const EXCELLENT = 10;
/** The skills logged for a term. Each play has records of its own, however often its list is opened. */
const logged = new WeakMap<SavedTerm, readonly string[]>();

/** Changes the grades of a play. Whichever way the screen is left, they are stored before. */
export class ReviewGradeScreenDelegate {
  /** The terms as they are now. Corrected grades still count from the records of before the play. */
  @observableRef private accessor storedTerms: ReadonlyMap<string, SavedTerm> = new Map();

  constructor(
    private readonly screen: ObservableReviewGradeScreen,
    /** The last one is the play's own skill: its grades go back to the opener. */
    readonly sheets: readonly SkillSheet[],
    private readonly params: ReviewGradeParams,
    private readonly gradeSaveDelegate: GradeSaveDelegate,
    private readonly gradeSelectionMenuDelegate: GradeSelectionMenuDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly observer: Observer,
    private readonly eventBus: EventBus,
  ) {}

  /** Those with a grade in the order of the play, then those that were skipped. */
  get terms(): SavedTerm[] {
    const { vocabularyList } = this.screen;
    const graded = [this.mainSheet, ...this.sheets.map(({ sheet }) => sheet)].flatMap(({ grades }) => [
      ...grades.keys(),
    ]);
    return [...new Set([...graded, ...vocabularyList.keys()])]
      .flatMap((id) => this.storedTerms.get(id) ?? vocabularyList.get(id) ?? [])
      .filter(({ vocabularyStatus }) => vocabularyStatus !== VocabularyStatus.DELETED);
  }

  /** After a failure the list stays as the play knew it. */
  readonly refreshTerms = async (): Promise<void> => {
    let terms: SavedTerm[];
    try {
      const vocabularyIds = [...this.screen.vocabularyList.keys()];
      ({ vocabularyList: terms } = await this.eventBus.request(ActionType.GAME__FETCH_PLAYED_VOCABULARY, {
        vocabularyIds,
      }));
    } catch {
      return;
    }
    runInAction(() => {
      this.storedTerms = new Map(terms.map((term) => [term.vocabularyId, term]));
      for (const { vocabularyId, vocabularyStatus } of terms)
        if (vocabularyStatus === VocabularyStatus.DELETED)
          for (const { sheet } of this.sheets) sheet.forget(vocabularyId);
    });
  };

  logExcellentTerms(): void {
    for (const [vocabularyId, term] of this.screen.vocabularyList)
      for (const { skill, sheet } of this.sheets) {
        const skills = logged.get(term) ?? [];
        const { nextLevel = 0 } = sheet.nextReviews.get(vocabularyId) ?? {};
        if (!skill || nextLevel < EXCELLENT || skills.includes(skill)) continue;
        logged.set(term, [...skills, skill]);
        RemoteLogger.logEvent("kest_word_excel", { skill });
      }
  }

  get isChanged(): boolean {
    return this.sheets.some(({ sheet }) => sheet.isChanged);
  }

  readonly showGradeSelectionMenu = (vocabularyId: string, sheet: GradeSheet): void => {
    const grade = sheet.grades.get(vocabularyId);
    if (grade) this.gradeSelectionMenuDelegate.show(grade, (next) => sheet.setGrade(vocabularyId, next));
  };

  readonly save = (onSaved = () => {}): void => {
    const changed = this.sheets.map(({ sheet }) => sheet).filter((sheet) => sheet.isChanged);
    if (changed.length === 0) {
      onSaved();
      return;
    }
    this.gradeSaveDelegate.save(changed, () => {
      this.params.onSaveSucceeded(new Map(this.mainSheet.grades));
      void this.refreshTerms();
      onSaved();
    });
  };

  readonly leave = (): void => this.save(() => this.navigatorDelegate.dismissScreen());

  readonly playNext = (): void => this.leaveTo(this.params.playNext);

  readonly quit = (): void => this.leaveTo(this.params.quit);

  /** Shows beside each grade when it would bring a term back. */
  readonly compareGrades = (): void =>
    this.navigatorDelegate.push(ScreenName.EDIT_REVIEW_GRADE_SCREEN, {
      lessonType: this.params.lessonType,
      initialInterval: this.params.initialInterval,
      vocabularyList: this.screen.vocabularyList,
      originalGradeList: new Map(this.mainSheet.grades),
      onSaveSucceeded: (grades: ReadonlyMap<string, Grade>) => {
        this.mainSheet.takeStored(grades);
        void this.refreshTerms();
        this.params.onSaveSucceeded(new Map(grades));
      },
    });

  readonly editVocab = (vocabulary: ObservableVocabulary): void =>
    this.navigatorDelegate.showModal(ScreenName.TERM_DETAIL_SCREEN, {
      vocabulary,
      vocabularyList: [vocabulary],
      hiddenControlButton: true,
      index: 0,
      onBack: this.refreshTerms,
    });

  private get mainSheet(): GradeSheet {
    const last = this.sheets.at(-1);
    if (!last) throw new Error("A play has grades in one skill at least.");
    return last.sheet;
  }

  /** The game goes on when this screen has gone. */
  private leaveTo(next = () => {}): void {
    this.save(() => startOver(this.screen, this.observer, this.navigatorDelegate, next));
  }
}
