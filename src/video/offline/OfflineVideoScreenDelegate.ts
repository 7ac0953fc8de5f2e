/*
 * Holds the state of the offline videos screen and the ways that lead on from it. The delegate
 * makes an OfflineVideoDelegate for the same screen: rows reach deletion through that field, but
 * resume and navigate through the methods here. Those are arrow functions in fields, so they can
 * be handed over as bare callbacks.
 */
import { observableRef } from "mobx";
import { DownloadType } from "@/core/enums/DownloadType";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableDownloadState } from "@/state/content/ObservableDownloadState";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import type { VideoRecord } from "@/state/video/VideoRecord";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { findVideos } from "@/wordbook/library/findVideos";
import { OfflineVideoDelegate } from "./OfflineVideoDelegate";

export class ObservableOfflineVideoScreen extends ObservableScreen {
  @observableRef accessor settings = new ObservableDownloadState({
    _id: "",
    uri: "",
    type: DownloadType.VIDEO,
  });
}

/** Leads from the downloaded videos to each of them, and to more. */
export class OfflineVideoScreenDelegate {
  readonly offlineVideoDelegate: OfflineVideoDelegate;

  constructor(private readonly screen: OpenScreen) {
    this.offlineVideoDelegate = new OfflineVideoDelegate(screen);
  }

  /** Goes on with a download that failed. */
  readonly onDownload = (entry: ObservableDownloadState): Promise<void> =>
    this.offlineVideoDelegate.resume(entry);

  /**
   * The info screen takes an observable detail, not the plain record that lies with the download.
   * Without a video it still opens, with null in its place.
   */
  readonly navigateToVideoInfoScreen = (video?: VideoRecord | null): void =>
    this.screen.navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, {
      video: video ? convertToObservableVideoDetail(video) : null,
      moreLikeThis: null,
    });

  readonly navigateToHomeScreen = (): void => findVideos(this.screen);
}
