import { observableRef, runInAction, when } from "mobx";
import type { EventBus } from "@/core/events/EventBus";
import { link } from "@/core/media/link";
import type { DialogLine } from "@/state/video/VideoRecord";
import { ObservableWordHuntState } from "@/state/word-hunt/ObservableWordHuntState";
import type { Hit } from "@/state/word-hunt/WordHuntHit";
import { parseHostVideo } from "@/video/links/parseHostVideo";
import { LinePlayer } from "@/video/player/LinePlayer";
import { WordHuntDelegate } from "./WordHuntDelegate";

/** The pace at which a game's video can be followed word by word. */
export const SLOW_RATE = 0.75;

interface TermClip {
  uri: string;
  title: string;
  line: DialogLine;
}

/** Nobody waits longer for a clip between two questions to start. */
const LOADING = 2000;
/** A clip that stands still has its line's time and so much more. */
const DELAY = 1500;

/** Shows the moment in a video in which a term is said: with its question, or between two questions. */
export class TermClipDelegate {
  @observableRef accessor clip: TermClip | undefined;
  readonly player = new LinePlayer({
    onEnd: () => {
      if (this.goOn) this.close();
    },
  });
  private readonly wordHuntDelegate: WordHuntDelegate;
  private readonly shown = new Set<string>();
  private isSlow = false;
  private goOn: (() => void) | undefined;
  private timer: ReturnType<typeof setTimeout> | undefined;
  private stopWaitingForClip: (() => void) | undefined;

  constructor(
    eventBus: EventBus,
    private readonly wordHunts = new ObservableWordHuntState(),
  ) {
    this.wordHuntDelegate = new WordHuntDelegate(eventBus, wordHunts);
  }

  /** Looks for the terms, in this order, while the first ones are asked. A game goes on without those that fail. */
  fetchWordHuntByText(terms: readonly string[]): void {
    this.shown.clear();
    this.isSlow = false;
    const unknown = terms.filter((term) => this.wordHunts.getWordHuntById(term).length === 0);
    this.wordHuntDelegate.fetchWordHuntRollBack(unknown).catch(() => {});
  }

  /** The first one that was found. Videos that stay with their host start too slowly for a game. */
  getVideoFromWordHunt(term: string): TermClip | undefined {
    for (const hit of this.wordHunts.getWordHuntById(term) as Hit[]) {
      const address = hit.video?.uri || hit.video?.file;
      const [line] = hit.hits;
      if (line && address && !parseHostVideo(address)) return { uri: link(address), title: hit.title, line };
    }
    return undefined;
  }

  /** Shows the term's clip as soon as it is found, unless the question is over by then. */
  showWithQuestion(term: string, plays = true): void {
    this.close();
    this.stopWaitingForClip = when(
      () => this.getVideoFromWordHunt(term) !== undefined,
      () => this.load(this.getVideoFromWordHunt(term), plays),
    );
  }

  /** Once for each term of a play. `done` follows the clip, and at once where there is nothing to show. */
  showAfterAnswer(term: string, done: () => void): void {
    const clip = this.isSlow || this.shown.has(term) ? undefined : this.getVideoFromWordHunt(term);
    if (!clip) {
      done();
      return;
    }
    const { cueStart, cueEnd } = clip.line;
    this.shown.add(term);
    this.goOn = done;
    this.load(clip, true);
    this.timer = setTimeout(() => {
      if (this.player.isReady) this.timer = setTimeout(this.close, cueEnd - cueStart + DELAY);
      else {
        this.isSlow = true;
        this.close();
      }
    }, LOADING);
  }

  /** A clip that is found later does not start either. */
  readonly pauseVideo = (): void => {
    this.stopWaitingForClip?.();
    this.player.pause();
  };

  readonly setToggleSlow = (): void =>
    runInAction(() => {
      this.player.rate = this.player.rate === SLOW_RATE ? 1 : SLOW_RATE;
    });

  readonly close = (): void => {
    const { goOn } = this;
    clearTimeout(this.timer);
    this.goOn = undefined;
    this.pauseVideo();
    runInAction(() => {
      this.clip = undefined;
    });
    goOn?.();
  };

  /** The play is over: nothing more is shown or looked for. */
  stop(): void {
    this.wordHuntDelegate.stopWalk();
    this.close();
  }

  private load(clip: TermClip | undefined, plays: boolean): void {
    if (!clip) return;
    const { line } = clip;
    runInAction(() => {
      this.player.load([line], { start: line.cueStart / 1000, end: line.cueEnd / 1000 }, plays);
      this.clip = clip;
    });
  }
}
