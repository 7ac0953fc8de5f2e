import type { Observer } from "@/core/observer/Observer";
import type { LearningInfoDelegate } from "@/gamification/learning/LearningInfoDelegate";
import { LearningTimerDelegate } from "@/gamification/learning/LearningTimerDelegate";
import { ObservableLearningTimer } from "@/gamification/learning/ObservableLearningTimer";
import type { LinePlayer } from "./LinePlayer";

/** Whoever leaves a look-up open for longer than these milliseconds does something else. */
const LONGEST_LOOKUP = 60_000;
/** The timer counts whole seconds: so much more makes up for what it loses at each stop. */
const HALF_SECOND = 500;
/** A browser that is closed in the middle of a film loses no more than these seconds. */
const KEPT_EVERY = 60;

/** Counts the time in which a video plays, or a word of it is looked up, as learning. It ends with the screen. */
export class WatchingTime {
  private readonly timer: LearningTimerDelegate;
  private limit: ReturnType<typeof setTimeout> | undefined;

  /** `getLookup` answers what stands for the open look-up. */
  constructor(
    observer: Observer,
    private readonly player: Pick<LinePlayer, "isPlaying" | "isLoading">,
    day: Pick<LearningInfoDelegate, "temInput" | "temSpeak" | "temWriting" | "updateDailyInfo">,
    private readonly getLookup: () => object | undefined = () => undefined,
  ) {
    const time = new ObservableLearningTimer();
    this.timer = new LearningTimerDelegate(observer, time, day);
    observer.reaction(() => this.activity, this.count);
    observer.reaction(
      () => Math.floor(time.seconds / KEPT_EVERY),
      () => {
        this.timer.stopTimer();
        this.timer.startTimer();
      },
    );
  }

  /** For an app that is left and may be closed: the day gets what was counted so far. */
  keep(): void {
    this.timer.stopTimer();
    this.count();
  }

  private get activity(): object | undefined {
    const { player } = this;
    return player.isPlaying && !player.isLoading ? player : this.getLookup();
  }

  private readonly count = (): void => {
    const { activity, timer } = this;
    clearTimeout(this.limit);
    if (activity) timer.startTimer();
    if (activity !== this.player)
      this.limit = setTimeout(() => timer.pauseTimer(), activity ? LONGEST_LOOKUP : HALF_SECOND);
  };
}
