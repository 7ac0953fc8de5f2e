import { computed, observable, observableRef } from "mobx";
import { DownloadStatusType } from "@/core/enums/DownloadStatusType";
import type { DownloadType } from "@/core/enums/DownloadType";
import type { VideoRecord } from "../video/VideoRecord";

export interface Download {
  /** From 0 to 100. */
  progress: number;
  status: DownloadStatusType;
  /** Leads to the file when it follows the documents folder. */
  path: string;
  size: number;
  /** In milliseconds since 1970. */
  time: number;
}

export const idleDownload: Download = {
  progress: 0,
  status: DownloadStatusType.DownloadIdle,
  path: "",
  size: 0,
  time: 0,
};

interface DownloadFields {
  _id: string;
  uri: string;
  type: DownloadType;
  download?: Download;
  videoInfo?: VideoRecord | null;
}

/** The state of one download: an offline dictionary, a video, a picture or a sound. */
export class ObservableDownloadState {
  @observable accessor _id: string;
  @observable accessor uri: string;
  @observable accessor type: DownloadType;
  @observable accessor download: Download;
  /** Why it has failed; nobody stores it. */
  @observable accessor isStorageFull = false;
  @observableRef accessor videoInfo: VideoRecord | null | undefined;

  constructor({ _id, uri, type, download = idleDownload, videoInfo }: DownloadFields) {
    this._id = _id;
    this.uri = uri;
    this.type = type;
    this.download = download;
    this.videoInfo = videoInfo;
  }

  @computed get isDownloaded(): boolean {
    return this.download.status === DownloadStatusType.Downloaded;
  }
}
