import { action, computed, observable, observableRef } from "mobx";
import type { VideoEvents, VideoHandle } from "@/platform/video/types";
import type { DialogLine } from "@/state/video/VideoRecord";
import { findLinesTogether } from "./findLinesTogether";
import { getLineEnd } from "./getLineEnd";

/**
 * The line being said at a time in milliseconds, or said last before it; -1 before the first one. Of several that begin
 * together it is the first.
 */
function findLineIndex(lines: readonly DialogLine[], time: number): number {
  let low = 0;
  let high = lines.length;
  while (low < high) {
    const middle = (low + high) >> 1;
    if (lines[middle]!.cueStart <= time) low = middle + 1;
    else high = middle;
  }
  return low === 0 ? -1 : findLinesTogether(lines, low - 1)[0]!;
}

export const RATES = [0.5, 0.75, 1, 1.25, 1.5] as const;

/** The part of a video that is played, in seconds. Without an end, the video plays to its own. */
interface PlayRange {
  start: number;
  end?: number;
}

export interface LinePlayerHooks {
  /** The line has been said to its end, once for each time it was played. */
  onLineEnd?(index: number): void;
  onEnd?(): void;
}

/** So long after a jump, reports may still be from before it, or from a moment before its target. */
const OLD_REPORTS = 15;
/** Going back within a line's first milliseconds means the line before. */
const RESTART_AFTER = 1500;
/** Milliseconds. Shorter waits are no news, such as those of each jump. */
const SHORT_WAIT = 400;

/** Surfaces tell seconds that miss a line's start by a hair: lines are found by whole milliseconds alone. */
const toTime = (seconds: number): number => Math.round(seconds * 1000);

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
  /** Since it was loaded. */
  @observable accessor hasPlayed = false;
  @observable accessor isEnded = false;
  @observable accessor hasFailed = false;
  /** It has begun, and now waits for more of the video; it still counts as playing. */
  @observable accessor isLoading = false;
  /** In whole milliseconds; changes ten times a second, so only what moves with it should observe it. */
  @observable accessor time = 0;
  @observable accessor duration = 0;
  @observable accessor rate = 1;
  @observable accessor repeatsLine = false;
  @observable accessor pausesAfterLine = false;
  /** Seconds after which a pause behind a line ends by itself; 0 waits for the learner. */
  @observable accessor goesOnAfter = 0;
  /** Seconds for which the text is held back: after the pause behind its line, or else after its start, to its end. */
  @observable accessor showsTextAfter = 0;
  /** How far a skip leads, in seconds. */
  @observable accessor step = 10;
  /** Counts the attempts to load, so that the view starts anew with each. */
  @observable accessor attempt = 0;
  @observableRef accessor range: PlayRange = { start: 0 };
  /** The line whose text is no longer held back. */
  @observable private accessor shownLine = -1;

  private surface: VideoHandle | null = null;
  private wantsToPlay = false;
  private wasPlaying = false;
  /** What the surface told last, in milliseconds. */
  private toldTime = 0;
  private jump: { from: number; target: number; reports: number } | undefined;
  /** The line behind which the player has stopped, or that was told to have ended. */
  @observable private accessor endedLine = -1;
  /** It has stopped behind a line by itself. */
  private isWaiting = false;
  private timer: ReturnType<typeof setTimeout> | undefined;
  private textTimer: ReturnType<typeof setTimeout> | undefined;
  private loadingTimer: ReturnType<typeof setTimeout> | undefined;

  constructor(readonly hooks: LinePlayerHooks = {}) {}

  @computed get line(): DialogLine | undefined {
    return this.lines[this.lineIndex];
  }

  /** In seconds. */
  get currentTime(): number {
    return this.time / 1000;
  }

  /** The seconds that the progress bar shows. */
  @computed get end(): number {
    return this.range.end || this.duration;
  }

  /** The learner listens first: the line being said, or the first one before it begins, is not to be read yet. */
  @computed get isTextHeld(): boolean {
    const index = Math.max(this.lineIndex, 0);
    const line = this.lines[index];
    if (!line || this.showsTextAfter === 0 || this.shownLine === index) return false;
    if (this.pausesAfterLine || !this.hasPlayed) return true;
    return (
      this.isPlaying && this.time < Math.min(line.cueStart + this.showsTextAfter * 1000, this.getEnd(index))
    );
  }

  /**
   * The line to be read; undefined while the learner listens first. Without pauses, a line that has been said stays
   * until the text of the next one comes: there is no other time to read it.
   */
  @computed get readIndex(): number | undefined {
    const index = Math.max(this.lineIndex, 0);
    if (!this.isTextHeld) return index;
    const before = this.findBefore(index);
    const hasBeenSaid = !this.pausesAfterLine && before !== undefined && this.endedLine === before;
    return hasBeenSaid ? before : undefined;
  }

  /** For the `ref` of the view that plays. */
  readonly connect = (surface: VideoHandle | null): void => {
    this.surface = surface;
  };

  /** Loads something else, or the same once more. */
  @action load(lines: readonly DialogLine[], range: PlayRange = { start: 0 }, plays = true): void {
    this.reset(range.start);
    this.duration = 0;
    this.hasPlayed = false;
    this.lines = lines;
    this.lineIndex = -1;
    this.range = range;
    this.wantsToPlay = plays;
  }

  /** Lines in another language, or cut differently: the video goes on. */
  @action setLines(lines: readonly DialogLine[]): void {
    const { line } = this;
    this.lines = lines;
    if (line && this.line?.cueStart === line.cueStart && this.line.cueEnd === line.cueEnd) return;
    this.endedLine = -1;
    this.holdText();
    this.lineIndex = findLineIndex(lines, this.time);
  }

  /** After a failure: the same place once more. */
  readonly reload = action((): void => {
    this.reset(this.currentTime);
    this.wantsToPlay = true;
  });

  @action private reset(time: number): void {
    this.stopWaiting();
    this.holdText();
    this.attempt += 1;
    this.isReady = false;
    this.isPlaying = false;
    this.isEnded = false;
    this.hasFailed = false;
    this.onLoadingChange(false);
    this.time = toTime(time);
    this.toldTime = 0;
    this.endedLine = -1;
    this.jump = undefined;
  }

  readonly play = action((): void => {
    this.stopWaiting();
    clearTimeout(this.textTimer);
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
    this.wasPlaying ||= this.isPlaying || isStarting || (this.isWaiting && this.goesOnAfter > 0);
    this.pause();
  };

  readonly resume = (): void => {
    if (this.wasPlaying) this.play();
    this.wasPlaying = false;
  };

  readonly seek = action((seconds: number): void => {
    const { range, end } = this;
    const place = Math.max(range.start, end ? Math.min(seconds, end) : seconds);
    const target = toTime(place);
    this.stopWaiting();
    this.holdText();
    this.isEnded = false;
    this.endedLine = -1;
    this.jump = { from: this.toldTime, target, reports: 0 };
    this.time = target;
    this.lineIndex = findLineIndex(this.lines, target);
    this.surface?.seek(place);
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
    const { line, lineIndex, time } = this;
    if (!line) this.rewind();
    else if (time - line.cueStart > RESTART_AFTER) this.goToLine(lineIndex);
    else this.goToLine(this.findBefore(lineIndex) ?? lineIndex);
  };

  readonly next = (): void => {
    const next = this.line ? findLinesTogether(this.lines, this.lineIndex).at(-1)! + 1 : 0;
    if (next < this.lines.length) this.goToLine(next);
    else this.forward();
  };

  readonly rewind = (): void => this.seek(this.currentTime - this.step);
  readonly forward = (): void => this.seek(this.currentTime + this.step);

  /** The time for going on by itself counts from here. */
  readonly showText = action((): void => {
    clearTimeout(this.textTimer);
    this.shownLine = Math.max(this.lineIndex, 0);
    if (this.isWaiting && this.goesOnAfter > 0) this.timer ??= setTimeout(this.play, this.goesOnAfter * 1000);
  });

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
    if (this.time > 0) this.seek(this.currentTime);
    if (this.wantsToPlay) this.surface?.play();
  });

  readonly onPlayingChange = action((isPlaying: boolean): void => {
    this.isPlaying = isPlaying;
    if (!isPlaying) return;
    this.hasPlayed = true;
    // A host's player is also started by a touch of its own, and knows nothing of lines and ranges.
    this.stopWaiting();
    if (this.isEnded && this.range.end) this.seek(this.range.start);
    this.isEnded = false;
  });

  readonly onLoadingChange = action((isLoading: boolean): void => {
    clearTimeout(this.loadingTimer);
    this.isLoading = false;
    if (!isLoading) return;
    const show = action(() => {
      this.isLoading = true;
    });
    this.loadingTimer = setTimeout(show, SHORT_WAIT);
  });

  readonly onTime = action((seconds: number): void => {
    // A last report after the pause must not bring the next line.
    if (this.isWaiting) return;
    const time = this.readReport(toTime(seconds));
    if (time === undefined) return;
    this.time = time;
    const { range, lineIndex } = this;
    if (this.isPlaying && this.endLine(time)) return;
    if (range.end && time >= toTime(range.end)) {
      this.surface?.pause();
      this.onEnd();
      return;
    }
    const index = findLineIndex(this.lines, time);
    // Who asked for one of several lines that begin together gets that one.
    if (!findLinesTogether(this.lines, lineIndex).includes(index)) this.lineIndex = index;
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
    this.onLoadingChange(false);
  });

  /** The time for which a report stands; undefined for one that is older than the last jump. */
  private readReport(time: number): number | undefined {
    const { jump } = this;
    this.toldTime = time;
    if (!jump) return time;
    jump.reports += 1;
    const isOld = Math.abs(time - jump.from) < Math.abs(time - jump.target);
    if (jump.reports > OLD_REPORTS || (!isOld && time >= jump.target)) this.jump = undefined;
    else return isOld ? undefined : jump.target;
    return time;
  }

  /** What happens behind a line; true when the player does not simply go on. */
  private endLine(time: number): boolean {
    const { line, lineIndex } = this;
    if (!line || this.endedLine === lineIndex || time < this.getEnd(lineIndex)) return false;
    this.endedLine = lineIndex;
    this.hooks.onLineEnd?.(lineIndex);
    if (this.pausesAfterLine) {
      this.pause();
      this.isWaiting = true;
      if (this.isTextHeld) this.textTimer = setTimeout(this.showText, this.showsTextAfter * 1000);
      else this.showText();
      return true;
    }
    if (!this.repeatsLine) return false;
    this.goToLine(lineIndex);
    // It has been listened to.
    this.shownLine = lineIndex;
    return true;
  }

  /** When all that is said together is over. */
  private getEnd(index: number): number {
    const { lines } = this;
    return Math.max(...findLinesTogether(lines, index).map((other) => getLineEnd(lines, other)));
  }

  /** The line that began last before the given one. */
  private findBefore(index: number): number | undefined {
    const { lines } = this;
    const [first = 0] = findLinesTogether(lines, index);
    return first > 0 ? findLinesTogether(lines, first - 1)[0] : undefined;
  }

  private stopWaiting(): void {
    clearTimeout(this.timer);
    this.timer = undefined;
    this.isWaiting = false;
  }

  private holdText(): void {
    clearTimeout(this.textTimer);
    this.shownLine = -1;
  }
}
