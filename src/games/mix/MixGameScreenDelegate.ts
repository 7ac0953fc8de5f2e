/*
 * Runs the mix game: a few terms, each asked in several kinds, with points, time and grades going
 * by the kind of the current question. The terms come from fetches for each chosen skill, the
 * iterator plans the questions, and onQuestion prepares the state for each one. The handlers for
 * choices, letters, text and speech all end in the correct or incorrect handling of the base
 * class, which asks back through the overrides here for time, penalties, points and grade. Wrong
 * texts and time-ups are kept apart, because they cost differently.
 */
import { observable, observableRef, runInAction } from "mobx";
import { toFailure } from "@/core/actions/toFailure";
import { config } from "@/core/config/config";
import { get } from "@/core/config/remoteSettings";
import type { Grade } from "@/core/enums/Grade";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { CodedError } from "@/core/utils/CodedError";
import { ObservableWordConstructorGameState } from "@/exercises/letters/ObservableWordConstructorGameState";
import { WordConstructorDelegate } from "@/exercises/letters/WordConstructorDelegate";
import { ObservableSkillGameStats } from "@/exercises/play/ObservableSkillGameStats";
import type { SkillGameRules } from "@/exercises/play/SkillGameRules";
import { isSkillDue } from "@/exercises/skills/isSkillDue";
import { SpeakGameDelegate } from "@/exercises/speaking/SpeakGameDelegate";
import { isSpeechSkipped } from "@/exercises/speaking/skip/isSpeechSkipped";
import { speechRecognition } from "@/platform/speech-recognition";
import { getSpeechService } from "@/state/speech/getSpeechService";
import { skillTable } from "@/state/terms/skillTable";
import { findSynonyms } from "../fill/findSynonyms";
import type { FetchChoice } from "../framework/fetching/FetchVocabularyDelegate";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { frameworkStrings } from "../framework/frameworkStrings";
import { ObservableSpokenGameScreen } from "../framework/models/ObservableSpokenGameScreen";
import type { SkillGameTools } from "../framework/play/createSkillGameTools";
import { getTimeForTerm } from "../framework/play/getTimeForTerm";
import type { SkillGameLogic } from "../framework/play/SkillGame";
import { SkillGameDelegate } from "../framework/play/SkillGameDelegate";
import { getMixedGames } from "../settings/mix/getMixedGames";
import { MixGameSettingsDelegate } from "../settings/mix/MixGameSettingsDelegate";
import { getSpeakPoints } from "../speak/getSpeakPoints";
import { skipSpeech } from "../speak/skipSpeech";
import { MixGameQuestionIterator, type MixQuestion } from "./MixGameQuestionIterator";
import { mixKinds } from "./mixKinds";

/**
 * These apply while there is no question; otherwise the scoring getter puts the mode and section
 * of the question's own kind in their place.
 */
const rules: SkillGameRules<ScreenName.MIX_GAME_SCREEN> = {
  screenName: ScreenName.MIX_GAME_SCREEN,
  // Points and times go by the kind of each question.
  section: "mixGame",
  mode: ModeMixGame.MIX_GAME,
  skill: TypeSkillGame.INPUT,
  needsClue: true,
  hasClips: true,
  names: { start: "mixgame", finish: "mixGame", points: "mixgame" },
};

class ObservableMixGameGameStats extends ObservableSkillGameStats {
  /** The full points of the questions asked so far: each kind has its own. */
  @observable accessor totalMaxPointAll = 0;

  /**
   * Can't be a number of questions times one value, since the kinds differ in points. The total
   * grows as questions appear.
   */
  override get totalScore(): number {
    return this.totalMaxPointAll;
  }
}

export class ObservableMixGameScreen extends ObservableSpokenGameScreen<
  ObservableWordConstructorGameState<MixQuestion>,
  ObservableMixGameGameStats
> {}

/** A few terms are enough: each is asked for in several ways. */
const MOST_TERMS = 5;

/** Asks for the same few terms in several ways, and reviews all skills. */
export class MixGameScreenDelegate extends SkillGameDelegate<
  MixQuestion,
  ObservableMixGameScreen,
  MixGameQuestionIterator
> {
  /**
   * Works on the same game state as the screen, so the letters placed are visible to submitLetters
   * and isAnswered.
   */
  readonly wordConstructorDelegate = new WordConstructorDelegate(this.screen.gameState);
  readonly speakGameDelegate: SpeakGameDelegate;

  /** The right answer stands in the field. */
  @observable private accessor isTyped = false;
  /** Handed in for the current question. */
  @observableRef accessor wrongTexts: readonly string[] = [];
  /** The questions asked in this play, and how often the time of each has run out. */
  private readonly timeUps = new Map<string, number>();

  constructor(screen: ObservableMixGameScreen, tools: SkillGameTools) {
    const { rootStore } = tools;
    // Called for each fetch and each plan, so a change in the settings or in the ability to speak
    // counts from the next play on. It mustn't use this, which doesn't exist before super.
    const getKinds = () => {
      const { dataStorage } = rootStore.globalVarStore;
      const chosen = getMixedGames(dataStorage);
      // Nobody has to skip a quarter of the game because their device can't hear, or they can't speak now.
      const canSpeak =
        (speechRecognition.isAvailable(rootStore.setStore.existingCurrentSet.learningLanguageCode) ||
          getSpeechService() !== undefined) &&
        !isSpeechSkipped(dataStorage);
      const possible = canSpeak ? chosen : chosen.filter((id) => id !== "speak");
      // If speaking is the only kind chosen and isn't possible, the list would be empty and there
      // would be nothing to ask, so the choice stands as it is.
      return possible.length > 0 ? possible : chosen;
    };
    // Replaces the settings delegate of the tools, so that the base class works with the settings
    // of this game.
    const gameCommonSettingsDelegate = new MixGameSettingsDelegate(rootStore.setStore);
    super(screen, { ...tools, gameCommonSettingsDelegate }, rules, new MixGameQuestionIterator(getKinds));
    // The language is looked up through a function at the time of listening. The speaker stops
    // when speech starts, so its voice doesn't mix with the learner's.
    this.speakGameDelegate = new SpeakGameDelegate(tools, {
      getLanguageCode: () => this.languageCode,
      onSpeechStart: tools.speaker.stop,
    });
  }

  get languageCode(): string {
    return this.tools.rootStore.setStore.existingCurrentSet.learningLanguageCode;
  }

  readonly handleSelectAnswer = (answer: string, index: number): void => {
    const { gameState } = this.screen;
    const { vocabularyTerm, randomAnswers = [] } = gameState.currentQuestion ?? {};
    // A second tap while the first answer is being checked would be judged as well.
    if (gameState.checking) return;
    const isRight = answer === vocabularyTerm;
    runInAction(() => {
      gameState.indexSelect = index;
      gameState.containerAnimation = isRight ? "correct" : "incorrect";
      // The right button is pointed out only after a wrong choice.
      if (!isRight) gameState.indexCorrectAnswer = randomAnswers.indexOf(vocabularyTerm ?? "");
    });
    this.takeVerdict(isRight);
  };

  readonly submitLetters = (): void => {
    const { isComplete, isCorrect } = this.screen.gameState;
    // Letters that don't fill the term yet are no answer, and cost nothing.
    if (isComplete) this.takeVerdict(isCorrect);
  };

  /** Follows the field. */
  readonly type = (_text: string, isCorrect: boolean): void =>
    runInAction(() => {
      this.isTyped = isCorrect;
    });

  /** A written answer may be mended. */
  readonly submitText = (isCorrect: boolean, text: string): void => {
    if (isCorrect) {
      this.handleAnswerCorrect();
      return;
    }
    // Comes before the text is added: during this call isFirstAnswer must not yet find it among
    // the wrong texts.
    this.handleAnswerInCorrect(true);
    runInAction(() => {
      // A new array, because observableRef notices only that the reference has changed, not a
      // push.
      this.wrongTexts = [...this.wrongTexts, text];
    });
  };

  /** Nobody is kept from the rest of the questions by one of them. */
  get canSkip(): boolean {
    // With a threshold of 3, two wrong texts and a getCurFalse of 1 are enough.
    return this.wrongTexts.length + this.getCurFalse() >= get("numFalseShowSkipFillGame");
  }

  /**
   * The speaking delegate judges what was heard and calls one of the two.
   */
  readonly submitSpeech = (): void =>
    this.speakGameDelegate.handleSelectAnswer(
      () => this.handleAnswerCorrect(),
      () => this.handleAnswerInCorrect(),
    );

  /** The rest of the game leaves speaking out as well. */
  readonly skipSpeech = (): void =>
    skipSpeech(this.tools, () => {
      // Has to come before the count below, which relies on the questions left.
      this.questions.leaveOutSpeaking();
      const { gameStats } = this.screen;
      runInAction(() => {
        // Asked so far, plus the current one, plus what is left: at index 3 with 5 left the total
        // becomes 9.
        gameStats.total = gameStats.indexQuestion + 1 + this.questions.getNumberOfQuestionLeft();
      });
      this.skip();
    });

  readonly listen = (): void => {
    const { currentQuestion } = this.screen.gameState;
    if (currentQuestion) this.tools.speaker.speakTerm(currentQuestion);
  };

  /**
   * For writing and speaking the time depends on the term; the other kinds take the time of the
   * base class.
   */
  override getTimeToPlay() {
    const { section } = this.scoring;
    return section === "fillInTheBlank" || section === "speak"
      ? getTimeForTerm(this.screen.gameState.currentQuestion?.vocabularyTerm ?? "", section)
      : super.getTimeToPlay();
  }

  /**
   * Gives each skill once with its list of grades. The Map keeps a single entry for a repeated
   * key, so a list shared by two kinds isn't handed out twice.
   */
  protected override getGradesBySkill() {
    const lists = Object.values(mixKinds).map(
      ({ skill }) => [skill, this.screen.gradeListState[skillTable[skill].grades]] as const,
    );
    // Several kinds of question train the same skill.
    return [...new Map(lists)];
  }

  /**
   * The review gets both views of the result: the grades by question and the three lists by term
   * and skill.
   */
  override readonly showReviewGrades = (): void => {
    const { vocabularyList, gradeListState } = this.screen;
    this.tools.navigatorDelegate.push(ScreenName.REVIEW_GRADE_SCREEN, {
      skill: TypeSkillGame.INPUT,
      vocabularyList,
      isReview: false,
      originalGradeList: gradeListState.gradeList,
      originalGradeSpeakList: gradeListState.gradeSpeakList,
      originalGradeWritingList: gradeListState.gradeWritingList,
      originalGradeInputList: gradeListState.gradeInputList,
      onSaveSucceeded: () => {},
      playNext: this.restartAndCheckShowResult,
      quit: () => this.quit(true),
    });
  };

  override close(): void {
    super.close();
    this.speakGameDelegate.dispose();
  }

  private takeVerdict(isRight: boolean): void {
    if (isRight) this.handleAnswerCorrect();
    else this.handleAnswerInCorrect();
  }

  protected override get scoring() {
    const { mode } = this.screen.gameState.currentQuestion ?? {};
    return mode === undefined ? this.rules : { mode, section: mixKinds[mode].section };
  }

  protected override getLimit(maxLimit: number): number {
    // Of a limit of 20 terms 5 remain, while a limit of 3 stays 3.
    return Math.min(maxLimit, MOST_TERMS);
  }

  /** New words stay out where the learner plays with learned ones only. */
  protected override canAsk(term: GameTerm): boolean {
    const { lastLearnedAt, writing } = term;
    // A term counts as learned if it has been learned by input, or written at some time with
    // writing not disabled.
    const isLearned = lastLearnedAt !== null || (!!writing?.lastWrittenAt && !writing.disabled);
    return super.canAsk(term) && (isLearned || !this.usesLearnedOnly);
  }

  protected override getUnfitReason(): string {
    return this.usesLearnedOnly ? frameworkStrings.noneLearned : super.getUnfitReason();
  }

  private get usesLearnedOnly(): boolean {
    return this.settings.vocabularyPool === "learned";
  }

  /** Terms that are due for any of the chosen skills. */
  protected override async fetchTerms(choice: FetchChoice): Promise<GameTerm[]> {
    const kinds = this.questions.getKinds();
    const skills = Object.values(mixKinds)
      .filter(({ id }) => kinds.includes(id))
      .map(({ skill }) => skill);
    const found = new Map<string, GameTerm>();
    let isEmpty = false;
    // The Set keeps a skill that belongs to two kinds from being fetched twice.
    for (const skill of new Set(skills)) {
      if (found.size >= choice.limit) break;
      const { fetch, notEnough } = skillTable[skill];
      try {
        // Each fetch gets the full limit, so it can bring terms that are already here. With a
        // limit of 5, 3 found and 4 more of which 1 is known, 2 are added and the last is left
        // out.
        for (const term of await this.tools.fetchVocabularyDelegate[fetch](choice))
          if (found.size < choice.limit && !found.has(term.vocabularyId)) found.set(term.vocabularyId, term);
        isEmpty = false;
      } catch (caught) {
        isEmpty = toFailure(caught).errorCode === notEnough;
        // Once there are terms to play with, a failed fetch for a further skill is passed over.
        if (found.size === 0 && !isEmpty) throw caught;
      }
    }
    // Thrown with the code of the game's own skill, whichever skills were tried.
    if (found.size === 0 && isEmpty) throw new CodedError(skillTable[this.rules.skill].notEnough);
    return [...found.values()];
  }

  protected askNext(isRetry: boolean): MixQuestion | undefined {
    // On a retry the iterator first puts the current question back at the end of its queue.
    return this.questions.next(isRetry);
  }

  /**
   * Sets up what depends on the kind before anything is read aloud.
   */
  protected override onQuestion(): void {
    const { gameState, gameStats } = this.screen;
    if (!gameState.currentQuestion) return;
    const { mode, vocabularyTerm, questionId, vocabularyId } = gameState.currentQuestion;
    const { section, skill } = mixKinds[mode];
    // Not awaited: the question doesn't have to wait for its synonyms.
    if (mode === ModeMixGame.FILL_IN_THE_BLANK)
      void findSynonyms(this.tools, gameState.currentQuestion, this.screen.vocabularyList.get(vocabularyId));
    // The kind can change with every question, and with it the type of learning that the time is
    // booked on.
    this.tools.learningTimerDelegate.startTimer(skillTable[skill].learningType);
    runInAction(() => {
      this.wrongTexts = [];
      this.isTyped = false;
      // The entry in timeUps also marks a question as asked. One that comes back adds no full
      // points again: questions worth 50 and 40 make 90, even if one is repeated. This return
      // leaves only the action, and the steps below still run.
      if (this.timeUps.has(questionId)) return;
      this.timeUps.set(questionId, 0);
      gameStats.totalMaxPointAll += config[section].scorePerWordFirst;
    });
    gameState.resetSession();
    // The speaking delegate has to know the wanted term before the learner can answer.
    if (mode === ModeMixGame.SPEAK) this.speakGameDelegate.ask(vocabularyTerm);
    if (!this.tools.speaker.readsAloud()) return;
    // A spoken question reads out the term itself, the others their context.
    if (mode === ModeMixGame.SPEAK) this.listen();
    else this.speakContext();
  }

  protected override playCorrect(shortest: number, done: () => void): void {
    const { vocabularyTerm = "" } = this.screen.gameState.currentQuestion ?? {};
    // The clip follows the praise, and done waits until the clip lets it go on. The wrapper ties
    // done to the current play.
    super.playCorrect(shortest, () =>
      this.termClipDelegate.showAfterAnswer(vocabularyTerm, this.keepForPlay(done)),
    );
  }

  /**
   * Neither a scene nor the microphone may go on behind a pause.
   */
  protected override onPause(): void {
    this.termClipDelegate.close();
    this.speakGameDelegate.stopListening();
  }

  /** Nobody speaks against the clock. */
  protected override restartCountdown(): void {
    // Stopped and not just left alone, since the clock of the question before may still be
    // running.
    if (this.scoring.mode === ModeMixGame.SPEAK) this.tools.timerDelegate.stopAndResetTimer();
    else super.restartCountdown();
  }

  /**
   * Tells whether the right answer is already there though not handed in. Choices and speech have
   * no such state, so they give false.
   */
  protected override get isAnswered(): boolean {
    const { mode } = this.scoring;
    if (mode === ModeMixGame.WORD_CONSTRUCTOR) return this.screen.gameState.isCorrect;
    return mode === ModeMixGame.FILL_IN_THE_BLANK && this.isTyped;
  }

  /** A pause starts the clock again, whatever the question. */
  protected override handleTimeUp(): void {
    const { currentQuestion, checking } = this.screen.gameState;
    // Nothing is lost without a question, during the check of an answer, or while speaking.
    if (!currentQuestion || checking || currentQuestion.mode === ModeMixGame.SPEAK) return;
    const { questionId } = currentQuestion;
    // Counted before the base class takes over, so that getPenalties can already tell this time-up
    // from a wrong answer.
    this.timeUps.set(questionId, (this.timeUps.get(questionId) ?? 0) + 1);
    super.handleTimeUp();
  }

  /**
   * Speech earns points by its score, and a missing result counts as 0.
   */
  protected override calculatePoints(): number {
    const { result } = this.speakGameDelegate;
    return this.scoring.mode === ModeMixGame.SPEAK
      ? getSpeakPoints(result?.score ?? 0, false)
      : super.calculatePoints();
  }

  protected override getPenalties() {
    const { usedHint, currentQuestion } = this.screen.gameState;
    // Running out of time costs a heart, but is no wrong answer.
    const failures = this.getCurFalse() - (this.timeUps.get(currentQuestion?.questionId ?? "") ?? 0);
    // With a getCurFalse of 2 and one time-up, failures is 1. Letters count hints, and two or more
    // weigh double; text counts the wrong texts at weight 1.
    return this.scoring.mode === ModeMixGame.WORD_CONSTRUCTOR
      ? { count: usedHint, weight: usedHint > 1 ? 2 : 1, failures }
      : { count: this.wrongTexts.length, weight: 1, failures };
  }

  protected override isFirstAnswer(): boolean {
    // A wrong text can be mended within the same question, so the base class alone isn't relied on
    // to know of it.
    return super.isFirstAnswer() && this.wrongTexts.length === 0;
  }

  /** The term gets the grade in the skill that the question has trained. */
  protected override gradeQuestion({ questionId, vocabularyId, mode }: MixQuestion, grade: Grade): void {
    const { gradeListState } = this.screen;
    const { skill } = mixKinds[mode];
    const grades = gradeListState[skillTable[skill].grades];
    // Stored by question, due or not: the id carries the kind, so one term can hold several grades
    // here.
    runInAction(() => gradeListState.gradeList.set(questionId, grade));
    // The list of the skill goes by term. A term that isn't due for this skill gets no grade in it
    // and so keeps its level there.
    if (this.isDue(skill, vocabularyId)) this.giveGrade(skill, grades, vocabularyId, grade);
  }

  /** A term is played for one skill, and asked for with all. */
  private isDue(skill: TypeSkillGame, vocabularyId: string): boolean {
    const term = this.screen.vocabularyList.get(vocabularyId);
    // A term that isn't on the screen's list counts as not due.
    return term !== undefined && isSkillDue(skill, term, this.tools.rootStore.setStore.currentSet);
  }

  protected override reset(): void {
    super.reset();
    const { gradeSpeakList, gradeWritingList, gradeInputList } = this.screen.gradeListState;
    // Question ids are made of term and kind, so they can return in the next play. With old
    // entries left, their full points would be missing from the total.
    this.timeUps.clear();
    runInAction(() => {
      this.screen.gameStats.totalMaxPointAll = 0;
      for (const list of [gradeSpeakList, gradeWritingList, gradeInputList]) list.clear();
    });
  }

  protected override showNotEnoughTermsDialog(names: readonly string[] | undefined): void {
    // The new categories are set before the dialog closes, because startGame runs on its dismissal
    // and must find them.
    this.tools.fetchVocabularyDelegate.showNotEnoughTermsMixGameDialog(names, (categoryNames) => {
      this.setCategories(categoryNames);
      this.tools.dialogDelegate.dismiss(this.startGame);
    });
  }
}

/**
 * The screen, its statistics and the delegate all go by the same rules object, and each model
 * starts with fresh state.
 */
export const mixGame: SkillGameLogic<
  ObservableMixGameScreen,
  MixGameScreenDelegate,
  ScreenName.MIX_GAME_SCREEN
> = {
  rules,
  createModel: ({ selectedCategoryNames }) =>
    new ObservableMixGameScreen({
      rules,
      gameState: new ObservableWordConstructorGameState(),
      gameStats: new ObservableMixGameGameStats(rules),
      selectedCategoryNames,
    }),
  createDelegate: (screen, tools) => new MixGameScreenDelegate(screen, tools),
};
