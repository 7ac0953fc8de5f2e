/*
 * Runs the speaking game: each term from the queue becomes a question, SpeakGameDelegate holds the
 * learner's tries and their result, and the screen delegate turns the last result into a graded
 * answer. askNext fetches a question, onQuestion starts it, submit settles it as correct or wrong,
 * and skipSpeech leaves it. isFirstAnswer and calculatePoints both read speakGameDelegate, so the
 * try has to be still there when they run. speakGame hands the rules, the model and the delegate
 * to the framework.
 */
import { runInAction } from "mobx";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { strings } from "@/core/strings/strings";
import { ObservableSkillGameState } from "@/exercises/play/ObservableSkillGameState";
import { ObservableSkillGameStats } from "@/exercises/play/ObservableSkillGameStats";
import type { SkillGameRules } from "@/exercises/play/SkillGameRules";
import { convertPointToStatus } from "@/exercises/points/convertPointToStatus";
import type { ObservableSpeakQuestion } from "@/exercises/speaking/ObservableSpeakQuestion";
import { SpeakGameDelegate } from "@/exercises/speaking/SpeakGameDelegate";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { ObservableSpokenGameScreen } from "../framework/models/ObservableSpokenGameScreen";
import type { SkillGameLogic } from "../framework/play/SkillGame";
import { SkillGameDelegate } from "../framework/play/SkillGameDelegate";
import { TermQueue } from "../framework/play/TermQueue";
import { createSpeakQuestion } from "./createSpeakQuestion";
import { getSpeakPoints } from "./getSpeakPoints";
import { skipSpeech } from "./skipSpeech";

/**
 * One object for the screen, its stats and the delegate, all built from it in speakGame, so the
 * three follow the same settings.
 */
const rules: SkillGameRules<ScreenName.SPEAK_SCREEN> = {
  screenName: ScreenName.SPEAK_SCREEN,
  section: "speak",
  mode: ModeMixGame.SPEAK,
  skill: TypeSkillGame.SPEAKING,
  hasClips: true,
  names: { start: "speak", finish: "speak", points: "speak" },
  countsEveryAnswer: true,
  isUntimed: true,
};

class SpeakQuestionIterator extends TermQueue<ObservableSpeakQuestion> {
  protected createQuestion(term: GameTerm): ObservableSpeakQuestion {
    return createSpeakQuestion(term);
  }
}

/**
 * Adds no members; it fixes the state and stats types, so that the delegate and speakGame can name
 * one class.
 */
export class ObservableSpeakScreen extends ObservableSpokenGameScreen<
  ObservableSkillGameState<ObservableSpeakQuestion>,
  ObservableSkillGameStats
> {}

/** The better a term is said, the more points it earns. The learner decides which try counts. */
export class SpeakScreenDelegate extends SkillGameDelegate<ObservableSpeakQuestion, ObservableSpeakScreen> {
  /** The microphone is to hear nobody but the learner. */
  private readonly beQuiet = (): void => {
    this.tools.speaker.stop();
    this.termClipDelegate.pauseVideo();
  };

  /**
   * Has to come after beQuiet: fields are set in the order they are written, and an earlier place
   * would pass undefined as onSpeechStart.
   */
  readonly speakGameDelegate = new SpeakGameDelegate(this.tools, {
    // A function, so the language is looked up when it is needed and not when the delegate is
    // built.
    getLanguageCode: () => this.tools.rootStore.setStore.existingCurrentSet.learningLanguageCode,
    onSpeechStart: this.beQuiet,
  });

  readonly listen = (): void => {
    const { currentQuestion } = this.screen.gameState;
    // Paused before the term is read, so the clip doesn't talk over it. This happens even when
    // there is no question.
    this.termClipDelegate.pauseVideo();
    if (currentQuestion) this.tools.speaker.speakTerm(currentQuestion);
  };

  /** The last try counts. */
  readonly submit = (): void =>
    this.speakGameDelegate.handleSelectAnswer(
      () => this.handleAnswerCorrect(),
      () => this.handleAnswerInCorrect(),
    );

  readonly skipSpeech = (): void =>
    skipSpeech(this.tools, () => {
      // Runs only when the skip is settled: at once while an earlier consent holds, otherwise
      // after the learner confirms. Until then the current try stays as it is. The function called
      // here is the imported skipSpeech, not this property.
      this.speakGameDelegate.tryQuestionAgain();
      this.skip();
    });

  /** What can't be said today is not asked again in this play. */
  override handleAnswerInCorrect(): void {
    const { gameState, gameStats } = this.screen;
    const { currentQuestion } = gameState;
    // The order matters: each check runs only if the one before it passed. Without a question no
    // answer is taken, and an answer that is not accepted costs no heart. If takeHeart returns
    // false, nothing is graded and the game doesn't move on from here.
    if (!currentQuestion || !this.takeAnswer() || !this.takeHeart(strings.Game_stopped)) return;
    this.gradeQuestion(currentQuestion, convertPointToStatus(0, 1));
    runInAction(() => {
      gameStats.indexQuestion++;
    });
    // Zero points for a wrong answer; the next question is asked from the callback, not straight
    // away.
    this.playCorrect(0, () => this.next());
  }

  override close(): void {
    super.close();
    // The speech part is owned by this delegate, so it is disposed of here, after the base class
    // has closed.
    this.speakGameDelegate.dispose();
  }

  protected override onPause(): void {
    // A pause ends only the listening; the speech delegate itself stays usable until close.
    this.speakGameDelegate.stopListening();
  }

  protected askNext(): ObservableSpeakQuestion | undefined {
    return this.questions.next();
  }

  protected override onQuestion(): void {
    const { currentQuestion } = this.screen.gameState;
    if (!currentQuestion) return;
    const { vocabularyTerm } = currentQuestion;
    // The speech delegate gets the new term before anything is read aloud or shown.
    this.speakGameDelegate.ask(vocabularyTerm);
    // listen pauses the clip first, so it goes before the clip of the new term is shown.
    if (this.tools.speaker.readsAloud()) this.listen();
    // The term by itself is the model to follow: its scene waits for a touch.
    if (this.showsClips) this.termClipDelegate.showWithQuestion(vocabularyTerm, false);
  }

  protected override isFirstAnswer(): boolean {
    // A term said right only after "try again" is no first answer, even if the base class would
    // still count it as one.
    return super.isFirstAnswer() && !this.speakGameDelegate.hasTriedAgain;
  }

  protected override calculatePoints(): number {
    // Without a result the score is 0, which is then turned into points like any other score.
    const { score = 0 } = this.speakGameDelegate.result ?? {};
    return getSpeakPoints(score, this.screen.gameStats.isPlayNotPoint);
  }
}

export const speakGame: SkillGameLogic<ObservableSpeakScreen, SpeakScreenDelegate, ScreenName.SPEAK_SCREEN> =
  {
    rules,
    createModel: ({ selectedCategoryNames }) =>
      new ObservableSpeakScreen({
        rules,
        gameState: new ObservableSkillGameState(),
        gameStats: new ObservableSkillGameStats(rules),
        selectedCategoryNames,
      }),
    // A new queue for each delegate, so two plays never share their remaining terms.
    createDelegate: (screen, tools) =>
      new SpeakScreenDelegate(screen, tools, rules, new SpeakQuestionIterator()),
  };
