import type { DialogLine } from "@/state/video/VideoRecord";
import { SpeakGameDelegate } from "../../speak/SpeakGameDelegate";
import type { ClipGameParams } from "../frame/ClipGameParams";
import type { ClipGameTools } from "../frame/ClipGameTools";
import { ClipQuestionDelegate } from "../frame/ClipQuestionDelegate";
import { cleanLines } from "../frame/cleanLines";
import type { GameEntry, GamePlace } from "../frame/GameEntry";
import type { ObservableClipQuestionScreen } from "../frame/ObservableClipQuestionScreen";

/** The learner says each line after the speaker. The score is for them alone: every line that was said counts. */
export class ClipSpeakingDelegate extends ClipQuestionDelegate<DialogLine> {
  readonly speakGameDelegate: SpeakGameDelegate;

  constructor(
    screen: ObservableClipQuestionScreen<DialogLine>,
    params: ClipGameParams,
    tools: ClipGameTools,
  ) {
    super(screen, params, tools);
    this.speakGameDelegate = new SpeakGameDelegate(
      tools.eventBus,
      tools.dialogDelegate,
      () => "en",
      () => {
        this.video.player.pause();
        tools.speaker.stop();
      },
    );
    tools.observer.reaction(
      () => this.isSaid,
      (isSaid) => {
        if (isSaid) this.answer(true);
      },
    );
  }

  /** Where the device can't understand speech, learners compare by ear. */
  private get isSaid(): boolean {
    const { result, engine } = this.speakGameDelegate;
    return result !== undefined || (engine.problem === "unavailable" && engine.hasRecording);
  }

  protected createQuestions(lines: readonly DialogLine[]): DialogLine[] {
    return cleanLines(lines);
  }

  protected getSeq({ seq }: DialogLine): number {
    return seq;
  }

  /** The entry names the last line that was passed, not the next one. */
  protected override prepareQuestions({ strArr, currentIndex = 0 }: GameEntry): void {
    super.prepareQuestions({ currentIndex: strArr ? currentIndex + 1 : 0 });
  }

  protected override getPlace(): GamePlace {
    const { done } = this.screen;
    return { ...super.getPlace(), currentIndex: done - 1, strArr: [...Array(done).keys()] };
  }

  protected override playQuestion(): void {
    const { question } = this.screen;
    if (question) this.speakGameDelegate.ask(question.transcript);
    super.playQuestion();
  }

  /** For those who can't speak now: without points. */
  readonly skip = (): void => this.passQuestion();

  override stop(): void {
    this.speakGameDelegate.engine.clear();
    super.stop();
  }
}
