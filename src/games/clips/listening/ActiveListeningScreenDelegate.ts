import { observable, runInAction } from "mobx";
import { Grade } from "@/core/enums/Grade";
import type { GameEntry, GamePlace } from "@/video/progress/GameEntry";
import { ClipGameDelegate } from "../frame/ClipGameDelegate";
import { ObservableClipGameScreen } from "../frame/ObservableClipGameScreen";

export class ObservableActiveListeningScreen extends ObservableClipGameScreen {
  /** The line that is played. */
  @observable accessor currentIndex = 0;
  /** The lines that the learner has gone on from. */
  readonly listenedArr = observable.set<number>();
  /** The line has been said, and waits for the learner. */
  @observable accessor isWaiting = false;
  @observable accessor isTextShown = false;
  /** Going on plays the same line once more. */
  @observable accessor repeats = false;
  /** Every line has been listened to, and the last one left. */
  @observable accessor isFinished = false;
  /** How well the learner says they know the clip, once they have been asked. */
  @observable accessor selectedGrade: Grade | undefined;

  get done(): number {
    return this.listenedArr.size;
  }

  get total(): number {
    return this.observableVideoDetailScreen.lines.length;
  }

  override get isLoop(): boolean {
    return this.repeats;
  }
}

const SECOND = 1000;

/** The learner hears a line before they read it, and goes on when they have understood. */
export class ActiveListeningScreenDelegate extends ClipGameDelegate<ObservableActiveListeningScreen> {
  private readonly timers = new Set<ReturnType<typeof setTimeout>>();

  protected prepareQuestions({ listenedArr = [], currentIndex = 0 }: GameEntry): void {
    const { length } = this.video.lines;
    this.model.listenedArr.replace(listenedArr.filter((index) => index < length));
    this.goToLine(Math.max(Math.min(currentIndex, length - 1), 0));
  }

  /** Any line can be chosen; those that were left out come at the end. */
  readonly goToLine = (index: number): void => {
    this.stopWaiting();
    runInAction(() => {
      this.model.currentIndex = index;
      this.model.isFinished = false;
      this.model.isWaiting = false;
      this.model.isTextShown = false;
    });
    this.playSub(index);
  };

  protected override onLineSaid(): void {
    if (this.model.isFinished) return;
    const { delayShowSub, autoJumpNextSub } = this.video.settings.other;
    runInAction(() => {
      this.model.isWaiting = true;
    });
    this.stopWaiting();
    if (delayShowSub > 0) this.after(delayShowSub, this.showText);
    else this.showText();
    if (autoJumpNextSub > 0) this.after(delayShowSub + autoJumpNextSub, this.goOn);
  }

  readonly showText = (): void =>
    runInAction(() => {
      this.model.isTextShown = true;
    });

  readonly goOn = (): void => {
    const { model, video } = this;
    const { listenedArr, currentIndex, game } = model;
    const { length } = video.lines;
    const isNew = !listenedArr.has(currentIndex);
    if (isNew)
      runInAction(() => {
        listenedArr.add(currentIndex);
        model.point += game.point;
      });
    if (model.repeats) this.goToLine(currentIndex);
    else if (currentIndex < length - 1) this.goToLine(currentIndex + 1);
    else if (listenedArr.size < length)
      this.goToLine(video.lines.findIndex((_, index) => !listenedArr.has(index)));
    else {
      this.stopWaiting();
      video.player.pause();
      runInAction(() => {
        model.isFinished = true;
      });
    }
    if (isNew) this.keepPlace();
  };

  override onLoop(): void {
    runInAction(() => {
      this.model.repeats = !this.model.repeats;
    });
  }

  override stop(): void {
    this.stopWaiting();
    super.stop();
  }

  protected override get isResting(): boolean {
    return !this.video.player.isPlaying;
  }

  /** Only a clip that was cut is in the word book, and takes a grade. */
  readonly askForGrade = (): void => {
    if (this.screen.passedProps.cutClipId) this.setGrade(Grade.GOOD);
    else this.finish();
  };

  readonly setGrade = (grade: Grade): void =>
    runInAction(() => {
      this.model.selectedGrade = grade;
    });

  readonly onEndGame = (): void => this.finish();

  protected override review(): void {
    const { cutClipId } = this.screen.passedProps;
    const { selectedGrade } = this.model;
    if (cutClipId && selectedGrade) this.tools.reviewDelegate.save(cutClipId, selectedGrade);
  }

  protected getPlace(): GamePlace {
    const { currentIndex, done, total } = this.model;
    const listenedArr = [...this.model.listenedArr].sort((first, second) => first - second);
    return { currentIndex, listenedArr, percent: done / Math.max(total, 1) };
  }

  private after(seconds: number, act: () => void): void {
    const timer = setTimeout(() => {
      this.timers.delete(timer);
      // Whoever is looking a word up, or is asked something, is not hurried on.
      if (this.isCovered) this.after(seconds, act);
      else act();
    }, seconds * SECOND);
    this.timers.add(timer);
  }

  private stopWaiting(): void {
    for (const timer of this.timers) clearTimeout(timer);
    this.timers.clear();
  }
}
