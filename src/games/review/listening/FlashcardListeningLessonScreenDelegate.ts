/*
 * Plays a lesson of cards without the learner's hands: `prepareCard` starts `playCard`, which runs
 * the steps of a card one after another and then moves on through `nextItem`. Pausing, leaving a
 * card, ending and closing all raise the shared counter `run`; a `playCard` that finds another
 * number than its own after a wait gives up. Each card heard gets the full grade and its points
 * once. Pause, shuffle and repeat live in the observable control state, which the delegate
 * consults as it plays.
 */
import { observable, runInAction } from "mobx";
import { config } from "@/core/config/config";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { sleep } from "@/core/utils/sleep";
import { convertPointToStatus } from "@/exercises/points/convertPointToStatus";
import { keepAwake } from "@/platform/keep-awake";
import { getMeaningLanguage } from "@/state/set/getMeaningLanguage";
import { getSourceLanguage } from "@/state/terms/getSourceLanguage";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { FlashcardListeningSettings } from "../../settings/listening/FlashcardListeningSettingsDelegate";
import { CardLessonDelegate } from "../card/CardLessonDelegate";
import type { CardLessonTools } from "../card/createCardTools";
import { ObservableSpacedRepetitionLessonScreen } from "../card/ObservableSpacedRepetitionLessonScreen";
import type { ReviewLessonParams } from "../lesson/ObservableReviewLesson";

/**
 * `ALL` starts the lesson over after its last card, `ONE` plays the same card again, and `NONE`
 * ends the lesson.
 */
export enum RepeatStatus {
  ONE = "one",
  ALL = "all",
  NONE = "none",
}

/** How the cards are played. */
class ObservableControlState {
  @observable accessor isShuffle = false;
  @observable accessor isRepeat = RepeatStatus.NONE;
  @observable accessor isPause = false;
}

export class ObservableFlashcardListeningLessonScreen extends ObservableSpacedRepetitionLessonScreen {
  readonly controlState = new ObservableControlState();
}

type Step = (done: () => void) => void;

const { score } = config.flashcardListening;
/**
 * Nobody judges a card that is only heard, so it gets the grade of full points: `score` out of
 * `score`.
 */
const FULL_SCORE = convertPointToStatus(score, score);
/** Long enough to read a card that nothing is said of. */
const SHORTEST = 1000;

const { NONE, ONE, ALL } = RepeatStatus;
/**
 * The order in which the button goes round: none, all, one, and none again.
 */
const nextRepeat = { [NONE]: ALL, [ALL]: ONE, [ONE]: NONE };

/** Plays the cards by itself, and reads them aloud: the learner needs no hands, and no eyes. */
export class FlashcardListeningLessonScreenDelegate extends CardLessonDelegate<ObservableFlashcardListeningLessonScreen> {
  /** Counts what is played, so that nothing of an earlier card goes on. */
  private run = 0;

  /**
   * Read once in the constructor; a setting changed later doesn't affect the running lesson.
   */
  private readonly settings: FlashcardListeningSettings;
  /** Of the definitions whose source doesn't tell it. */
  private readonly meaningLanguageCode: string;

  constructor(
    screen: OpenScreen<ReviewLessonParams, ObservableFlashcardListeningLessonScreen>,
    tools: CardLessonTools<FlashcardListeningSettings>,
  ) {
    // With `isOnlyPractice`, `keepAnswer` puts a grade in the list for the result but hands
    // nothing to the grade saver. Points are still earned.
    super(screen, tools, {
      skill: TypeSkillGame.INPUT,
      isOnlyPractice: true,
      pointsPerAnswer: score,
      names: { finish: "listen flashcard", points: "flascardListening" },
    });
    this.settings = tools.settingsDelegate.getCurrentSettings();
    this.meaningLanguageCode = getMeaningLanguage(screen.rootStore);
  }

  prepareCard(): void {
    // A card that comes up during a pause stays silent until `togglePlay` calls this again.
    if (this.model.controlState.isPause) return;
    // A phone that locks itself falls silent.
    keepAwake.activate();
    this.tools.learningTimerDelegate.startTimer();
    void this.playCard();
  }

  readonly togglePlay = (): void => {
    const { controlState } = this.model;
    // The flag has to change first: `prepareCard` returns at once while it says pause. Playing on
    // starts the card from its first step, not from where it stopped.
    runInAction(() => {
      controlState.isPause = !controlState.isPause;
    });
    if (controlState.isPause) this.stop();
    else this.prepareCard();
  };

  readonly toggleShuffle = (): void => {
    const { controlState } = this.model;
    runInAction(() => {
      controlState.isShuffle = !controlState.isShuffle;
    });
    // Only switching on mixes the cards still to come. Switching off leaves them in the order they
    // have by then.
    if (controlState.isShuffle) this.model.cards.shuffleRest();
  };

  readonly toggleRepeat = (): void => {
    const { controlState } = this.model;
    runInAction(() => {
      controlState.isRepeat = nextRepeat[controlState.isRepeat];
    });
  };

  /** The card counts as heard. After the last one the lesson starts again, or ends. */
  readonly nextItem = (): void => {
    const { cards, reviewState, controlState, shouldShowResult } = this.model;
    // A second call while the card fades out, or once the result shows, would otherwise skip a
    // card or start one behind the result.
    if (reviewState.shouldRunFadeOutAnimation || shouldShowResult.get()) return;
    this.setGrade();
    if (!cards.isDone()) this.leaveCard(() => this.showCard(cards.next(), reviewState.currentIndex + 1));
    else if (controlState.isRepeat === NONE) this.end();
    else
      this.leaveCard(() => {
        // The cards are shuffled after the restart, so the first card keeps its place and the
        // others are mixed anew in each round.
        const first = cards.restart();
        if (controlState.isShuffle) cards.shuffleRest();
        this.showCard(first, 0);
      });
  };

  /** In place of the last card, which a lesson that repeats never reaches. */
  readonly end = (): void => {
    // Comes first, so that no step still waiting plays on behind the result.
    this.stop();
    this.endLesson();
  };

  override close(): void {
    // A waiting `playCard` can outlive the screen; the new number makes it return at its next
    // check.
    this.run++;
    keepAwake.deactivate();
    super.close();
  }

  protected override leaveCard(goOn: () => void): void {
    // Matters when the learner moves on by hand: without it the old `playCard` would finish its
    // rest and call `nextItem` for the new card.
    this.run++;
    super.leaveCard(goOn);
  }

  /** A card that is heard again earns nothing more. */
  private setGrade(): void {
    const { model } = this;
    const { vocabularyId } = model.reviewState.vocabulary;
    // Has to come before `keepAnswer`, which enters the term in this very list. With three cards
    // of 20 points, a second round leaves the score at 60.
    if (model.gradeListState.gradeList.has(vocabularyId)) return;
    runInAction(() => {
      model.score += model.isPlayNotPoint ? 1 : score;
    });
    this.keepAnswer(vocabularyId, FULL_SCORE);
  }

  private stop(): void {
    this.run++;
    this.stopReading();
    keepAwake.deactivate();
    // Paused and not stopped, since `prepareCard` may start the timer again.
    this.tools.learningTimerDelegate.pauseTimer();
  }

  private async playCard(): Promise<void> {
    // Takes a number of its own, which also puts an end to any earlier run.
    const run = ++this.run;
    const steps = this.createSteps();
    for (const step of steps) {
      await new Promise<void>((resolve) => step(resolve));
      // Checked after every wait, as the learner may have paused or moved on meanwhile.
      if (run !== this.run) return;
      // What is read comes right after the card has turned.
      if (step === this.turn && step !== steps.at(-1)) continue;
      // Also reached when the turn is the last step, so that an answer nobody reads aloud can
      // still be seen.
      await this.rest();
      if (run !== this.run) return;
    }
    // Looked up after each playing, so a change of the button takes effect at the end of the card.
    // The index stays, and the grade is given although `nextItem` is passed over.
    if (this.model.controlState.isRepeat === ONE) {
      this.setGrade();
      this.showCard(this.model.cards.current(), this.model.reviewState.currentIndex);
    } else this.nextItem();
  }

  /** What happens to a card, in this order: first its question is read, then its answer. */
  private createSteps(): Step[] {
    const { autoplayAudioBefore, autoplayAudio, autoplayDefinition, autoplayExample } = this.settings;
    const isForward = this.model.reviewState.currentQuestionType === "forward";
    // Pairs of a condition and a step. With all settings on, a forward card says the term, turns,
    // then says the meaning and the term again. The other way round the meaning is the question,
    // and the term is said once if either of its two settings is on.
    const steps: [boolean, Step][] = isForward
      ? [
          [autoplayAudioBefore, this.sayTerm],
          [true, this.turn],
          [autoplayDefinition, this.sayMeaning],
          [autoplayAudio, this.sayTerm],
        ]
      : [
          [autoplayDefinition, this.sayMeaning],
          [true, this.turn],
          [autoplayAudioBefore || autoplayAudio, this.sayTerm],
        ];
    // Without an example the step is left out altogether, and its rest with it.
    steps.push([autoplayExample && this.example !== "", this.sayExample]);
    return steps.flatMap(([isWanted, step]) => (isWanted ? step : []));
  }

  private readonly turn: Step = (done) => {
    this.showAnswer();
    done();
  };

  private readonly sayTerm: Step = (done) => this.readTerm(undefined, done);

  /** Each language in a voice of its own. */
  private readonly sayMeaning: Step = async (done) => {
    // Remembered so that the loop below can stop between two languages. `done` is called even
    // then, which lets `playCard` go on to its own check and return.
    const { run } = this;
    const texts = new Map<string, string[]>();
    for (const { plainMeaning, source } of this.model.reviewState.vocabulary.definitions) {
      const language = getSourceLanguage(source) ?? this.meaningLanguageCode;
      // Definitions are grouped by language in order of first appearance: for en, vi, en the first
      // and third are read together, then the second.
      texts.set(language, [...(texts.get(language) ?? []), plainMeaning]);
    }
    for (const [languageCode, meanings] of texts) {
      if (run !== this.run) break;
      await new Promise<void>((resolve) =>
        this.tools.speaker.speakText(meanings.join(". "), resolve, { languageCode }),
      );
    }
    done();
  };

  private readonly sayExample: Step = (done) => this.tools.exampleSpeaker.speakText(this.example, done);

  private rest(): Promise<void> {
    // The setting is in seconds: 2 gives 2000 milliseconds, while 0 is raised to 1000.
    return sleep(Math.max(this.settings.breakTime * 1000, SHORTEST));
  }
}
