import { SpeakingQuestion } from "@/exercises/speaking/SpeakingQuestion";
import type { DialogLine } from "@/state/video/VideoRecord";
import type { GameEntry } from "@/video/progress/GameEntry";
import type { ClipGameParams } from "../frame/ClipGameParams";
import type { ClipGameTools } from "../frame/ClipGameTools";
import { cleanLines } from "../frame/cleanLines";
import type { ObservableSpokenClipScreen } from "../frame/ObservableSpokenClipScreen";
import { SpokenGameDelegate } from "../frame/SpokenGameDelegate";

/** The learner says each line after the speaker. The score is for them alone: every line that was said counts. */
export class SpeakingVideoGameScreenDelegate extends SpokenGameDelegate<DialogLine> {
  readonly speakingQuestion: SpeakingQuestion;

  constructor(screen: ObservableSpokenClipScreen<DialogLine>, params: ClipGameParams, tools: ClipGameTools) {
    super(screen, params, tools);
    this.speakingQuestion = new SpeakingQuestion(tools.eventBus, tools.dialogDelegate, {
      getLanguageCode: () => "en",
      getDuration: () => (screen.question ? this.getDuration(screen.question) : 0),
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
    const { screen } = this;
    const { length } = this.createQuestions(this.video.lines);
    screen.strArr.replace(strArr.filter((index) => index < length));
    screen.point = screen.done * screen.game.point;
    super.prepareQuestions({ currentIndex: this.findNextQuestion(0) });
  }

  protected override playQuestion(): void {
    const { question } = this.screen;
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
