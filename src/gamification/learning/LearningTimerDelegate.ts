import { action, observable, onBecomeUnobserved } from "mobx";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { KeyLearningType } from "@/core/enums/KeyLearningType";
import { LearningType } from "@/core/enums/LearningType";
import type { Observer } from "@/core/observer/Observer";
import { lifecycle } from "@/platform/lifecycle";
import type { LearningInfoDelegate } from "./LearningInfoDelegate";
import type { ObservableLearningTimer } from "./ObservableLearningTimer";

const SECOND = 1000;

const pendingTimes = {
  [LearningType.INPUT]: "temInput",
  [LearningType.SPEAK]: "temSpeak",
  [LearningType.WRITING]: "temWriting",
} as const;

type DayKeeper = Pick<LearningInfoDelegate, (typeof pendingTimes)[LearningType] | "updateDailyInfo">;

interface Score {
  score: number;
  /** How many questions there were. */
  total: number;
  pointPerQuestion: number;
  /** The share that a lesson gives on top. */
  bonus?: number;
  game: string;
  where: string;
}

/**
 * Brings the time and the points of a game, lesson or text into the day's record. The time goes on only while the
 * app is in front, and ends with the screen at the latest.
 */
export class LearningTimerDelegate {
  private ticking: ReturnType<typeof setInterval> | undefined;

  constructor(
    observer: Observer,
    private readonly timer: ObservableLearningTimer,
    private readonly learningInfoDelegate: DayKeeper,
  ) {
    const screen = observable.box(true);
    onBecomeUnobserved(screen, () => this.stopTimer());
    observer.autorun(() => screen.get());
  }

  /** Starts the time, or lets it go on: games call it at every question. */
  startTimer(learningType = this.timer.learningType): void {
    // The time until now was spent on something else.
    if (learningType !== this.timer.learningType) this.handOver(this.timer.seconds);
    this.timer.learningType = learningType;
    this.ticking ??= setInterval(this.tick, SECOND);
  }

  pauseTimer(): void {
    clearInterval(this.ticking);
    this.ticking = undefined;
  }

  resumeTimer(): void {
    this.startTimer();
  }

  /**
   * Hands the time over to the day's record.
   * @param isFinal the play is over: its points follow, and take the time with them; the next play starts at 0
   * @param countsInput the time that reading the text takes counts, in place of the clock's
   */
  stopTimer(isFinal = false, countsInput = false): void {
    this.pauseTimer();
    const { timer, learningInfoDelegate } = this;
    const unsent = this.handOver(countsInput ? this.limit(timer.totalInputSeconds) : timer.seconds);
    if (isFinal) timer.reset();
    else if (unsent > 0) learningInfoDelegate.updateDailyInfo([], { isLocalOnly: true });
  }

  /** Gives the day those of the seconds that it does not have yet, and answers how many they are. */
  private handOver(seconds: number): number {
    const { timer } = this;
    const unsent = Math.max(seconds - timer.recordedSeconds, 0);
    timer.recordedSeconds += unsent;
    this.learningInfoDelegate[pendingTimes[timer.learningType]] += unsent;
    return unsent;
  }

  /** Hands the time over and starts again at 0, for the next text. */
  stopAndResetTimer(): void {
    this.stopTimer();
    this.timer.reset();
  }

  /** Whether a score can have been earned with so many questions; one that cannot is reported. */
  checkMatchPoint({ score, total, pointPerQuestion, bonus = 0, game, where }: Score): boolean {
    const maxPoint = total * pointPerQuestion * (1 + bonus);
    if (score <= maxPoint) return true;
    RemoteLogger.logEvent("kest_game_not_match_point", { source: game, where, point: score, maxPoint });
    return false;
  }

  /** Adds a play to the day: its points, and the games or lessons that it counts as. */
  updateLearningPoint(score: number, key: KeyLearningType, units: number): Promise<void> {
    return this.learningInfoDelegate.updateDailyInfo([
      { key, value: units },
      { key: KeyLearningType.point, value: score },
    ]);
  }

  /** Adds a game with a video clip to the day. */
  updateLearningPointInVideo(score: number, units: number): Promise<void> {
    return this.updateLearningPoint(score, KeyLearningType.numGames, units);
  }

  private readonly tick = action((): void => {
    if (lifecycle.getState() === "foreground") this.timer.seconds = this.limit(this.timer.seconds + 1);
  });

  private limit(seconds: number): number {
    return this.timer.maxTime > 0 ? Math.min(seconds, this.timer.maxTime) : seconds;
  }
}
