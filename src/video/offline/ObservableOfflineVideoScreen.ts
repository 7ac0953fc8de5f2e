/*
 * Holds the state of the offline videos screen: that of every screen, and one download entry that
 * can be replaced.
 */
import { observableRef } from "mobx";
import { DownloadType } from "@/core/enums/DownloadType";
import { ObservableDownloadState } from "@/state/content/ObservableDownloadState";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableOfflineVideoScreen extends ObservableScreen {
  @observableRef accessor settings = new ObservableDownloadState("", "", DownloadType.VIDEO);
}
