/*
 * Finds the terms of a skill game and keeps them in two forms: plain records here, and observable
 * models in the screen's game state. startGame fetches with the learner's settings and the rules
 * of the game, then hands the result to takeTerms. When nothing can be played, dialogs offer other
 * ways, which change the word books or give up points and can start again. Edits during the
 * look-through go through replaceTerm, which keeps both forms in step. Subclasses adapt the fetch,
 * the limit and the test of what can be asked.
 */
import { observable, runInAction } from "mobx";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import type { ReviewPriority } from "@/core/enums/ReviewPriority";
import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import type { SkillGameModel, SkillQuestion } from "@/exercises/play/SkillGameModel";
import type { SkillGameRules } from "@/exercises/play/SkillGameRules";
import { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import { skillTable } from "@/state/terms/skillTable";
import type { FetchChoice } from "../fetching/FetchVocabularyDelegate";
import { formatGameTerms, type GameTerm } from "../fetching/formatGameTerms";
import type { Unfit } from "../fetching/NotEnoughTermsDelegate";
import { frameworkStrings } from "../frameworkStrings";
import { getClues } from "../texts/getClues";
import type { SkillGameTools } from "./createSkillGameTools";
import { offerOtherWays } from "./offerOtherWays";
import { saveLatestGame } from "./saveLatestGame";
import { showCantPlayDialog } from "./showCantPlayDialog";

/**
 * Undefined stands for no choice of word books.
 */
type Names = readonly string[] | undefined;

/** The first part of every skill game: it finds the terms to play, and lets the learner look through them. */
export abstract class GameTermsDelegate<
  Question extends SkillQuestion,
  Screen extends SkillGameModel<Question> = SkillGameModel<Question>,
> {
  /** The terms as records. The screen's model has them for the views. */
  protected vocabularyList: GameTerm[] = [];
  /** In place of the learner's setting, for the rest of the visit. */
  protected priority: ReviewPriority | undefined;

  constructor(
    protected readonly screen: Screen,
    protected readonly tools: SkillGameTools,
    protected readonly rules: SkillGameRules,
  ) {}

  /** Fetches the terms, and shows them before play. */
  readonly startGame = async (): Promise<void> => {
    const { screen, tools, rules } = this;
    const { reviewPriority, maxLimit } = tools.gameCommonSettingsDelegate.getCurrentSettings();
    // A plain copy, so the fetch and a later failure dialog speak of the same word books even if
    // the selection changes meanwhile.
    const names = screen.selectedCategoryNames?.slice();
    RemoteLogger.logEvent("kest_game_start", { where: "review", game: rules.names.start });
    // Comes before the fetch, so the game is noted even when no terms arrive.
    saveLatestGame(rules.screenName);
    let terms: GameTerm[];
    // On failure the method returns before takeTerms, so the terms of an earlier start stay in
    // place.
    try {
      terms = await this.fetchTerms({
        reviewPriority: this.priority ?? reviewPriority,
        selectedCategoryNames: names,
        limit: this.getLimit(maxLimit),
        isPlayNotPoint: screen.gameStats.isPlayNotPoint,
        maxLength: rules.maxLength,
        usesTermLength: rules.usesTermLength,
        // The arrow keeps this, so a subclass's own canAsk is used.
        canAsk: (term) => this.canAsk(term),
        // This opens a waiting dialog, which takeTerms dismisses when terms have come.
        onProgress: () => tools.requestDialogs.showWaiting(strings.Preparing_wait),
      });
    } catch (caught) {
      this.showFetchFailure(toFailure(caught), names);
      return;
    }
    this.takeTerms(terms);
  };

  /**
   * The skill's row in skillTable names the method to call, so a new skill needs a row there whose
   * fetch is a method of the delegate.
   */
  protected fetchTerms(choice: FetchChoice): Promise<GameTerm[]> {
    return this.tools.fetchVocabularyDelegate[skillTable[this.rules.skill].fetch](choice);
  }

  /** Applies from the next start on. */
  readonly selectCategory = (): void => {
    const { selectedCategoryNames } = this.screen;
    // A mixed game has no single skill to show word books for, so typeGame stays undefined below.
    const isMixGame = this.rules.mode === ModeMixGame.MIX_GAME;
    this.tools.navigatorDelegate.showLightBox(ScreenName.WORD_BOOK_SELECT_CONTAINER, {
      selectedCategoryName: selectedCategoryNames?.[0] ?? "",
      typeGame: isMixGame ? undefined : observable.box(this.rules.skill),
      isShowAllCategories: true,
      isMixGame,
      selectCategory: (name?: string) => {
        // An empty name becomes undefined, which clears the choice, and not a list with an empty
        // name in it.
        this.setCategories(name ? [name] : undefined);
        this.tools.dialogDelegate.dismiss();
      },
    });
  };

  readonly editVocab = (vocabulary: ObservableVocabulary): void => {
    runInAction(() => {
      // Lowered first, so that the true set by replaceTerm is a change again; MobX doesn't notify
      // observers when a value stays the same.
      this.screen.gameState.forceRefresh = false;
    });
    this.tools.navigatorDelegate.showModal(ScreenName.TERM_DETAIL_SCREEN, {
      vocabulary,
      vocabularyList: [vocabulary],
      hiddenControlButton: true,
      index: 0,
      onBack: (terms: readonly ObservableVocabulary[]) => {
        // Searched by id, since the screen may hand back other objects than the one it was given.
        const edited = terms.find(({ vocabularyId }) => vocabularyId === vocabulary.vocabularyId);
        if (edited) this.replaceCurrentVocabulary(edited);
        // It was moved to another set.
        else this.replaceTerm(vocabulary.vocabularyId, []);
      },
    });
  };

  /** A term that may no longer be played is dropped. */
  replaceCurrentVocabulary(vocabulary: ObservableVocabulary): void {
    const { vocabularyId, vocabularyStatus } = vocabulary;
    const { maxLength, usesTermLength } = this.rules;
    const isPlayed = [VocabularyStatus.ACTIVE, VocabularyStatus.STARED].includes(
      vocabularyStatus as VocabularyStatus,
    );
    // An edit can make a term too long or take away its clue, so it passes through the same
    // formatting and canAsk test as fetched terms.
    const edited = formatGameTerms([vocabulary.toRaw()], maxLength, usesTermLength);
    this.replaceTerm(vocabularyId, isPlayed ? edited.filter((term) => this.canAsk(term)) : []);
  }

  /**
   * Swaps the term in place and keeps the order. For terms a, b, c and the id of b, an empty list
   * leaves a, c, and a list with the new b gives a, new b, c. An unknown id changes nothing in the
   * lists.
   */
  private replaceTerm(vocabularyId: string, edited: GameTerm[]): void {
    const { gameState } = this.screen;
    const replaceIn = <Term extends { vocabularyId: string }>(terms: readonly Term[], next: Term[]) =>
      terms.flatMap((term) => (term.vocabularyId === vocabularyId ? next : [term]));
    // Must come before the action below, which reads the new length to set isReview.
    this.vocabularyList = replaceIn(this.vocabularyList, edited);
    // One action, so views don't see the new list with the old flags.
    runInAction(() => {
      const next = edited.map((term) => new ObservableVocabulary(term));
      gameState.vocabularyList.replace(replaceIn(gameState.vocabularyList, next));
      gameState.forceRefresh = true;
      gameState.isReview = this.vocabularyList.length > 0;
    });
    // The last term was dropped, so there is nothing left to play.
    if (!gameState.isReview) showCantPlayDialog(this.tools.requestDialogs);
  }

  readonly speakVocabulary = (
    { vocabularyTerm, vocabularyExtraFields }: ObservableVocabulary,
    done?: () => void,
  ): void => {
    const { audio_f, audio_m } = vocabularyExtraFields;
    // Takes the first recording of the first entry of each voice, or undefined where there is
    // none. Both fields themselves must be lists.
    const recordings = { audio_f: audio_f[0]?.[0], audio_m: audio_m[0]?.[0] };
    this.tools.speaker.speakTerm({ vocabularyTerm, ...recordings }, done);
  };

  readonly stopSpeaking = (): void => this.tools.speaker.stop();

  /** How many terms to play at most. */
  protected getLimit(maxLimit: number): number {
    // Subclasses can lower or raise the learner's maximum here.
    return maxLimit;
  }

  /** There are terms to review, but none that this game can ask for. */
  protected showNoVocabularyLightBox(reason = this.getUnfitReason()): void {
    const { screenName, mode, maxLength, usesTermLength } = this.rules;
    const names = this.screen.selectedCategoryNames?.slice();
    // The same limits as in startGame; with others, the check could promise terms that the next
    // fetch then leaves out.
    const limits = { maxLength, usesTermLength, canAsk: (term: GameTerm) => this.canAsk(term) };
    // Handed on as a function, so the extra request is made just when the answer is wanted.
    const canPlayForFun = async () => {
      // Mixed practice is always played for points.
      if (this.screen.gameStats.isPlayNotPoint || mode === ModeMixGame.MIX_GAME) return false;
      const { fetchVocabularyDelegate } = this.tools;
      // Asks for more terms than the current list has: after an empty fetch that is 0, so a single
      // fitting term is enough.
      return fetchVocabularyDelegate.hasMoreThan(
        this.vocabularyList.length,
        { selectedCategoryNames: names },
        limits,
      );
    };
    const unfit = { reason, screenName, canPlayForFun };
    this.tools.requestDialogs.showEnd(() => this.offerOtherWays(names, unfit));
  }

  /**
   * Without a need for clues just the length can be at fault. With it, a maximum length adds
   * length as a possible reason; a maximum of 0 or none leaves the missing meaning.
   */
  protected getUnfitReason(): string {
    const { maxLength, needsClue } = this.rules;
    if (!needsClue) return frameworkStrings.tooLongOrShort;
    return maxLength ? frameworkStrings.tooLongOrNoMeaning : frameworkStrings.noMeaning;
  }

  /**
   * Unlike showNoVocabularyLightBox it passes no unfit reason, because the fetch itself found too
   * few terms.
   */
  protected showNotEnoughTermsDialog(names: Names): void {
    this.offerOtherWays(names);
  }

  private offerOtherWays(names: Names, unfit?: Unfit): void {
    offerOtherWays(this.tools, {
      skill: this.rules.skill,
      names,
      unfit,
      playForFun: () =>
        runInAction(() => {
          // Takes effect at the next startGame, which passes it to the fetch. setCategories clears
          // it, so it has to be set after a change of word books.
          this.screen.gameStats.isPlayNotPoint = true;
        }),
      setCategories: (chosen) => this.setCategories(chosen),
      start: this.startGame,
    });
  }

  /**
   * One clue that isn't empty is enough. Games that need none accept any term here.
   */
  protected canAsk(term: GameTerm): boolean {
    return !this.rules.needsClue || Object.values(getClues(term)).some(({ length }) => length > 0);
  }

  private takeTerms(terms: GameTerm[]): void {
    const { screen, tools } = this;
    // Set before the dialogs below, because canPlayForFun reads its length.
    this.vocabularyList = terms;
    const isEmpty = terms.length === 0;
    // The list and isReview change together, so views don't take an empty list for one to review.
    runInAction(() => {
      screen.gameState.vocabularyList.replace(terms.map((term) => new ObservableVocabulary(term)));
      screen.gameState.isReview = !isEmpty;
    });
    // An empty result goes on to the explanation; otherwise the waiting dialog is closed and the
    // terms show.
    if (isEmpty) this.showNoVocabularyLightBox();
    else tools.dialogDelegate.dismiss();
  }

  /**
   * Too few terms is an expected outcome with its own code for each skill, and leads to other ways
   * to play. Other failures are shown as such.
   */
  private showFetchFailure(failure: Failure, names: Names): void {
    if (failure.errorCode === skillTable[this.rules.skill].notEnough)
      this.tools.requestDialogs.showEnd(() => this.showNotEnoughTermsDialog(names));
    else this.tools.requestDialogs.showFailure(failure);
  }

  /** Playing for fun was chosen for a word book with nothing due: the next one may have due terms. */
  protected setCategories(names: Names): void {
    runInAction(() => {
      // Copied into a new observable array, so later changes to the caller's list don't reach the
      // screen. Undefined stays undefined.
      this.screen.selectedCategoryNames = names && observable.array([...names]);
      this.screen.gameStats.isPlayNotPoint = false;
    });
  }
}
