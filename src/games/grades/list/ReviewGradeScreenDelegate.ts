import { type ObservableMap, observable, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import type { Grade } from "@/core/enums/Grade";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { type GradeList, ObservableGradeListState } from "@/exercises/play/ObservableGradeListState";
import { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { skillTable } from "@/state/terms/skillTable";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { startOver } from "../../framework/play/startOver";
import type { SkillGrade } from "../sheet/GradeLine";
import { GradeSaveDelegate } from "../sheet/GradeSaveDelegate";
import { type GradedPlay, GradeSheet } from "../sheet/GradeSheet";
import type { NextReviewData } from "../sheet/ReviewGradeDataDelegate";
import { GradeSelectionMenuDelegate } from "./GradeSelectionMenuDelegate";

type Grades = ReadonlyMap<string, Grade>;

interface ReviewGradeParams extends GradedPlay {
  originalGradeList: Grades;
  /** The play moved no level: its grades cannot be changed. */
  isReview: boolean;
  title?: string;
  /** Gets all grades once changed ones are stored. */
  onSaveSucceeded(gradeList: Map<string, Grade>): void;
  /** Starts the next play of the same game. */
  playNext?(): void;
  /** Leaves the game. */
  quit?(): void;
  /** A play that trained several skills has a list for each. */
  originalGradeSpeakList?: Grades;
  originalGradeWritingList?: Grades;
  originalGradeInputList?: Grades;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.REVIEW_GRADE_SCREEN]: ReviewGradeParams;
  }
}

const copy = (grades: Grades = new Map()): GradeList => observable.map(new Map(grades));

/** The terms of a game with their grades. All maps go by the term's id. */
export class ObservableReviewGradeScreen extends ObservableScreen {
  readonly vocabularyList: ReadonlyMap<string, SavedTerm>;
  /** Played without points: the grades cannot be changed. */
  readonly isReview: boolean;
  /** The opener's grades stay as they are until changed ones are stored. */
  readonly gradeListState: ObservableGradeListState;
  readonly allNextReviewData: ObservableMap<string, NextReviewData> = observable.map();
  /** This one and the two after it serve games that train several skills. */
  readonly speakNextReviewData: ObservableMap<string, NextReviewData> = observable.map();
  readonly writeNextReviewData: ObservableMap<string, NextReviewData> = observable.map();
  readonly inputNextReviewData: ObservableMap<string, NextReviewData> = observable.map();

  constructor(params: ReviewGradeParams) {
    super();
    this.vocabularyList = params.vocabularyList;
    this.isReview = params.isReview;
    this.gradeListState = new ObservableGradeListState(
      copy(params.originalGradeList),
      copy(params.originalGradeSpeakList),
      copy(params.originalGradeWritingList),
      copy(params.originalGradeInputList),
    );
  }
}

type OpenGradeScreen = OpenScreen<ReviewGradeParams, ObservableReviewGradeScreen>;

interface SkillSheet extends Pick<SkillGrade, "skill"> {
  sheet: GradeSheet;
}

/** One for each skill that the play trained. */
function createSheets(screen: OpenGradeScreen): readonly SkillSheet[] {
  const { observableScreen: model, passedProps: play } = screen;
  const { gradeListState } = model;
  if (!play.originalGradeInputList) {
    const { gradeList: grades } = gradeListState;
    return [{ sheet: new GradeSheet(screen, { ...play, grades, nextReviews: model.allNextReviewData }) }];
  }
  const create = (skill: TypeSkillGame, nextReviews: ObservableMap<string, NextReviewData>) => ({
    skill,
    sheet: new GradeSheet(screen, {
      ...play,
      skill,
      grades: gradeListState[skillTable[skill].grades],
      nextReviews,
    }),
  });
  return [
    create(TypeSkillGame.SPEAKING, model.speakNextReviewData),
    create(TypeSkillGame.WRITING, model.writeNextReviewData),
    create(TypeSkillGame.INPUT, model.inputNextReviewData),
  ];
}

/** Reached only by terms that are as good as known. */
const EXCELLENT = 10;
/** The skills logged for a term. Each play has records of its own, however often its list is opened. */
const logged = new WeakMap<SavedTerm, readonly string[]>();

/** Changes the grades of a play. Whichever way the screen is left, they are stored before. */
export class ReviewGradeScreenDelegate {
  /** The last one is the play's own skill: its grades go back to the opener. */
  readonly sheets: readonly SkillSheet[];
  /** The terms as they are now. Corrected grades still count from the records of before the play. */
  @observableRef private accessor storedTerms: ReadonlyMap<string, SavedTerm> = new Map();
  /** Settles when the terms have been fetched that were asked for last. */
  private refreshed: Promise<void> | undefined;
  private readonly gradeSaveDelegate: GradeSaveDelegate;
  private readonly gradeSelectionMenuDelegate: GradeSelectionMenuDelegate;

  constructor(private readonly screen: OpenGradeScreen) {
    this.sheets = createSheets(screen);
    this.gradeSaveDelegate = new GradeSaveDelegate(new RequestDialogs(screen.dialogDelegate));
    this.gradeSelectionMenuDelegate = new GradeSelectionMenuDelegate(screen.navigatorDelegate);
  }

  /** Those with a grade in the order of the play, then those that were skipped. */
  get terms(): SavedTerm[] {
    const { vocabularyList } = this.screen.observableScreen;
    const graded = [this.mainSheet, ...this.sheets.map(({ sheet }) => sheet)].flatMap(({ grades }) => [
      ...grades.keys(),
    ]);
    return [...new Set([...graded, ...vocabularyList.keys()])]
      .flatMap((id) => this.storedTerms.get(id) ?? vocabularyList.get(id) ?? [])
      .filter(({ vocabularyStatus }) => vocabularyStatus !== VocabularyStatus.DELETED);
  }

  readonly refreshTerms = (): Promise<void> => {
    this.refreshed = this.fetchTerms();
    return this.refreshed;
  };

  /** After a failure the list stays as the play knew it. */
  private async fetchTerms(): Promise<void> {
    const { eventBus, observableScreen } = this.screen;
    let terms: SavedTerm[];
    try {
      const vocabularyIds = [...observableScreen.vocabularyList.keys()];
      ({ vocabularyList: terms } = await eventBus.request(ActionType.GAME__FETCH_PLAYED_VOCABULARY, {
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
  }

  logExcellentTerms(): void {
    for (const [vocabularyId, term] of this.screen.observableScreen.vocabularyList)
      for (const { skill, sheet } of this.sheets) {
        const skills = logged.get(term) ?? [];
        const { nextLevel = 0 } = sheet.nextReviews.get(vocabularyId) ?? {};
        if (!skill || nextLevel < EXCELLENT || skills.includes(skill)) continue;
        logged.set(term, [...skills, skill]);
        RemoteLogger.logEvent("kest_word_excel", { skill: skillTable[skill].name });
      }
  }

  get isChanged(): boolean {
    return this.sheets.some(({ sheet }) => sheet.isChanged);
  }

  readonly showGradeSelectionMenu = (vocabularyId: string, sheet: GradeSheet): void => {
    const grade = sheet.grades.get(vocabularyId);
    if (grade) this.gradeSelectionMenuDelegate.show(grade, (next) => sheet.setGrade(vocabularyId, next));
  };

  /** Answers whether nothing is left to store. */
  readonly save = async (): Promise<boolean> => {
    const changed = this.sheets.map(({ sheet }) => sheet).filter((sheet) => sheet.isChanged);
    if (changed.length === 0) return true;
    if (!(await this.gradeSaveDelegate.save(changed))) return false;
    this.screen.passedProps.onSaveSucceeded(new Map(this.mainSheet.grades));
    void this.refreshTerms();
    return true;
  };

  readonly leave = async (): Promise<void> => {
    if (await this.save()) this.screen.navigatorDelegate.dismissScreen();
  };

  readonly playNext = (): Promise<void> => this.leaveTo(this.screen.passedProps.playNext);

  readonly quit = (): Promise<void> => this.leaveTo(this.screen.passedProps.quit);

  /** Shows beside each grade when it would bring a term back. */
  readonly compareGrades = (): void => {
    const { navigatorDelegate, passedProps } = this.screen;
    const { skill, vocabularyList, onSaveSucceeded } = passedProps;
    navigatorDelegate.push(ScreenName.EDIT_REVIEW_GRADE_SCREEN, {
      skill,
      vocabularyList,
      isArchived: (id) => this.storedTerms.get(id)?.vocabularyStatus === VocabularyStatus.ARCHIVED,
      originalGradeList: new Map(this.mainSheet.grades),
      onSaveSucceeded: (grades: Grades) => {
        this.mainSheet.takeStored(grades);
        void this.refreshTerms();
        onSaveSucceeded(new Map(grades));
      },
    });
  };

  /** Shows the term as it is stored now: until the list is refreshed, it has that of before the play. */
  readonly editVocab = async ({ vocabularyId }: ObservableVocabulary): Promise<void> => {
    await this.refreshed;
    const term = this.terms.find((listed) => listed.vocabularyId === vocabularyId);
    if (!term) return;
    const vocabulary = new ObservableVocabulary(term);
    this.screen.navigatorDelegate.showModal(ScreenName.TERM_DETAIL_SCREEN, {
      vocabulary,
      vocabularyList: [vocabulary],
      hiddenControlButton: true,
      index: 0,
      onBack: this.refreshTerms,
    });
  };

  private get mainSheet(): GradeSheet {
    const last = this.sheets.at(-1);
    if (!last) throw new Error("A play has grades in one skill at least.");
    return last.sheet;
  }

  /** The game goes on when this screen has gone. */
  private async leaveTo(next = () => {}): Promise<void> {
    if (await this.save()) startOver(this.screen, next);
  }
}
