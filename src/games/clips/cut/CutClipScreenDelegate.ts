import { runInAction } from "mobx";
import type { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableDownloadStore } from "@/state/download/ObservableDownloadStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ParamsOf } from "@/ui-framework/containers/ScreenParams";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { GetLinkYt } from "@/ui-framework/root/getLinkYt";
import { findSource } from "@/video/links/findSource";
import type { ClipBookDelegate } from "./ClipBookDelegate";
import "./CutClipParams";
import { createCutClip } from "./createCutClip";
import { moveEnd, moveStart } from "./cutRange";
import type { ObservableCutClipScreen } from "./ObservableCutClipScreen";

export class CutClipScreenDelegate {
  constructor(
    private readonly model: ObservableCutClipScreen,
    private readonly params: ParamsOf<ScreenName.CUT_CLIP_SCREEN>,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly dialogDelegate: DialogDelegate,
    private readonly clipBookDelegate: ClipBookDelegate,
    private readonly downloadStore: ObservableDownloadStore,
    private readonly getLinkYt: GetLinkYt,
  ) {}

  readonly load = (): void => {
    const { player, lines } = this.model;
    player.load(lines, undefined, false);
    this.showRange();
    const show = (source: ObservableCutClipScreen["source"]) =>
      runInAction(() => {
        this.model.source = source;
        player.hasFailed = source === undefined;
      });
    findSource(this.params.videoDetail, this.downloadStore, this.getLinkYt).then(show, () => show(undefined));
  };

  readonly setBound = (bound: ObservableCutClipScreen["bound"]): void =>
    runInAction(() => {
      this.model.bound = bound;
    });

  /** Whoever has found the beginning looks for the end. */
  readonly selectLine = (index: number): void => {
    const { lines, range, bound } = this.model;
    const move = bound === "start" ? moveStart : moveEnd;
    runInAction(() => {
      this.model.range = move(lines, range, index);
      this.model.bound = "end";
    });
    this.showRange();
  };

  readonly setName = (name: string): void =>
    runInAction(() => {
      this.model.nameClip = name;
    });

  readonly leave = (): void => this.navigatorDelegate.dismissScreen();

  readonly finish = (): void => {
    const { model, params } = this;
    if (model.isSaving) return;
    model.player.pause();
    const clip = createCutClip(params.videoDetail, model.range, model.nameClip);
    this.setSaving(true);
    this.clipBookDelegate.addCutClip(clip, params.videoDetail.title ?? "", {
      onAddSucceeded: () => {
        this.leave();
        params.goToGame(clip);
      },
      onAddFailed: (failure) => {
        this.setSaving(false);
        this.dialogDelegate.showSaveFailedDialog(failure);
      },
    });
  };

  /** Only the clip can be played. */
  private showRange(): void {
    const { player, lines, range } = this.model;
    const start = (lines[range.start]?.cueStart ?? 0) / 1000;
    player.pause();
    runInAction(() => {
      player.range = { start, end: (lines[range.end]?.cueEnd ?? 0) / 1000 };
    });
    player.seek(start);
  }

  private setSaving(isSaving: boolean): void {
    runInAction(() => {
      this.model.isSaving = isSaving;
    });
  }
}
