import { ActionType } from "@/core/actions/ActionType";
import { DownloadStatusType } from "@/core/enums/DownloadStatusType";
import type { EventBus } from "@/core/events/EventBus";
import { link } from "@/core/media/link";
import type { RootStores } from "@/core/store/RootStores";
import { DownloadDelegate } from "@/dictionary/offline/downloads/DownloadDelegate";
import type { ObservableDownloadState } from "@/state/content/ObservableDownloadState";
import type { VideoRecord } from "@/state/video/VideoRecord";
import { VideoDetailDelegate } from "../catalogue/VideoDetailDelegate";
import { downloadedProgress } from "../progress/downloadedProgress";
import { getWantedTracks, type LanguageStores } from "../subtitles/chooseTracks";
import { SubtitleLoader } from "../subtitles/SubtitleLoader";
import { findVideoFile } from "./findVideoFile";

/** Those under which it and its scenes are listed. */
const getPictures = ({ image, backdrop, moreClips }: VideoRecord): string[] =>
  [image, backdrop, ...(moreClips ?? []).map((scene) => scene.image)].flatMap((path) =>
    path ? link(path) : [],
  );

/** Brings a video to the device with all that watching and practising it needs, and takes it off again. */
export class VideoDownloader {
  readonly downloads: DownloadDelegate;
  private readonly videoDelegate: VideoDetailDelegate;

  constructor(
    private readonly eventBus: EventBus,
    private readonly stores: LanguageStores & Pick<RootStores, "downloadStore">,
  ) {
    this.downloads = new DownloadDelegate(eventBus, stores.downloadStore, this);
    this.videoDelegate = new VideoDetailDelegate(stores);
  }

  /** A video without a file of our own is left where it is. The download store tells how the others fare. */
  async download(video: VideoRecord): Promise<void> {
    const uri = findVideoFile(video);
    if (!uri) return;
    // The video is worth having without them, and the player adds the subtitles when it next gets them.
    await Promise.allSettled([this.keepSubtitles(video._id), this.keepProgress(video._id)]);
    this.downloads.addQueueVideoDownload({ images: getPictures(video) }, true);
    await this.downloads.downLoadVideo(video._id, { uri }, video);
  }

  async downloadById(videoId: string): Promise<void> {
    const video = await this.videoDelegate.fetchVideoById(videoId);
    if (video) await this.download(video);
  }

  /** Whether there is anything to download of the video. */
  async hasFile(videoId: string): Promise<boolean> {
    const video = await this.videoDelegate.fetchVideoById(videoId);
    return Boolean(video && findVideoFile(video));
  }

  /** Goes on with a download that failed. The address of then may have expired or moved. */
  async resume({ _id, uri, videoInfo }: ObservableDownloadState): Promise<void> {
    await this.downloads.downLoadVideo(_id, { uri }, videoInfo ?? null);
    const hasFailed = () =>
      this.downloads.getDownloadInfoById(_id)?.download.status === DownloadStatusType.Error;
    if (!hasFailed()) return;
    // The row says already that the download has failed.
    const video = await this.videoDelegate.fetchVideoById(_id).catch(() => undefined);
    if (video && findVideoFile(video) !== uri && hasFailed()) await this.download(video);
  }

  /** The subtitles lie in the video's folder, and go with it. */
  async deleteById(videoId: string): Promise<void> {
    const { userId } = this;
    const video = this.downloads.getDownloadInfoById(videoId)?.videoInfo;
    await this.downloads.deleteById(videoId, false);
    await downloadedProgress.delete(userId, videoId);
    if (video) await this.deletePictures(video);
  }

  /** But for those of another video that stays. */
  private async deletePictures(video: VideoRecord): Promise<void> {
    const others = this.stores.downloadStore.getListVideo.flatMap(([, { videoInfo }]) => videoInfo ?? []);
    const needed = new Set(others.flatMap(getPictures));
    for (const address of new Set(getPictures(video)))
      if (!needed.has(address) && this.downloads.getDownloadInfoById(address))
        await this.downloads.deleteById(address, false);
  }

  private get userId(): string {
    return this.stores.userStore.currentUser?.userId ?? "";
  }

  private keepSubtitles(videoId: string): Promise<void> {
    const { stores } = this;
    const settings = stores.userStore.settings.videoDetailSettings;
    return new SubtitleLoader(stores.downloadStore).keep(videoId, getWantedTracks(stores, settings));
  }

  private async keepProgress(videoId: string): Promise<void> {
    const { userId } = this;
    const { data } = await this.eventBus.request(ActionType.VIDEO_GAME__PROGRESS_BY_VIDEO_ID_FETCH, {
      videoId,
    });
    await downloadedProgress.keep(userId, videoId, data);
  }
}
