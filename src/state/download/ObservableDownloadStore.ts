import { computed, observable, observableRef, toJS } from "mobx";
import { DownloadStatusType } from "@/core/enums/DownloadStatusType";
import { DownloadType } from "@/core/enums/DownloadType";
import { EncipheredStorage } from "@/core/storage/EncipheredStorage";
import { ObservableStore } from "@/core/store/ObservableStore";
import { StoredContent } from "@/core/store/StoredContent";
import { type Download, ObservableDownloadState } from "../content/ObservableDownloadState";
import { isMedia } from "./isMedia";
import type { ObservableQueueState } from "./ObservableQueueState";

type StoredDownload = Pick<ObservableDownloadState, "_id" | "uri" | "type" | "download" | "videoInfo">;

const { Downloaded, DownloadDelete, DownloadIdle } = DownloadStatusType;

/** What lies on the device for use without a connection, and what is still to come. */
export class ObservableDownloadStore extends ObservableStore {
  /** The general dictionary. */
  @observableRef accessor downloadState = new ObservableDownloadState({
    _id: "",
    uri: "",
    type: DownloadType.GENERAL_DICTIONARY,
  });
  readonly downloadQueueList = observable.map<string, ObservableQueueState>(undefined, { deep: false });
  /** All else that was downloaded, is being downloaded or was deleted, by id. */
  readonly downloadList = observable.map<string, ObservableDownloadState>(undefined, { deep: false });
  private readonly stored = new StoredContent<StoredDownload[]>(
    "keySaveListDownload",
    {
      take: (stored) => this.takeStored(Array.isArray(stored) ? stored : []),
      give: () => this.getLasting(),
    },
    EncipheredStorage,
  );

  /** The videos to watch offline, each with its id. */
  @computed get getListVideo(): [string, ObservableDownloadState][] {
    return [...this.downloadList].filter(
      ([, { type, videoInfo, download }]) =>
        type === DownloadType.VIDEO && videoInfo !== undefined && download.status !== DownloadDelete,
    );
  }

  load(): Promise<void> {
    return this.stored.load();
  }

  save(): void {
    this.stored.save();
  }

  put(entry: ObservableDownloadState): void {
    if (entry.type === DownloadType.GENERAL_DICTIONARY) this.downloadState = entry;
    else this.downloadList.set(entry._id, entry);
  }

  /** The files stay on the device: whoever signs in next finds them listed again, to use or to delete. */
  override reset(other: ObservableDownloadStore): void {
    this.downloadState = other.downloadState;
    this.downloadQueueList.replace(other.downloadQueueList);
    this.downloadList.replace(other.downloadList);
    this.stored.forget();
  }

  private takeStored(stored: readonly StoredDownload[]): void {
    for (const { _id, uri, type, download, videoInfo } of stored) {
      // Earlier versions left pictures and sounds in caches, which the system may have emptied.
      if (isMedia(type) && !download.path) continue;
      const isDictionary = type === DownloadType.GENERAL_DICTIONARY;
      const isNewer = isDictionary
        ? this.downloadState.download.status !== DownloadIdle
        : this.downloadList.has(_id);
      if (!isNewer)
        this.put(
          new ObservableDownloadState({ _id, uri, type, download: endInterrupted(download), videoInfo }),
        );
    }
  }

  private getLasting(): StoredDownload[] {
    return [this.downloadState, ...this.downloadList.values()]
      .filter(({ download: { status } }) => status !== DownloadIdle && status !== DownloadDelete)
      .map(({ _id, uri, type, download, videoInfo }) => ({
        _id,
        uri,
        type,
        download: toJS(download),
        videoInfo,
      }));
  }
}

/** A download that was unfinished when the app was closed goes on as one that has failed does. */
const endInterrupted = (download: Download): Download =>
  download.status === Downloaded ? download : { ...download, status: DownloadStatusType.Error };
