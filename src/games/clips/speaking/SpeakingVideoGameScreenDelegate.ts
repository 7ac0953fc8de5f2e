/*
 * Runs the shadowing game: asks for each line, listens, and takes a finished try as a right answer
 * whatever its score. The speaking question reports back through callbacks, and the base class
 * keeps the place, the points and the flow of the play. Listening is stopped or disposed of before
 * the base class closes its own part.
 */
import { SpeakingQuestion } from "@/exercises/speaking/SpeakingQuestion";
import type { DialogLine } from "@/state/video/VideoRecord";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { GameEntry } from "@/video/progress/GameEntry";
import type { ClipGameParams } from "../frame/ClipGameParams";
import { cleanLines } from "../frame/cleanLines";
import type { ClipGameTools } from "../frame/createClipTools";
import type { ObservableSpokenClipScreen } from "../frame/ObservableClipGameScreen";
import { SpokenGameDelegate } from "../frame/SpokenGameDelegate";

/** The learner says each line after the speaker. The score is for them alone: every line that was said counts. */
export class SpeakingVideoGameScreenDelegate extends SpokenGameDelegate<DialogLine> {
  readonly speakingQuestion: SpeakingQuestion;

  constructor(
    screen: OpenScreen<ClipGameParams, ObservableSpokenClipScreen<DialogLine>>,
    tools: ClipGameTools,
  ) {
    super(screen, tools);
    const { observableScreen: model } = screen;
    this.speakingQuestion = new SpeakingQuestion(screen, {
      getLanguageCode: () => "en",
      // Between questions there is no line to measure, so the length is 0.
      getDuration: () => (model.question ? this.getDuration(model.question) : 0),
      // The clip and the speaker fall silent first, or the microphone would record them along with
      // the learner.
      onSpeechStart: () => {
        this.video.player.pause();
        tools.speaker.stop();
      },
      onEndSpeakTranscript: () => this.answer(true),
    });
  }

  protected createQuestions(lines: readonly DialogLine[]): DialogLine[] {
    return cleanLines(lines);
  }

  protected getSeq({ seq }: DialogLine): number {
    return seq;
  }

  /** Goes on at the first line that has not been said. */
  protected override prepareQuestions({ strArr = [] }: GameEntry): void {
    const { model } = this;
    const { length } = this.createQuestions(this.video.lines);
    // Must come first, as the points and the place below follow from it. With 0 and 2 said of
    // three lines at 30 points, the learner has 60 and goes on at 1. Indexes past the end of the
    // present lines are dropped, so they earn nothing.
    model.strArr.replace(strArr.filter((index) => index < length));
    model.point = model.done * model.game.point;
    super.prepareQuestions({ currentIndex: this.findNextQuestion(0) });
  }

  protected override playQuestion(): void {
    const { question } = this.model;
    // The new line is set before it is played, so that a try is compared with this line and not
    // the last.
    if (question) this.speakingQuestion.ask(question.transcript);
    super.playQuestion();
  }

  protected override closePlay(): void {
    this.speakingQuestion.stopListening();
    super.closePlay();
  }

  protected override end(): void {
    this.speakingQuestion.dispose();
    super.end();
  }

  override stop(): void {
    this.speakingQuestion.dispose();
    super.stop();
  }
}
