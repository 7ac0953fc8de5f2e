import { runInAction } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { KeyLearningType } from "@/core/enums/KeyLearningType";
import type { PopupLookupDelegate } from "@/dictionary/popup/PopupLookupDelegate";
import type { LearningInfoDelegate } from "@/gamification/learning/LearningInfoDelegate";
import type { ObservableDownloadStore } from "@/state/download/ObservableDownloadStore";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import type { VideoRecord } from "@/state/video/VideoRecord";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { GetLinkYt } from "@/ui-framework/root/getLinkYt";
import { getYoutubeMeta } from "@/ui-framework/utils/youtubeMeta";
import type { VideoDetailDelegate } from "../catalogue/VideoDetailDelegate";
import { findSource } from "../links/findSource";
import type { VideoDetailSettings } from "../settings/ObservableVideoDetailSettings";
import type { VideoSettingsDelegate } from "../settings/VideoSettingsDelegate";
import type { AiSubtitleDelegate } from "../subtitles/AiSubtitleDelegate";
import type { LineLookupDelegate } from "../subtitles/LineLookupDelegate";
import type { SubtitleDelegate } from "../subtitles/SubtitleDelegate";
import type { ObservableVideoDetailScreen } from "./ObservableVideoDetailScreen";
import type { VideoDetailParams } from "./VideoDetailParams";
import type { WatchedVideoDelegate } from "./WatchedVideoDelegate";

const HOST_ID = /^[\w-]{11}$/;
export const RATES = [0.5, 0.75, 1, 1.25, 1.5] as const;
/** Whoever has seen this share has watched the video, and starts it anew next time. */
const WATCHED_SHARE = 0.9;

export interface VideoDetailParts {
  navigatorDelegate: NavigatorDelegate;
  videoDelegate: VideoDetailDelegate;
  subtitleDelegate: SubtitleDelegate;
  aiSubtitleDelegate: AiSubtitleDelegate;
  lookupDelegate: LineLookupDelegate;
  popupDelegate: PopupLookupDelegate;
  settingsDelegate: VideoSettingsDelegate;
  watchedDelegate: WatchedVideoDelegate;
  learningInfoDelegate: Pick<LearningInfoDelegate, "updateDailyInfoType">;
  downloadStore: ObservableDownloadStore;
  getLinkYt: GetLinkYt;
}

/** Plays a video, or one after the other of a play list. */
export class VideoDetailScreenDelegate {
  private videoId: string;
  private isCounted = false;

  constructor(
    private readonly model: ObservableVideoDetailScreen,
    private readonly params: VideoDetailParams,
    readonly parts: VideoDetailParts,
  ) {
    this.videoId = params.videoId || params.video?.videoId || params.playListIds?.[0] || "";
  }

  readonly start = (): void => {
    const { subtitleDelegate, popupDelegate } = this.parts;
    const { other } = this.model.settings;
    runInAction(() => {
      Object.assign(this.model.player, {
        rate: other.speed,
        goesOnAfter: other.autoJumpNextSub,
        step: other.forwardRewind,
      });
      this.model.video = this.params.video ?? null;
    });
    subtitleDelegate.setUp();
    popupDelegate.setUp();
    popupDelegate.prepareAndSearch();
    this.load();
  };

  readonly stop = (): void => {
    this.saveWatched();
    this.model.player.pause();
    this.parts.popupDelegate.stopSound();
    this.params.onBack?.();
  };

  /** Loads the video, after a failure once more. */
  readonly load = (): void => {
    const { videoDetail } = this.params;
    runInAction(() => {
      this.model.fetchState = ActivityState.ACTIVE;
    });
    // A record from a list has neither lines nor clips.
    if (videoDetail?.dialogLines && videoDetail._id === this.videoId) {
      this.take(videoDetail);
      return;
    }
    const { videoId } = this;
    this.parts.videoDelegate.getVideoById(videoId, {
      onGetVideoSuccess: (video) => {
        if (videoId !== this.videoId) return;
        if (video) this.take(video);
        else if (HOST_ID.test(videoId)) this.takeHostVideo(videoId);
        else this.fail();
      },
      onGetVideoFailed: this.fail,
    });
  };

  /** What the player calls at the end of the video. */
  readonly onEnd = (): void => {
    this.countWatched();
    const { playListIds = [], isPlayListLoop } = this.params;
    const next =
      playListIds[playListIds.indexOf(this.videoId) + 1] ?? (isPlayListLoop ? playListIds[0] : undefined);
    if (next === undefined) return;
    if (next === this.videoId) {
      this.model.player.play();
      return;
    }
    this.saveWatched();
    this.videoId = next;
    this.isCounted = false;
    this.load();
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
    this.changeOther({ speed: RATES.at(index - 1) ?? 1 });
  };

  readonly changeOther = (change: Partial<VideoDetailSettings["other"]>): void => {
    const { settings, player } = this.model;
    this.parts.settingsDelegate.change(settings, "other", change);
    runInAction(() => {
      player.rate = settings.other.speed;
      player.goesOnAfter = settings.other.autoJumpNextSub;
    });
  };

  /** Of both subtitles, so that they keep fitting each other. */
  readonly changeFontSize = (fontSize: number): void => {
    const { settings } = this.model;
    this.parts.settingsDelegate.change(settings, "mainSub", { fontSize });
    this.parts.settingsDelegate.change(settings, "transSub", { fontSize });
  };

  readonly changeLanguage = (part: "mainSub" | "transSub", language: string): void => {
    const { settings, clipDetail } = this.model;
    this.parts.settingsDelegate.change(settings, part, { language });
    if (clipDetail) this.parts.subtitleDelegate.load(clipDetail);
  };

  readonly makeSubtitles = (): void => {
    const { clipDetail } = this.model;
    const { aiSubtitleDelegate, subtitleDelegate } = this.parts;
    if (clipDetail) aiSubtitleDelegate.make(clipDetail._id, () => subtitleDelegate.load(clipDetail));
  };

  private readonly fail = (): void => {
    runInAction(() => {
      this.model.fetchState = ActivityState.ERROR;
    });
  };

  /** A video that is not in the catalogue: only its host knows what it is called. */
  private async takeHostVideo(videoId: string): Promise<void> {
    // A failed answer has neither; the video plays without them.
    const { title, thumbnail_url: image } = (await getYoutubeMeta(videoId)) as {
      title?: string;
      thumbnail_url?: string;
    };
    if (videoId === this.videoId) this.take({ _id: videoId, title, image, video: { yt: videoId } });
  }

  private take(record: VideoRecord): void {
    const video = convertToObservableVideoDetail(record);
    runInAction(() => {
      this.model.clipDetail = record;
      this.model.video = video;
      this.model.lines = [];
    });
    const { downloadStore, getLinkYt, subtitleDelegate, watchedDelegate } = this.parts;
    const isFirst = this.videoId === this.params.videoId;
    const asked = isFirst ? this.params.startTime : undefined;
    const showSubtitles = subtitleDelegate.load(record);
    findSource(record, downloadStore, getLinkYt).then((source) => {
      if (this.model.clipDetail !== record) return;
      if (!source) {
        this.fail();
        return;
      }
      const play = async (startTime: number) => {
        await showSubtitles;
        if (this.model.clipDetail !== record) return;
        const { startSec, stopSec } = record;
        runInAction(() => {
          this.model.player.load(this.model.lines, { start: startSec ?? 0, end: stopSec || undefined });
          if (startTime > 0) this.model.player.seek(startTime);
          this.model.source = source;
          this.model.fetchState = ActivityState.INACTIVE;
        });
      };
      watchedDelegate.open(record._id, (left) => play(asked ?? left));
    }, this.fail);
  }

  /** Such videos count as what they are part of. */
  private get isPartOfLesson(): boolean {
    return Boolean(this.params.isPreviewInGame || this.params.isOnboarding);
  }

  private saveWatched(): void {
    const { video, player } = this.model;
    if (!video || !player.isReady || this.isPartOfLesson) return;
    const { currentTime, end, range } = player;
    const isDone =
      player.isEnded || (currentTime - range.start) / Math.max(end - range.start, 1) > WATCHED_SHARE;
    if (isDone) this.countWatched();
    this.parts.watchedDelegate.save(video, isDone ? 0 : currentTime);
  }

  /** A video counts once for each time that it is opened. */
  private countWatched(): void {
    if (this.isCounted || this.isPartOfLesson) return;
    this.isCounted = true;
    this.parts.learningInfoDelegate.updateDailyInfoType(KeyLearningType.numVideos, 1, true);
  }
}
