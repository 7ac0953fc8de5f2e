import { observableRef, runInAction } from "mobx";
import type { EventBus } from "@/core/events/EventBus";
import { link } from "@/core/media/link";
import type { DialogLine, VideoRecord } from "@/state/video/VideoRecord";
import type { Hit } from "@/state/wordHunt/Hit";
import type { ObservableWordHuntState } from "@/state/wordHunt/ObservableWordHuntState";
import { parseHostVideo } from "@/video/links/parseHostVideo";
import { LinePlayer } from "@/video/player/LinePlayer";
import { WordHuntDelegate } from "../framework/skills/WordHuntDelegate";

interface Clip {
  uri: string;
  title: string;
  line: DialogLine;
}

/** Nobody waits longer for a clip to start. */
const LOADING = 2000;
/** A clip that stands still has its line's time and so much more. */
const DELAY = 1500;

/** Shows the moment in a video in which a term is said, once for each term of a play. */
export class TermClipDelegate {
  @observableRef accessor clip: Clip | undefined;
  readonly player = new LinePlayer({ onEnd: () => this.close() });
  private readonly shown = new Set<string>();
  private isSlow = false;
  private goOn: (() => void) | undefined;
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly eventBus: EventBus,
    private readonly wordHunts: ObservableWordHuntState,
  ) {}

  /** Looks for the terms while the first ones are asked. */
  find(terms: readonly string[]): void {
    this.shown.clear();
    this.isSlow = false;
    const ignore = () => {};
    new WordHuntDelegate(this.eventBus, this.wordHunts).getWordHuntRollBack(terms, 0, {
      onActioning: ignore,
      onSucceeded: ignore,
      onFailed: ignore,
    });
  }

  /** `done` follows at once where there is nothing to show. */
  show(term: string, done: () => void): void {
    const clip = this.isSlow || this.shown.has(term) ? undefined : this.getClip(term);
    if (!clip) {
      done();
      return;
    }
    const { cueStart, cueEnd } = clip.line;
    this.shown.add(term);
    this.goOn = done;
    this.player.load([clip.line], { start: cueStart / 1000, end: cueEnd / 1000 });
    runInAction(() => {
      this.clip = clip;
    });
    this.timer = setTimeout(() => {
      if (this.player.isReady) this.timer = setTimeout(this.close, cueEnd - cueStart + DELAY);
      else {
        this.isSlow = true;
        this.close();
      }
    }, LOADING);
  }

  readonly close = (): void => {
    const { goOn } = this;
    clearTimeout(this.timer);
    this.goOn = undefined;
    this.player.pause();
    runInAction(() => {
      this.clip = undefined;
    });
    goOn?.();
  };

  /** Videos that stay with their host start too slowly for a game. */
  private getClip(term: string): Clip | undefined {
    for (const hit of this.wordHunts.getWordHuntById(term) as (Hit & Pick<VideoRecord, "video">)[]) {
      const address = hit.video?.uri || hit.video?.file;
      const [line] = hit.hits;
      if (line && address && !parseHostVideo(address)) return { uri: link(address), title: hit.title, line };
    }
    return undefined;
  }
}
