import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { baseConstants } from "@/core/config/baseConstants";
import { get } from "@/core/config/remoteSettings";
import { DownloadQueueType } from "@/core/enums/DownloadQueueType";
import { DownloadStatusType } from "@/core/enums/DownloadStatusType";
import { DownloadType } from "@/core/enums/DownloadType";
import type { EventBus } from "@/core/events/EventBus";
import { link } from "@/core/media/link";
import { reportFailure } from "@/core/utils/reportFailure";
import { isStorageFull } from "@/platform/database/failures";
import {
  type Download,
  idleDownload,
  ObservableDownloadState,
} from "@/state/content/ObservableDownloadState";
import { isMedia } from "@/state/download/isMedia";
import type { ObservableDownloadStore } from "@/state/download/ObservableDownloadStore";
import { ObservableQueueState } from "@/state/download/ObservableQueueState";
import type { VideoRecord } from "@/state/video/VideoRecord";
import { placeDownload, removeDownload } from "./placeDownload";

/** Dictionaries may have moved to another domain since their list was written. */
function toStoreAddress(address: string): string {
  const from = get("domainOfflineForm");
  return from ? address.replace(from, () => get("domainOfflineTo")) : address;
}

interface QueueLists {
  images?: readonly string[];
  audios?: readonly string[];
  /** Ids. */
  videos?: readonly string[];
  videosTovi?: readonly string[];
}

/** Knows where videos come from, and what must come with them. */
interface VideoSource {
  downloadById(videoId: string): Promise<void>;
}

/** So many of the queue are downloaded at the same time. */
const AT_ONCE = 4;

const { Downloading, Downloaded, DownloadDelete, Error: Failed } = DownloadStatusType;
const { generalDicId } = baseConstants;

/** Downloads go on when the screen that started them has closed, so they belong to no delegate. */
const running = new Map<string, { entry: ObservableDownloadState; abort: AbortController }>();
/** Work on one item waits for what was begun before: a stopped download still lets go of its files. */
const turns = new Map<string, Promise<unknown>>();
/** How each queued item that has not begun is to be had: whoever moves the queue on may not know. */
const waiting = new WeakMap<ObservableQueueState, () => Promise<void>>();

function inTurn(id: string, work: () => Promise<void>): Promise<void> {
  const turn = (turns.get(id) ?? Promise.resolve()).then(work);
  const ended = turn
    .catch(() => {})
    .then(() => {
      if (turns.get(id) === ended) turns.delete(id);
    });
  turns.set(id, ended);
  return turn;
}

/**
 * Brings dictionaries, videos, pictures and sounds to the device, and takes them off it. The download store tells
 * how far they are.
 */
export class DownloadDelegate {
  /** @param videoSource for those who queue videos */
  constructor(
    private readonly eventBus: Pick<EventBus, "publish">,
    private readonly downloadStore: ObservableDownloadStore,
    private readonly videoSource?: VideoSource,
  ) {}

  get isGenDownloadedOrDownloading(): boolean {
    return this.isDownloadedOrDownloading(generalDicId);
  }

  readonly isDownloaded = (id: string): boolean => this.getDownloadInfoById(id)?.isDownloaded ?? false;

  readonly isDownloadedOrDownloading = (id: string): boolean => {
    const status = this.getDownloadInfoById(id)?.download.status;
    return status === Downloaded || status === Downloading;
  };

  readonly getDownloadInfoById = (id: string): ObservableDownloadState | undefined =>
    id === generalDicId ? this.downloadStore.downloadState : this.downloadStore.downloadList.get(id);

  /** Where a finished download lies. */
  readonly getPath = (id: string): string | undefined => {
    const entry = this.getDownloadInfoById(id);
    return entry?.isDownloaded ? `documents${entry.download.path}` : undefined;
  };

  readonly downLoadDictionary = (): Promise<void> => {
    const uri = toStoreAddress(`${get("list_trans_dic").storeUrl}${generalDicId}.zip`);
    return this.start(
      new ObservableDownloadState({ _id: generalDicId, uri, type: DownloadType.GENERAL_DICTIONARY }),
    );
  };

  readonly downLoadDicById = (id: string, uri: string): Promise<void> =>
    this.start(
      new ObservableDownloadState({
        _id: id,
        uri: toStoreAddress(uri),
        type: DownloadType.LOCALES_DICTIONARY,
      }),
    );

  readonly downLoadVideo = (
    id: string,
    { uri }: Pick<NonNullable<VideoRecord["video"]>, "uri">,
    videoInfo: VideoRecord | null,
  ): Promise<void> =>
    this.start(new ObservableDownloadState({ _id: id, uri: link(uri), type: DownloadType.VIDEO, videoInfo }));

  readonly isQueued = (id: string): boolean => this.downloadStore.downloadQueueList.has(id);

  /** What is queued already keeps its place. */
  readonly addQueueVideoDownload = (lists: QueueLists, startNow: boolean): void => {
    const ignored = get("ignoreImageDownload");
    const images = lists.images?.filter((address) => !ignored.some((part) => address.includes(part)));
    runInAction(() => {
      this.queue(images, DownloadQueueType.IMAGE, DownloadType.IMAGE);
      this.queue(lists.audios, DownloadQueueType.AUDIO, DownloadType.AUDIO);
      this.queue(lists.videos, DownloadQueueType.VIDEO, DownloadType.VIDEO);
      this.queue(lists.videosTovi, DownloadQueueType.VIDEO_TOVI, DownloadType.VIDEO);
    });
    if (startNow) this.nextDownLoad();
  };

  /** Starts the items at the head of the queue. Each calls this again when it has ended, however that went. */
  readonly nextDownLoad = (): void => {
    let places = AT_ONCE;
    for (const entry of this.downloadStore.downloadQueueList.values()) {
      if (places-- === 0) return;
      const download = waiting.get(entry);
      waiting.delete(entry);
      download?.()
        .catch((failure) => reportFailure(failure, "Download queue"))
        .then(() => this.leaveQueue(entry));
    }
  };

  /** Goes on with a failed download, from what is on the device already. */
  readonly resume = ({ _id, uri, type, videoInfo }: ObservableDownloadState): Promise<void> =>
    this.start(new ObservableDownloadState({ _id, uri, type, videoInfo }));

  /** Also cancels a download that is under way. */
  readonly deleteById = (id: string, isDictionary: boolean): Promise<void> => {
    this.stop(id);
    const entry = this.getDownloadInfoById(id);
    if (entry) this.change(entry, { ...idleDownload, status: DownloadDelete });
    const type = entry?.type ?? (isDictionary ? DownloadType.LOCALES_DICTIONARY : DownloadType.VIDEO);
    return inTurn(id, async () => {
      await removeDownload({ _id: id, type });
      this.eventBus.publish(
        createAction(ActionType.DOWNLOAD__GENERAL_DELETE_DOWNLOAD_SUCCEEDED, { id, type }),
      );
    });
  };

  private queue(ids: readonly string[] = [], type: DownloadQueueType, kind: DownloadType): void {
    for (const _id of ids) {
      if (this.isQueued(_id)) continue;
      const source = isMedia(kind)
        ? { uri: _id, videoInfo: null }
        : { uri: "", videoInfo: { videoId: _id, videoData: null, videoInfo: null } };
      const entry = new ObservableQueueState({ _id, type, ...source, time: Date.now() });
      waiting.set(entry, () => this.downloadQueued(_id, kind));
      this.downloadStore.downloadQueueList.set(_id, entry);
    }
  }

  private async downloadQueued(id: string, type: DownloadType): Promise<void> {
    if (this.isDownloaded(id)) return;
    if (isMedia(type)) return this.start(new ObservableDownloadState({ _id: id, uri: id, type }));
    if (!this.videoSource) throw new Error("A video was queued without a source of videos.");
    return this.videoSource.downloadById(id);
  }

  private leaveQueue(entry: ObservableQueueState): void {
    const { downloadQueueList } = this.downloadStore;
    // The next learner may have queued the same item.
    if (downloadQueueList.get(entry._id) === entry) runInAction(() => downloadQueueList.delete(entry._id));
    // The list is written whole, which is too much work after each of a thousand small files.
    if ([...downloadQueueList.values()].every(({ videoInfo }) => videoInfo)) this.downloadStore.save();
    this.nextDownLoad();
  }

  private start(entry: ObservableDownloadState): Promise<void> {
    const { _id } = entry;
    const known = running.get(_id);
    if (known) {
      // Somebody else may have signed in since.
      runInAction(() => this.downloadStore.put(known.entry));
      return turns.get(_id)?.then(() => {}) ?? Promise.resolve();
    }
    const abort = new AbortController();
    running.set(_id, { entry, abort });
    const { progress = 0, size = 0 } = this.getDownloadInfoById(_id)?.download ?? {};
    this.change(entry, { progress, size, status: Downloading, time: Date.now() });
    runInAction(() => this.downloadStore.put(entry));
    if (!isMedia(entry.type)) this.downloadStore.save();
    return inTurn(_id, () => this.transfer(entry, abort.signal));
  }

  private async transfer(entry: ObservableDownloadState, signal: AbortSignal): Promise<void> {
    try {
      if (signal.aborted) return;
      const { path, size } = await placeDownload(entry, {
        signal,
        onProgress: (written, total) => {
          const progress = total ? Math.floor((written / total) * 100) : 0;
          const isNews = progress !== entry.download.progress || entry.download.size !== (total ?? written);
          if (isNews && !signal.aborted) this.change(entry, { progress, size: total ?? written });
        },
      });
      if (signal.aborted) return;
      this.stop(entry._id);
      this.change(entry, { path, size, progress: 100, status: Downloaded, time: Date.now() });
      this.eventBus.publish(
        createAction(ActionType.DOWNLOAD__GENERAL_DOWNLOAD_SUCCEEDED, { downloadData: entry }),
      );
    } catch (failure) {
      if (signal.aborted) return;
      this.stop(entry._id);
      runInAction(() => {
        entry.isStorageFull = isStorageFull(failure);
      });
      this.change(entry, { status: Failed });
      if (!isMedia(entry.type)) this.downloadStore.save();
      reportFailure(failure, "Download");
    }
  }

  private stop(id: string): void {
    running.get(id)?.abort.abort();
    running.delete(id);
  }

  private change(entry: ObservableDownloadState, change: Partial<Download>): void {
    runInAction(() => {
      entry.download = { ...entry.download, ...change };
    });
  }
}
