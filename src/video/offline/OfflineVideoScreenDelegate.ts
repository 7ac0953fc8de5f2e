import "../info/VideoInfoParams";
import { observableRef } from "mobx";
import { DownloadType } from "@/core/enums/DownloadType";
import { ScreenName } from "@/core/enums/ScreenName";
import { Navigation } from "@/platform/navigation";
import { ObservableDownloadState } from "@/state/content/ObservableDownloadState";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import type { VideoRecord } from "@/state/video/VideoRecord";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { OfflineVideoDelegate } from "./OfflineVideoDelegate";

export class ObservableOfflineVideoScreen extends ObservableScreen {
  @observableRef accessor settings = new ObservableDownloadState("", "", DownloadType.VIDEO);
}

const MATERIAL_TAB = 1;

/** Leads from the downloaded videos to each of them, and to more. */
export class OfflineVideoScreenDelegate {
  constructor(
    private readonly navigatorDelegate: NavigatorDelegate,
    readonly offlineVideoDelegate: OfflineVideoDelegate,
  ) {}

  /** Goes on with a download that failed. */
  readonly onDownload = (entry: ObservableDownloadState): Promise<void> =>
    this.offlineVideoDelegate.resume(entry);

  readonly navigateToVideoInfoScreen = (video?: VideoRecord | null): void =>
    this.navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, {
      video: video ? convertToObservableVideoDetail(video) : null,
      moreLikeThis: null,
    });

  readonly navigateToHomeScreen = (): void => {
    this.navigatorDelegate.resetToRoot();
    Navigation.mergeOptions("BOTTOM_BAR_CONTAINER", { bottomTabs: { currentTabIndex: MATERIAL_TAB } });
  };
}
