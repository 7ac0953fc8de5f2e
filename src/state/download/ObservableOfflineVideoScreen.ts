/*
 * Holds the state of the offline video screen: one record observed by reference, so assigning
 * another notifies observers, while this accessor does not track its inner fields.
 */
import { observableRef } from "mobx";
import { DownloadType } from "@/core/enums/DownloadType";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableDownloadState } from "../content/ObservableDownloadState";

export class ObservableOfflineVideoScreen extends ObservableScreen {
  @observableRef accessor settings = new ObservableDownloadState("", "", DownloadType.VIDEO);

  constructor(componentId: string) {
    super(componentId, ScreenName.OFFLINE_VIDEO_SCREEN);
  }
}
