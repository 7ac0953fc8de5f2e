/*
 * Leads a question in which one given sentence is said aloud and scored. The constructor sets up
 * the scoring delegate, ties the player's clock to it, asks for the term and then speaks it, so
 * creating the object already makes sound. A result stays without effect on the player until
 * submit hands it over, which leaves room for further tries. Call close when the question goes
 * away, as it ends the reaction and disposes of the scoring delegate.
 */
import { reaction } from "mobx";
import type { ObservableSpeakQuestion } from "@/exercises/speaking/ObservableSpeakQuestion";
import { SpeakGameDelegate } from "@/exercises/speaking/SpeakGameDelegate";
import { STATUS } from "@/exercises/speaking/speakingConstants";
import type { QuestionPlayer } from "../QuestionPlayer";
import { confirmSkip } from "./confirmSkip";

/** Has a sentence said. The learner decides which try counts. */
export class CourseSpeakDelegate {
  readonly speakGameDelegate: SpeakGameDelegate;
  private readonly stopFollowing: () => void;

  constructor(
    readonly question: ObservableSpeakQuestion,
    private readonly player: QuestionPlayer,
  ) {
    // The speaker is stopped as soon as recording starts, otherwise the microphone could pick up
    // the sample sentence.
    this.speakGameDelegate = new SpeakGameDelegate(player, {
      getLanguageCode: () => player.languageCode,
      onSpeechStart: player.speaker.stop,
    });
    const { engine } = this.speakGameDelegate;
    // The clock is held while a result is on show or the engine is loading. A reaction doesn't run
    // for its first value, so holdClock is called only once this condition changes.
    this.stopFollowing = reaction(
      () => this.speakGameDelegate.result !== undefined || engine.status === STATUS.loading,
      player.holdClock,
    );
    this.speakGameDelegate.ask(question.vocabularyTerm);
    this.listen();
  }

  readonly listen = (): void => this.player.speaker.speakTerm(this.question);

  /**
   * The score is read before handleSelectAnswer runs, so the right-answer callback reports the try
   * that was submitted. A wrong answer passes no score on.
   */
  readonly submit = (): void => {
    const { player, speakGameDelegate } = this;
    const speakScore = speakGameDelegate.result?.score;
    speakGameDelegate.handleSelectAnswer(
      () => player.handleAnswerCorrect({ speakScore }),
      () => player.handleAnswerInCorrect(),
    );
  };

  readonly skip = (): void => confirmSkip(this.player);

  /** Gives the microphone back. */
  readonly close = (): void => {
    // Unfollowed first, so that whatever dispose changes no longer reaches the clock.
    this.stopFollowing();
    this.speakGameDelegate.dispose();
  };
}
