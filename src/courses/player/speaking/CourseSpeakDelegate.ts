import type { ObservableSpeakQuestion } from "@/exercises/speaking/ObservableSpeakQuestion";
import { SpeakGameDelegate } from "@/exercises/speaking/SpeakGameDelegate";
import { popupConfirmSkipSpeak } from "@/exercises/speaking/skip/popupConfirmSkipSpeak";
import type { QuestionPlayer } from "../QuestionPlayer";

/** Has a sentence said. The learner decides which try counts. */
export class CourseSpeakDelegate {
  readonly speakGameDelegate: SpeakGameDelegate;

  constructor(
    readonly question: ObservableSpeakQuestion,
    private readonly player: QuestionPlayer,
  ) {
    const { eventBus, dialogDelegate, speaker } = player;
    this.speakGameDelegate = new SpeakGameDelegate(
      eventBus,
      dialogDelegate,
      () => player.languageCode,
      speaker.stop,
    );
    this.speakGameDelegate.ask(question.vocabularyTerm);
    this.listen();
  }

  readonly listen = (): void => this.player.speaker.speakTerm(this.question);

  readonly submit = (): void => {
    const { player, speakGameDelegate } = this;
    const speakScore = speakGameDelegate.result?.score;
    speakGameDelegate.handleSelectAnswer(
      () => player.handleAnswerCorrect({ speakScore }),
      () => player.handleAnswerInCorrect(),
    );
  };

  readonly skip = (): void =>
    popupConfirmSkipSpeak(this.player.dialogDelegate, () => this.player.setSkipSpeak());

  /** Gives the microphone back. */
  readonly close = (): void => this.speakGameDelegate.dispose();
}
