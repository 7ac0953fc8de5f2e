/*
 * Carries out what a learner asks of video downloads: saving, resuming and removing. The work is
 * left to the VideoDownloader made here, and questions and failures go through the dialogs of the
 * screen. A save also sets up a wait that offers a missing dictionary once the video has begun to
 * arrive and the screen is in view. For this, onAppear and onDisappear have to be called as the
 * screen comes and goes.
 */
import { action, observable } from "mobx";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { DownloadStatusType } from "@/core/enums/DownloadStatusType";
import { strings } from "@/core/strings/strings";
import { reportFailure } from "@/core/utils/reportFailure";
import { getLookupLanguages } from "@/dictionary/getLookupLanguages";
import type { DownloadDelegate } from "@/dictionary/offline/downloads/DownloadDelegate";
import { findMissingDictionary } from "@/dictionary/offline/findMissingDictionary";
import { offlineStrings } from "@/dictionary/offline/offlineStrings";
import { DictionaryPromptDelegate } from "@/dictionary/reader/DictionaryPromptDelegate";
import type { ObservableDownloadState } from "@/state/content/ObservableDownloadState";
import type { VideoRecord } from "@/state/video/VideoRecord";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { VideoDownloader } from "./VideoDownloader";

/** What a learner does with downloads of videos. */
export class OfflineVideoDelegate {
  readonly downloader: VideoDownloader;
  /**
   * The downloader's own delegate and not a second one, so both work on the same downloads.
   */
  readonly downloads: DownloadDelegate;
  /** A question must not come over the video that the learner watches meanwhile. */
  private readonly isSeen = observable.box(true);
  /** The dictionary, as soon as the video comes. */
  private willOffer = false;

  constructor(private readonly screen: ScreenTools) {
    this.downloader = new VideoDownloader(screen.eventBus, screen.rootStore);
    this.downloads = this.downloader.downloads;
  }

  readonly onAppear = action((): void => this.isSeen.set(true));
  readonly onDisappear = action((): void => this.isSeen.set(false));

  readonly save = (video: VideoRecord): Promise<void> => {
    RemoteLogger.logEvent("kest_download_video", { status: "downloadable" });
    // Who can't have the video needs no dictionary for it.
    const hasBegun = () => {
      // Without an entry the status is undefined and nothing has begun. Downloading with size 0
      // has not begun either, with size 5000 it has; a finished video counts whatever its size.
      const { status, size = 0 } = this.downloads.getDownloadInfoById(video._id)?.download ?? {};
      return (
        status === DownloadStatusType.Downloaded || (status === DownloadStatusType.Downloading && size > 0)
      );
    };
    // One wait at a time: another save before the offer adds no second question.
    if (!this.willOffer) {
      this.willOffer = true;
      // Set up before the download starts, so that the wait sees its whole course.
      this.screen.observer.when(() => this.isSeen.get() && hasBegun(), this.offerDictionary);
    }
    return this.downloader.download(video);
  };

  readonly resume = (entry: ObservableDownloadState): Promise<void> => this.downloader.resume(entry);

  /** A download that is under way is cancelled without a question. */
  readonly askToDelete = (id: string): void => {
    const remove = () =>
      void this.downloader.deleteById(id).catch((error) => {
        reportFailure(error, "Removal of a video");
        this.screen.dialogDelegate.showFailedDialog({ error });
      });
    // A failed download is not a finished one, so it goes without a question too.
    if (!this.downloads.isDownloaded(id)) {
      remove();
      return;
    }
    this.screen.dialogDelegate.confirm({
      title: strings.deleteVideoDownloadTitle,
      message: offlineStrings.removeText,
      answer: offlineStrings.removeBtn,
      isDestructive: true,
      onConfirm: remove,
    });
  };

  /** A video is watched to learn its words, and offline nobody else explains them. */
  private readonly offerDictionary = (): void => {
    // Cleared before anything else, so that a later save can offer again even if no dictionary is
    // missing now.
    this.willOffer = false;
    const { dialogDelegate, rootStore } = this.screen;
    const missing = findMissingDictionary(this.downloads, getLookupLanguages(rootStore));
    if (!missing) return;
    dialogDelegate.confirm({
      title: offlineStrings.wordsTitle,
      message: offlineStrings.wordsText,
      answer: strings.Download,
      refusal: offlineStrings.wordsLater,
      // The dictionary's download begins only here, after the learner has agreed.
      onConfirm: () => new DictionaryPromptDelegate(this.screen).follow(missing.id, missing.download()),
    });
  };
}
