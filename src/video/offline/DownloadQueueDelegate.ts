/*
 * Queues pictures, sounds and videos in the download store and fetches them one at a time. Adding
 * fills the store's map, and the worker takes entries from its front until none is left. Files go
 * through the loaders and are announced on the event bus from here, while videos are passed to the
 * downloader. A set shared by all delegates keeps two workers off the same store.
 */
import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { get } from "@/core/config/remoteSettings";
import { DownloadQueueType } from "@/core/enums/DownloadQueueType";
import { DownloadStatusType } from "@/core/enums/DownloadStatusType";
import { DownloadType } from "@/core/enums/DownloadType";
import type { EventBus } from "@/core/events/EventBus";
import { reportFailure } from "@/core/utils/reportFailure";
import { ObservableDownloadState } from "@/state/content/ObservableDownloadState";
import type { ObservableDownloadStore } from "@/state/download/ObservableDownloadStore";
import { ObservableQueueState } from "@/state/download/ObservableQueueState";
import type { VideoDownloader } from "./VideoDownloader";

/**
 * A missing list counts as empty. The lists are added in the order images, audios, videos,
 * videosTovi, so an id found in two of them keeps the type of the first.
 */
interface QueueLists {
  images?: readonly string[];
  audios?: readonly string[];
  /** Ids. */
  videos?: readonly string[];
  videosTovi?: readonly string[];
}

/** Each answers once the file is on the device. */
interface MediaLoaders {
  loadSound(address: string): Promise<unknown>;
  loadPicture(address: string): Promise<unknown>;
}

/** The stores whose queue is being worked off. */
const busy = new WeakSet<ObservableDownloadStore>();

/** Downloads many things, one after the other. */
export class DownloadQueueDelegate {
  constructor(
    private readonly eventBus: Pick<EventBus, "publish">,
    private readonly downloadStore: ObservableDownloadStore,
    private readonly downloader: Pick<VideoDownloader, "downloads" | "downloadById">,
    private readonly loaders: MediaLoaders,
  ) {}

  /** What waits already keeps its place. */
  readonly addQueueVideoDownload = (lists: QueueLists, startNow: boolean): void => {
    // Parts of addresses, not whole ones: with "/tmp/" in the list, "a/tmp/b.png" is left out.
    // Only images are filtered.
    const ignored = get("ignoreImageDownload");
    const images = lists.images?.filter((address) => !ignored.some((part) => address.includes(part)));
    // One action around the four calls, so observers of the queue hear of a single change.
    runInAction(() => {
      this.add(images, DownloadQueueType.IMAGE);
      this.add(lists.audios, DownloadQueueType.AUDIO);
      this.add(lists.videos, DownloadQueueType.VIDEO);
      this.add(lists.videosTovi, DownloadQueueType.VIDEO_TOVI);
    });
    if (startNow) void this.nextDownLoad();
  };

  /** Works the queue off, unless that is under way. One that fails does not cost the learner the others. */
  readonly nextDownLoad = async (): Promise<void> => {
    const { downloadQueueList } = this.downloadStore;
    // Nothing is awaited between this check and the add below, so two calls cannot both get past
    // it. The worker already running also picks up entries added meanwhile.
    if (busy.has(this.downloadStore)) return;
    busy.add(this.downloadStore);
    try {
      for (;;) {
        // Read afresh on each turn. A map yields its values in the order they were inserted, so
        // this is the one that has waited longest.
        const [entry] = downloadQueueList.values();
        if (!entry) return;
        // The failure is reported and swallowed here, so the loop goes on and the entry is removed
        // like one that succeeded; it is not tried again.
        await this.download(entry).catch((failure) => reportFailure(failure, "Download queue"));
        // Removed only after the attempt, so adding the same id during its download is still seen
        // as a duplicate. Without the removal the loop would take the same entry for ever. It
        // needs its own action because it runs after an await.
        runInAction(() => downloadQueueList.delete(entry._id));
      }
    } finally {
      // Runs on a thrown error too; otherwise the store would stay marked and its queue could not
      // start again.
      busy.delete(this.downloadStore);
    }
  };

  private add(ids: readonly string[] = [], type: DownloadQueueType): void {
    const { downloadQueueList } = this.downloadStore;
    // Images and audios use their address as both id and uri. Videos have only an id, so their uri
    // stays empty and the id goes into videoInfo.
    const isFile = type === DownloadQueueType.IMAGE || type === DownloadQueueType.AUDIO;
    for (const _id of ids) {
      if (downloadQueueList.has(_id)) continue;
      const videoInfo = isFile ? null : { videoId: _id, videoData: null, videoInfo: null };
      const entry = { _id, uri: isFile ? _id : "", type, videoInfo, time: Date.now() };
      downloadQueueList.set(_id, new ObservableQueueState(entry));
    }
  }

  private async download({ _id, uri, type }: ObservableQueueState): Promise<void> {
    // The entry then leaves the queue with no loading and no announcement.
    if (this.downloader.downloads.isDownloaded(_id)) return;
    if (type === DownloadQueueType.IMAGE) {
      await this.loaders.loadPicture(uri);
      this.announce(_id, DownloadType.IMAGE);
    } else if (type === DownloadQueueType.AUDIO) {
      await this.loaders.loadSound(uri);
      this.announce(_id, DownloadType.AUDIO);
    } else await this.downloader.downloadById(_id);
  }

  /**
   * Used for pictures and sounds once their loader has answered, hence the full progress. The
   * loader's answer is not used, so path and size stay blank.
   */
  private announce(id: string, type: DownloadType): void {
    const download = {
      progress: 100,
      status: DownloadStatusType.Downloaded,
      path: "",
      size: 0,
      time: Date.now(),
    };
    const downloadData = new ObservableDownloadState(id, id, type, download);
    this.eventBus.publish(createAction(ActionType.DOWNLOAD__GENERAL_DOWNLOAD_SUCCEEDED, { downloadData }));
  }
}
