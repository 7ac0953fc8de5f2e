/*
 * Runs the listening game line by line: goToLine plays a line, onLineSaid starts the timers that
 * show its text and go on, and goOn counts the line and picks the next. The state lies in the
 * observable screen, the pending timers here. Whatever leaves a line must clear those timers
 * first, or one of them would act on the line that follows.
 */
import { runInAction } from "mobx";
import { ClipGameDelegate } from "../frame/ClipGameDelegate";
import type { GameEntry, GamePlace } from "../frame/GameEntry";
import type { ObservableListeningScreen } from "./ObservableListeningScreen";

const SECOND = 1000;

/** The learner hears a line before they read it, and goes on when they have understood. */
export class ListeningDelegate extends ClipGameDelegate<ObservableListeningScreen> {
  private readonly timers = new Set<ReturnType<typeof setTimeout>>();

  protected prepareQuestions({ listenedArr = [], currentIndex = 0 }: GameEntry): void {
    const { length } = this.video.lines;
    // Saved indexes beyond the end are dropped, since the size of the set is compared with the
    // number of lines.
    this.screen.listened.replace(listenedArr.filter((index) => index < length));
    // Keeps the saved place in range: index 9 in a clip of 6 lines becomes 5, and a clip without
    // lines gives 0.
    this.goToLine(Math.max(Math.min(currentIndex, length - 1), 0));
  }

  /** Any line can be chosen; those that were left out come at the end. */
  readonly goToLine = (index: number): void => {
    this.stopWaiting();
    runInAction(() => {
      this.screen.currentIndex = index;
      this.screen.isWaiting = false;
      this.screen.isTextShown = false;
    });
    this.playLine(index);
  };

  protected override onLineSaid(): void {
    const { delayShowSub, autoJumpNextSub } = this.video.settings.other;
    runInAction(() => {
      this.screen.isWaiting = true;
    });
    // A line can be said more than once, so the timers of the last time go before new ones are
    // set.
    this.stopWaiting();
    if (delayShowSub > 0) this.after(delayShowSub, this.showText);
    else this.showText();
    // Both waits start when the line has been said: with 2 and 3 seconds the text comes after 2
    // and the next line after 5. At 0 or less, the learner has to go on.
    if (autoJumpNextSub > 0) this.after(delayShowSub + autoJumpNextSub, this.goOn);
  }

  readonly showText = (): void =>
    runInAction(() => {
      this.screen.isTextShown = true;
    });

  readonly goOn = (): void => {
    const { screen, video } = this;
    const { listened, currentIndex, game } = screen;
    const { length } = video.lines;
    // A line earns its points once, however often it is repeated or chosen again.
    if (!listened.has(currentIndex))
      runInAction(() => {
        listened.add(currentIndex);
        screen.point += game.point;
      });
    // Repeating comes before all else, so the game can't end while it is on. After the last line,
    // the first one left out is next: with 0, 1 and 3 of 4 lines heard, that is index 2.
    if (screen.repeats) this.goToLine(currentIndex);
    else if (currentIndex < length - 1) this.goToLine(currentIndex + 1);
    else if (listened.size < length) this.goToLine(video.lines.findIndex((_, index) => !listened.has(index)));
    else {
      this.stopWaiting();
      this.finish();
    }
  };

  override onLoop(): void {
    runInAction(() => {
      this.screen.repeats = !this.screen.repeats;
    });
  }

  override stop(): void {
    this.stopWaiting();
    super.stop();
  }

  protected getPlace(): GamePlace {
    const { listened, currentIndex, done, total } = this.screen;
    // Sorts a copy, and by number, as the default order compares text and would put 10 before 2.
    const listenedArr = [...listened].sort((first, second) => first - second);
    return { currentIndex, listenedArr, percent: done / Math.max(total, 1) };
  }

  /**
   * While the screen is covered the full wait starts anew. The new timer joins the set as well, so
   * stopWaiting can still reach it.
   */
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
