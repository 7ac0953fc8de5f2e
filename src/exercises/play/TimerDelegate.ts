import { config } from "@/core/config/config";
import { get } from "@/core/config/remoteSettings";
import type { Observer } from "@/core/observer/Observer";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import {
  type ObservableCommandList,
  ObservableScaleXCommand,
  ObservableStopAndResetCommand,
  ObservableStopCommand,
} from "../commands/ObservableCommandList";

export interface TimedScreen {
  readonly gameState: { remainingTime: number; readonly timerCommandList: ObservableCommandList };
}

interface TimerCallbacks {
  onTimeUp(): void;
}

/** The countdown of a question. It does not tick: the screen's time bar runs its commands. Times are milliseconds. */
export class TimerDelegate {
  constructor(
    private readonly observer: Observer,
    private readonly observableScreen: TimedScreen,
    /** Asked at each question. Countdowns can be switched off for everybody. */
    readonly hasCountdown = () => get("isCountdownTime") === true,
  ) {}

  /** Runs the remaining time down, where there is a countdown. */
  startTimer({ onTimeUp }: TimerCallbacks): void {
    if (!this.hasCountdown()) return;
    const { remainingTime } = this.observableScreen.gameState;
    const command = new ObservableScaleXCommand(0, remainingTime);
    this.commands.push(command);
    this.observer.when(() => command.state === "completed", onTimeUp);
  }

  startAndResetTimer(time: number, callbacks: TimerCallbacks): void {
    if (!this.hasCountdown()) return;
    this.setTime(time);
    this.startTimer(callbacks);
  }

  stopTimer(): void {
    this.commands.push(new ObservableStopCommand());
  }

  stopAndResetTimer(time = 0): void {
    this.setTime(time);
    this.commands.push(new ObservableStopAndResetCommand());
  }

  private get commands() {
    return this.observableScreen.gameState.timerCommandList.commands;
  }

  private setTime(time: number): void {
    this.observableScreen.gameState.remainingTime = time || config.reflex.timePerQuestion;
  }
}

/** The game mode without a countdown. */
const RELAXED: (typeof config.gameMode)[number] = "Relaxed";

/** Has no countdown for a learner who plays relaxed, or when it is switched off for everybody. */
export const createGameTimer = (
  { observer, rootStore }: Pick<ScreenTools, "observer" | "rootStore">,
  timed: TimedScreen,
): TimerDelegate =>
  new TimerDelegate(
    observer,
    timed,
    () => get("isCountdownTime") === true && rootStore.userStore.settings.gameSettings.gameMode !== RELAXED,
  );
