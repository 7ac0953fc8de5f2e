import { runInAction } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { Observer } from "@/core/observer/Observer";
import type { PopupLookupDelegate } from "@/dictionary/popup/PopupLookupDelegate";
import type { ObservableDownloadStore } from "@/state/download/ObservableDownloadStore";
import type { SettingsOf } from "@/state/user/ObservableUserStore";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import type { VideoRecord } from "@/state/video/VideoRecord";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { showSnackBar } from "@/ui-framework/messages/messages";
import type { GetLinkYt } from "@/ui-framework/root/getLinkYt";
import type { SubtitleTrack } from "../catalogue/VideoApi";
import type { VideoDetailDelegate } from "../catalogue/VideoDetailDelegate";
import { getYoutubeMeta } from "../catalogue/youtubeMeta";
import { findSource } from "../links/findSource";
import { RATES } from "../player/rates";
import type { VideoDetailSettings } from "../settings/ObservableVideoDetailSettings";
import type { VideoDetailSettingsDelegate } from "../settings/VideoDetailSettingsDelegate";
import type { AiSubtitleDelegate } from "../subtitles/AiSubtitleDelegate";
import { type TrackChoice, toChoice } from "../subtitles/chooseTracks";
import { isSameLanguage } from "../subtitles/isSameLanguage";
import type { LineLookupDelegate } from "../subtitles/LineLookupDelegate";
import type { SubtitleDelegate } from "../subtitles/SubtitleDelegate";
import { videoStrings } from "../videoStrings";
import type { ObservableVideoDetailScreen } from "./ObservableVideoDetailScreen";
import { PlayListRun } from "./PlayListRun";
import type { VideoDetailParams } from "./VideoDetailParams";
import type { ViewingDelegate } from "./ViewingDelegate";

const HOST_ID = /^[\w-]{11}$/;

export interface VideoDetailParts {
  observer: Observer;
  navigatorDelegate: NavigatorDelegate;
  videoDelegate: VideoDetailDelegate;
  subtitleDelegate: SubtitleDelegate;
  aiSubtitleDelegate: AiSubtitleDelegate;
  lookupDelegate: LineLookupDelegate;
  popupDelegate: PopupLookupDelegate;
  settingsDelegate: VideoDetailSettingsDelegate;
  viewingDelegate: ViewingDelegate;
  userStore: SettingsOf<"pauseAfterLine">;
  downloadStore: ObservableDownloadStore;
  getLinkYt: GetLinkYt;
}

/** Plays a video, or one after the other of a play list. */
export class VideoDetailScreenDelegate {
  private readonly run: PlayListRun;
  /** What arrives for an earlier load, or after the screen has closed, is dropped. */
  private loads = 0;
  /** Only the video with which the screen opens begins where its opener says. */
  private startTime: number | undefined;

  constructor(
    private readonly model: ObservableVideoDetailScreen,
    private readonly params: VideoDetailParams,
    readonly parts: VideoDetailParts,
  ) {
    const { videoId, video, playListIds, isPlayListLoop, startTime } = params;
    this.run = new PlayListRun(
      videoId || video?.videoId || playListIds?.[0] || "",
      playListIds,
      isPlayListLoop,
    );
    this.startTime = startTime;
  }

  readonly start = (): void => {
    const { observer, userStore, subtitleDelegate, popupDelegate, lookupDelegate, viewingDelegate } =
      this.parts;
    const { player, settings } = this.model;
    runInAction(() => {
      this.model.video = this.params.video ?? null;
      player.pausesAfterLine = userStore.settings.pauseAfterLine;
    });
    observer.autorun(() => {
      const { speed, autoJumpNextSub, delayShowSub, forwardRewind } = settings.other;
      runInAction(() => {
        player.rate = speed;
        player.goesOnAfter = autoJumpNextSub;
        player.showsTextAfter = delayShowSub;
        player.step = forwardRewind;
      });
    });
    observer.reaction(
      () => player.isPlaying,
      // Any of the controls may have started it.
      (isPlaying) => isPlaying && lookupDelegate.close(),
    );
    observer.reaction(
      () => player.hasFailed,
      // Where the list has no other video, the player offers to try this one again.
      (hasFailed) => hasFailed && this.skip(),
    );
    subtitleDelegate.setUp();
    popupDelegate.setUp();
    popupDelegate.prepareAndSearch();
    viewingDelegate.start();
    void this.load();
  };

  readonly stop = (): void => {
    this.loads += 1;
    this.parts.viewingDelegate.stop();
    this.model.player.pause();
    this.parts.popupDelegate.stopSound();
    this.params.onBack?.();
  };

  /** While another screen lies over the video. */
  setCovered(isCovered: boolean): void {
    if (isCovered) this.model.player.pause();
    runInAction(() => {
      this.model.isCovered = isCovered;
    });
  }

  readonly retry = (): void => {
    this.run.retry();
    void this.load();
  };

  /** What the player calls at the end of the video. */
  readonly onEnd = (): void => {
    const ended = this.run.videoId;
    this.parts.viewingDelegate.save();
    if (!this.run.goOn()) return;
    if (this.run.videoId === ended) this.model.player.play();
    else this.loadNext();
  };

  /** Back closes what lies over the video first; true when something did. */
  readonly onBack = (): boolean => {
    if (this.parts.lookupDelegate.goBack()) return true;
    if (this.model.isSettingsOpen) this.closeSettings();
    else if (this.model.isFullScreen) this.toggleFullScreen();
    else return false;
    return true;
  };

  readonly leave = (): void => this.parts.navigatorDelegate.dismissScreen();

  readonly openSettings = (): void => {
    this.model.player.pauseAll();
    runInAction(() => {
      this.model.isSettingsOpen = true;
    });
  };

  readonly closeSettings = (): void => {
    runInAction(() => {
      this.model.isSettingsOpen = false;
    });
    this.model.player.resume();
  };

  readonly toggleFullScreen = (): void => {
    // The card would stay where its word was.
    this.parts.lookupDelegate.close();
    const isFullScreen = !this.model.isFullScreen;
    runInAction(() => {
      this.model.isFullScreen = isFullScreen;
    });
    this.parts.navigatorDelegate.mergeOptions({
      statusBar: { visible: !isFullScreen },
      layout: { orientation: isFullScreen ? ["landscape"] : ["portrait", "landscape"] },
    });
  };

  /** The next slower pace, and after the slowest the fastest. */
  readonly changeRate = (): void => {
    const index = RATES.findIndex((rate) => rate >= this.model.player.rate);
    this.change("other", { speed: RATES.at(index - 1) ?? 1 });
  };

  readonly change = <Name extends keyof VideoDetailSettings>(
    part: Name,
    change: Partial<VideoDetailSettings[Name]>,
  ): void => this.parts.settingsDelegate.change(this.model.settings, { [part]: change });

  readonly setPausesAfterLine = (pauses: boolean): void => {
    this.model.player.setPausesAfterLine(pauses);
    this.parts.settingsDelegate.savePausesAfterLine(pauses);
  };

  /** Whoever chooses the language of the translation wants the two the other way round. */
  readonly chooseSubtitles = (track: SubtitleTrack): void => {
    const { main, translationLanguage } = this.model.chosen;
    const swaps = main && isSameLanguage(track.lang, translationLanguage);
    this.parts.settingsDelegate.change(this.model.settings, {
      mainSub: toChoice(track),
      transSub: swaps ? toChoice(main) : undefined,
    });
    this.parts.subtitleDelegate.reload();
  };

  readonly chooseTranslation = (choice: TrackChoice): void => {
    this.change("transSub", choice);
    this.parts.subtitleDelegate.reload();
  };

  readonly makeSubtitles = (): void => {
    const { clipDetail } = this.model;
    const { aiSubtitleDelegate, subtitleDelegate } = this.parts;
    if (clipDetail) aiSubtitleDelegate.make(clipDetail._id, subtitleDelegate.reload);
  };

  /** False when there is no other video to go on with. */
  private skip(): boolean {
    if (!this.run.skip()) return false;
    showSnackBar({ text: videoStrings.skippedVideo });
    this.loadNext();
    return true;
  }

  private loadNext(): void {
    this.parts.viewingDelegate.save();
    this.startTime = undefined;
    void this.load();
  }

  private async load(): Promise<void> {
    const load = ++this.loads;
    const { model } = this;
    const { downloadStore, getLinkYt, subtitleDelegate, viewingDelegate } = this.parts;
    runInAction(() => {
      model.fetchState = ActivityState.ACTIVE;
      model.source = undefined;
      model.lines = [];
      model.player.load([]);
    });
    const record = await this.findRecord(this.run.videoId).catch(() => undefined);
    const source = record && (await findSource(record, downloadStore, getLinkYt).catch(() => undefined));
    const leftAt = source ? await viewingDelegate.open(record._id) : 0;
    if (load !== this.loads) return;
    runInAction(() => {
      if (!source) {
        if (!this.skip()) model.fetchState = ActivityState.ERROR;
        return;
      }
      model.clipDetail = record;
      model.video = convertToObservableVideoDetail(record);
      void subtitleDelegate.load(record);
      const start = record.startSec ?? 0;
      model.player.load(model.lines, { start, end: record.stopSec || undefined });
      const startTime = this.startTime ?? start + leftAt;
      if (startTime > start) model.player.seek(startTime);
      if (model.isSettingsOpen) model.player.pauseAll();
      model.source = source;
      model.fetchState = ActivityState.INACTIVE;
    });
  }

  /** Undefined for a video that is gone. */
  private async findRecord(videoId: string): Promise<VideoRecord | undefined> {
    const { videoDetail } = this.params;
    // A record from a list has neither lines nor clips.
    if (videoDetail?.dialogLines && videoDetail._id === videoId) return videoDetail;
    const record = await new Promise<VideoRecord | undefined>((onGetVideoSuccess, onGetVideoFailed) =>
      this.parts.videoDelegate.fetchVideoById(videoId, { onGetVideoSuccess, onGetVideoFailed }),
    );
    if (record || !HOST_ID.test(videoId)) return record;
    // Only its host knows what it is called. A failed answer has neither; the video plays without them.
    const { title, thumbnail_url: image } = (await getYoutubeMeta(videoId)) as {
      title?: string;
      thumbnail_url?: string;
    };
    return { _id: videoId, title, image, video: { yt: videoId } };
  }
}
