import { action, computed, observable, observableRef } from "mobx";
import type { VideoEvents, VideoHandle } from "@/platform/video/types";
import type { DialogLine } from "@/state/video/VideoRecord";
import { findLineIndex } from "./findLineIndex";

/** The part of a video that is played, in seconds. Without an end, the video plays to its own. */
export interface PlayRange {
  start: number;
  end?: number;
}

export interface LinePlayerHooks {
  /** The line has been said to its end, once for each time it was played. */
  onLineEnd?(index: number): void;
  onEnd?(): void;
}

/** Reports from before a jump still arrive after it. */
const OLD_REPORTS = 15;
const JUMP_TOLERANCE = 1;
/** Going back within a line's first moments means the line before. */
const RESTART_AFTER = 1.5;

/**
 * A video that is played line by line: it knows the line being said, repeats it, and stops behind it. Views draw
 * it and give it the surface that plays; games listen to its hooks.
 */
export class LinePlayer implements VideoEvents {
  @observableRef accessor lines: readonly DialogLine[] = [];
  /** The line being said, or said last; -1 before the first one. */
  @observable accessor lineIndex = -1;
  @observable accessor isReady = false;
  @observable accessor isPlaying = false;
  @observable accessor isEnded = false;
  @observable accessor hasFailed = false;
  /** In seconds; changes ten times a second, so only what moves with it should observe it. */
  @observable accessor currentTime = 0;
  @observable accessor duration = 0;
  @observable accessor rate = 1;
  @observable accessor repeatsLine = false;
  @observable accessor pausesAfterLine = false;
  /** Seconds after which a pause behind a line ends by itself; 0 waits for the learner. */
  @observable accessor goesOnAfter = 0;
  /** How far the jumps lead where there are no lines, in seconds. */
  @observable accessor step = 10;
  /** Counts the attempts to load, so that the view starts anew with each. */
  @observable accessor attempt = 0;
  @observableRef accessor range: PlayRange = { start: 0 };

  private surface: VideoHandle | null = null;
  private wantsToPlay = false;
  private wasPlaying = false;
  private jump: { target: number; reports: number } | undefined;
  /** The line behind which the player has stopped, or that was told to have ended. */
  private endedLine = -1;
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(private readonly hooks: LinePlayerHooks = {}) {}

  @computed get line(): DialogLine | undefined {
    return this.lines[this.lineIndex];
  }

  /** The seconds that the progress bar shows. */
  @computed get end(): number {
    return this.range.end || this.duration;
  }

  /** For the `ref` of the view that plays. */
  readonly connect = (surface: VideoHandle | null): void => {
    this.surface = surface;
  };

  /** Loads something else, or the same once more. */
  @action load(lines: readonly DialogLine[], range: PlayRange = { start: 0 }, plays = true): void {
    this.reset(range.start);
    this.duration = 0;
    this.lines = lines;
    this.lineIndex = -1;
    this.range = range;
    this.wantsToPlay = plays;
  }

  /** Lines in another language, or cut differently: the video goes on. */
  @action setLines(lines: readonly DialogLine[]): void {
    this.lines = lines;
    this.endedLine = -1;
    this.lineIndex = findLineIndex(lines, this.currentTime * 1000);
  }

  /** After a failure: the same place once more. */
  readonly reload = action((): void => {
    this.reset(this.currentTime);
    this.wantsToPlay = true;
  });

  @action private reset(time: number): void {
    this.stopWaiting();
    this.attempt += 1;
    this.isReady = false;
    this.isPlaying = false;
    this.isEnded = false;
    this.hasFailed = false;
    this.currentTime = time;
    this.endedLine = -1;
    this.jump = undefined;
  }

  readonly play = action((): void => {
    this.stopWaiting();
    this.wantsToPlay = true;
    if (this.isEnded) this.seek(this.range.start);
    else if (this.repeatsLine && this.line && this.endedLine === this.lineIndex)
      this.seek(this.line.cueStart / 1000);
    this.surface?.play();
  });

  readonly pause = (): void => {
    this.stopWaiting();
    this.wantsToPlay = false;
    this.surface?.pause();
  };

  /** While another voice speaks to the pictures. */
  readonly setMuted = (isMuted: boolean): void => this.surface?.setMuted?.(isMuted);

  readonly toggle = (): void => (this.isPlaying ? this.pause() : this.play());

  /** While something covers the video; `resume` goes on only if it was playing. */
  readonly pauseAll = (): void => {
    const isStarting = !this.isReady && this.wantsToPlay;
    this.wasPlaying ||= this.isPlaying || isStarting || this.timer !== undefined;
    this.pause();
  };

  readonly resume = (): void => {
    if (this.wasPlaying) this.play();
    this.wasPlaying = false;
  };

  readonly seek = action((seconds: number): void => {
    const { range, end } = this;
    const target = Math.max(range.start, end ? Math.min(seconds, end) : seconds);
    this.stopWaiting();
    this.isEnded = false;
    this.endedLine = -1;
    this.jump = { target, reports: 0 };
    this.currentTime = target;
    this.lineIndex = findLineIndex(this.lines, target * 1000);
    this.surface?.seek(target);
  });

  /** Plays the line from its start. */
  readonly goToLine = action((index: number): void => {
    const line = this.lines[index];
    if (!line) return;
    this.seek(line.cueStart / 1000);
    this.lineIndex = index;
    this.play();
  });

  readonly previous = (): void => {
    const { line, lineIndex, currentTime, step } = this;
    if (!line) this.seek(currentTime - step);
    else if (currentTime - line.cueStart / 1000 > RESTART_AFTER || lineIndex === 0) this.goToLine(lineIndex);
    else this.goToLine(lineIndex - 1);
  };

  readonly next = (): void => {
    if (this.lineIndex < this.lines.length - 1) this.goToLine(this.lineIndex + 1);
    else this.seek(this.currentTime + this.step);
  };

  readonly toggleRepeat = action((): void => {
    this.repeatsLine = !this.repeatsLine;
  });

  readonly setPausesAfterLine = action((pauses: boolean): void => {
    this.pausesAfterLine = pauses;
  });

  readonly onReady = action((duration: number): void => {
    if (duration) this.duration = duration;
    if (this.isReady) return;
    this.isReady = true;
    if (this.currentTime > 0) this.seek(this.currentTime);
    if (this.wantsToPlay) this.surface?.play();
  });

  readonly onPlayingChange = action((isPlaying: boolean): void => {
    this.isPlaying = isPlaying;
    if (isPlaying) this.isEnded = false;
  });

  readonly onTime = action((seconds: number): void => {
    if (this.isOld(seconds)) return;
    this.currentTime = seconds;
    const { range, lineIndex } = this;
    if (this.isPlaying && this.endLine(seconds * 1000)) return;
    if (range.end && seconds >= range.end) {
      this.surface?.pause();
      this.onEnd();
      return;
    }
    const index = findLineIndex(this.lines, seconds * 1000);
    if (index !== lineIndex) this.lineIndex = index;
  });

  readonly onEnd = action((): void => {
    if (this.isEnded) return;
    const repeats = this.repeatsLine && !this.pausesAfterLine;
    // The last line often lasts as long as the video.
    if (this.endLine(Number.POSITIVE_INFINITY) && repeats) return;
    this.stopWaiting();
    this.isEnded = true;
    this.isPlaying = false;
    this.wantsToPlay = false;
    this.hooks.onEnd?.();
  });

  readonly onError = action((): void => {
    this.hasFailed = true;
    this.isPlaying = false;
  });

  private isOld(seconds: number): boolean {
    const { jump } = this;
    if (!jump) return false;
    jump.reports += 1;
    const isBack = Math.abs(seconds - jump.target) <= JUMP_TOLERANCE;
    if (isBack || jump.reports > OLD_REPORTS) this.jump = undefined;
    return !isBack && this.jump !== undefined;
  }

  /** What happens behind a line; true when the player does not simply go on. */
  private endLine(time: number): boolean {
    const { line, lines, lineIndex } = this;
    if (!line || this.endedLine === lineIndex) return false;
    const end = Math.min(line.cueEnd, lines[lineIndex + 1]?.cueStart ?? line.cueEnd);
    if (time < end) return false;
    this.endedLine = lineIndex;
    this.hooks.onLineEnd?.(lineIndex);
    if (this.pausesAfterLine) {
      this.pause();
      if (this.goesOnAfter > 0) this.timer = setTimeout(this.play, this.goesOnAfter * 1000);
      return true;
    }
    if (this.repeatsLine) this.goToLine(lineIndex);
    return this.repeatsLine;
  }

  private stopWaiting(): void {
    clearTimeout(this.timer);
    this.timer = undefined;
  }
}
