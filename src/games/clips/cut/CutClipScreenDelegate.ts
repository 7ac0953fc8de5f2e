/*
 * Holds the state of the clip being cut and carries out what the user does to it. The clip is a
 * pair of line indexes into a list that is formatted once, in the model's constructor. Later
 * changes of the clip go through moveTo, which writes the new range and then limits the player to
 * it by showRange. load has to run first, since it gives the player its lines; finish ends the
 * path by storing the clip, closing the screen and handing the clip on.
 */
import { computed, observable, observableRef, runInAction } from "mobx";
import { toFailure } from "@/core/actions/toFailure";
import type { ScreenName } from "@/core/enums/ScreenName";
import { formatDialogLines } from "@/state/video/formatDialogLines";
import type { DialogLine, VideoRecord } from "@/state/video/VideoRecord";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { Clip } from "@/video/clip-book/Clip";
import { ClipBookDelegate } from "@/video/clip-book/ClipBookDelegate";
import type { CutClip } from "@/video/clip-book/CutClip";
import { findSource } from "@/video/links/findSource";
import { LinePlayer } from "@/video/player/LinePlayer";
import type { PlayableSource } from "@/video/player/PlayableSource";
import { clipStrings } from "../clipStrings";
import { askForTime } from "./askForTime";
import { createCutClip } from "./createCutClip";
import { type Bound, dragBound, findLine, type LineRange, prepareSub, setEnd, setStart } from "./cutRange";

interface CutClipParams extends Clip {
  /** Called once the clip is kept and the screen is closed. */
  goToGame(clip: CutClip): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.CUT_CLIP_SCREEN]: CutClipParams;
  }
}

export class ObservableCutClipScreen extends ObservableScreen {
  readonly player = new LinePlayer();
  readonly lines: readonly DialogLine[];
  /** From where times are counted, in milliseconds: a scene counts from its own start. */
  readonly origin: number;
  @observable accessor startIndex: number;
  @observable accessor endIndex: number;
  /** The line that was played or moved to last. */
  @observable accessor selectedIndex = 0;
  /** The line to bring into view; each request is a new object. */
  @observableRef accessor shownLine = { index: 0 };
  @observable accessor nameClip = "";
  @observable accessor isSaving = false;
  /**
   * Undefined both before load has an answer and after it failed; player.hasFailed tells the two
   * apart.
   */
  @observableRef accessor source: PlayableSource | undefined;

  constructor({ dialogLines, startSec }: VideoRecord) {
    super();
    this.lines = formatDialogLines(dialogLines);
    // With startSec 90 the origin is 90000, so a line whose cueStart is 95000 counts as 5 seconds
    // in.
    this.origin = (startSec ?? 0) * 1000;
    const { start, end } = prepareSub(this.lines);
    this.startIndex = start;
    this.endIndex = end;
  }

  @computed get range(): LineRange {
    return { start: this.startIndex, end: this.endIndex };
  }

  /** When the clip begins or ends, in milliseconds. */
  getTime(bound: Bound, range = this.range): number {
    // Passing a range asks about a draft without touching the stored clip; an index without a line
    // gives 0.
    return (bound === "start" ? this.lines[range.start]?.cueStart : this.lines[range.end]?.cueEnd) ?? 0;
  }
}

export class CutClipScreenDelegate {
  private readonly model: ObservableCutClipScreen;
  private shownRange: LineRange | undefined;

  constructor(private readonly screen: OpenScreen<CutClipParams, ObservableCutClipScreen>) {
    this.model = screen.observableScreen;
  }

  readonly load = (): void => {
    const { passedProps, props, rootStore } = this.screen;
    const { player, lines } = this.model;
    player.load(lines, undefined, false);
    this.showRange();
    // A lookup that finds nothing and one that rejects end the same way: no source, and the player
    // marked as failed.
    const show = (source: ObservableCutClipScreen["source"]) =>
      runInAction(() => {
        this.model.source = source;
        player.hasFailed = source === undefined;
      });
    findSource(passedProps.videoDetail, rootStore.downloadStore, props.getLinkYt).then(show, () =>
      show(undefined),
    );
  };

  readonly setStart = (index: number): void =>
    this.moveTo(setStart(this.model.lines, this.model.range, index), index);

  readonly setEnd = (index: number): void =>
    this.moveTo(setEnd(this.model.lines, this.model.range, index), index);

  readonly dragBound = (bound: Bound, index: number): void => {
    const { lines, range } = this.model;
    // Steps by key can ask for a line past either end, such as -1 from a start at 0; they are
    // dropped here.
    if (lines[index]) this.moveTo(dragBound(lines, range, bound, index), index);
  };

  /** The end goes to the line that is nearest to the time. */
  readonly pickTime = (bound: Bound): void => {
    const { player, lines, origin } = this.model;
    player.pause();
    askForTime(this.screen.dialogDelegate, {
      title: bound === "start" ? clipStrings.clipStart : clipStrings.clipEnd,
      time: this.model.getTime(bound) - origin,
      onPicked: (time) => {
        // The dialog counts from origin, the lines don't. With an origin of 60000 and 15000
        // picked, the line nearest to 75000 is taken.
        const index = findLine(lines, bound, time + origin);
        if (bound === "start") this.setStart(index);
        else this.setEnd(index);
      },
    });
  };

  /** Plays a line alone, in the clip or not. */
  readonly selectSub = (index: number): void => {
    runInAction(() => {
      this.model.selectedIndex = index;
    });
    this.showRange({ start: index, end: index });
    this.model.player.play();
  };

  /** Plays the clip. */
  readonly playPause = (): void => {
    const { player, range } = this.model;
    const { shownRange } = this;
    // After a single line was played the player has to go back to the clip, say from 5 to 5 to 2
    // to 7. When the ranges agree the position is kept, so a paused clip goes on where it stopped.
    // showRange leaves the player paused, which makes toggle start it.
    if (!player.isPlaying && (shownRange?.start !== range.start || shownRange.end !== range.end))
      this.showRange();
    player.toggle();
  };

  private moveTo({ start, end }: LineRange, index: number): void {
    // One action for all fields, so no observer sees the new start with the old end. The line that
    // was asked for is brought into view, even when the selected one, the start, is another.
    runInAction(() =>
      Object.assign(this.model, {
        startIndex: start,
        endIndex: end,
        selectedIndex: start,
        shownLine: { index },
      }),
    );
    this.showRange();
  }

  readonly setName = (name: string): void =>
    runInAction(() => {
      this.model.nameClip = name;
    });

  readonly leave = (): void => this.screen.navigatorDelegate.dismissScreen();

  readonly finish = async (): Promise<void> => {
    const { model } = this;
    const { dialogDelegate, eventBus, passedProps, rootStore } = this.screen;
    const { videoDetail, goToGame } = passedProps;
    const book = new ClipBookDelegate(eventBus, rootStore.setStore, rootStore.userStore);
    // isSaving is set before the first await, so a second press during the save returns here and
    // the clip isn't stored twice.
    if (model.isSaving) return;
    model.player.pause();
    const clip = createCutClip(videoDetail, model.range, model.nameClip);
    this.setSaving(true);
    try {
      await book.addCutClip(clip, videoDetail.title ?? "");
    } catch (caught) {
      this.setSaving(false);
      dialogDelegate.showSaveFailedDialog(toFailure(caught));
      return;
    }
    this.leave();
    goToGame(clip);
  };

  /** Only these lines can be played. */
  private showRange(range = this.model.range): void {
    const { model } = this;
    const start = model.getTime("start", range) / 1000;
    this.shownRange = range;
    // Paused before the limits change, and moved only after they are set, so that start already
    // lies within them. The player counts in seconds, the lines in milliseconds.
    model.player.pause();
    runInAction(() => {
      model.player.range = { start, end: model.getTime("end", range) / 1000 };
    });
    model.player.seek(start);
  }

  private setSaving(isSaving: boolean): void {
    runInAction(() => {
      this.model.isSaving = isSaving;
    });
  }
}
