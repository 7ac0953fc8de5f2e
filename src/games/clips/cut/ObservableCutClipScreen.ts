import { computed, observable, observableRef } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatDialogLines } from "@/state/video/formatDialogLines";
import type { DialogLine, VideoRecord } from "@/state/video/VideoRecord";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { LinePlayer } from "@/video/player/LinePlayer";
import type { PlayableSource } from "@/video/player/PlayableSource";
import { getFirstRange, getLength, type LineRange } from "./cutRange";

export class ObservableCutClipScreen extends ObservableScreen {
  readonly player = new LinePlayer();
  readonly lines: readonly DialogLine[];
  @observableRef accessor range: LineRange;
  /** Which end of the clip the next touch moves. */
  @observable accessor bound: keyof LineRange = "start";
  @observable accessor nameClip = "";
  @observable accessor isSaving = false;
  @observableRef accessor source: PlayableSource | undefined;

  constructor(componentId: string, { dialogLines }: VideoRecord) {
    super(componentId, ScreenName.CUT_CLIP_SCREEN);
    this.lines = formatDialogLines(dialogLines);
    this.range = getFirstRange(this.lines);
  }

  /** In seconds. */
  @computed get length(): number {
    return Math.round(getLength(this.lines, this.range) / 1000);
  }
}
