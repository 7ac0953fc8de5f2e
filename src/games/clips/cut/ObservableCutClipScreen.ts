import { computed, observable, observableRef } from "mobx";
import { formatDialogLines } from "@/state/video/formatDialogLines";
import type { DialogLine, VideoRecord } from "@/state/video/VideoRecord";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { LinePlayer } from "@/video/player/LinePlayer";
import type { PlayableSource } from "@/video/player/PlayableSource";
import { type Bound, type LineRange, prepareSub } from "./cutRange";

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
  @observableRef accessor source: PlayableSource | undefined;

  constructor({ dialogLines, startSec }: VideoRecord) {
    super();
    this.lines = formatDialogLines(dialogLines);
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
    return (bound === "start" ? this.lines[range.start]?.cueStart : this.lines[range.end]?.cueEnd) ?? 0;
  }
}
