import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { baseConstants } from "@/core/config/baseConstants";
import { get } from "@/core/config/remoteSettings";
import { DownloadStatusType } from "@/core/enums/DownloadStatusType";
import { DownloadType } from "@/core/enums/DownloadType";
import type { EventBus } from "@/core/events/EventBus";
import { link } from "@/core/media/link";
import { reportFailure } from "@/core/utils/reportFailure";
import {
  type Download,
  idleDownload,
  ObservableDownloadState,
} from "@/state/content/ObservableDownloadState";
import type { ObservableDownloadStore } from "@/state/download/ObservableDownloadStore";
import type { VideoRecord } from "@/state/video/VideoRecord";
import { toStoreAddress } from "../toStoreAddress";
import { placeDownload, removeDownload } from "./placeDownload";

const { Downloading, Downloaded, DownloadIdle, DownloadDelete, Error: Failed } = DownloadStatusType;
const { generalDicId } = baseConstants;

/** Downloads go on when the screen that started them has closed, so they belong to no delegate. */
const running = new Map<string, { entry: ObservableDownloadState; abort: AbortController }>();
/** Work on one item waits for what was begun before: a stopped download still lets go of its files. */
const turns = new Map<string, Promise<unknown>>();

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

/** Brings dictionaries and videos to the device, and takes them off it. The download store tells how far they are. */
export class DownloadDelegate {
  constructor(
    private readonly eventBus: Pick<EventBus, "publish">,
    private readonly downloadStore: ObservableDownloadStore,
  ) {}

  get isGenDownloadeOrDownloading(): boolean {
    return this.isDownloadeOrDownloading(generalDicId);
  }

  readonly isDownloaded = (id: string): boolean => this.getDownloadInfoById(id)?.isDownloaded ?? false;

  readonly isDownloadeOrDownloading = (id: string): boolean => {
    const status = this.getDownloadInfoById(id)?.download.status;
    return status === Downloaded || status === Downloading;
  };

  readonly getDownloadInfoById = (id: string): ObservableDownloadState | undefined =>
    id === generalDicId ? this.downloadStore.downloadState : this.downloadStore.downloadList.get(id);

  readonly downLoadDictionary = (): Promise<void> => {
    const address = toStoreAddress(`${get("list_trans_dic").storeUrl}${generalDicId}.zip`);
    return this.start(new ObservableDownloadState(generalDicId, address, DownloadType.GENERAL_DICTIONARY));
  };

  readonly downLoadDicById = (id: string, uri: string): Promise<void> =>
    this.start(new ObservableDownloadState(id, toStoreAddress(uri), DownloadType.LOCALES_DICTIONARY));

  readonly downLoadVideo = (
    id: string,
    { uri }: Pick<NonNullable<VideoRecord["video"]>, "uri">,
    videoInfo: VideoRecord | null,
  ): Promise<void> =>
    this.start(new ObservableDownloadState(id, link(uri), DownloadType.VIDEO, undefined, videoInfo));

  /** What is on the device already stays: `resume` goes on from there. */
  readonly pause = (id: string): void => {
    const download = running.get(id);
    if (!download) return;
    this.change(download.entry, { status: DownloadIdle });
    this.stop(id);
    this.downloadStore.save();
  };

  /** Goes on with a paused or failed download. */
  readonly resume = ({ _id, uri, type, videoInfo }: ObservableDownloadState): Promise<void> =>
    this.start(new ObservableDownloadState(_id, uri, type, undefined, videoInfo));

  /** Also cancels a download that is under way. */
  readonly deleteById = (id: string, isDictionary: boolean): Promise<void> => {
    this.stop(id);
    const entry = this.getDownloadInfoById(id);
    if (entry) this.change(entry, { ...idleDownload, status: DownloadDelete });
    return inTurn(id, async () => {
      const type = isDictionary ? DownloadType.LOCALES_DICTIONARY : DownloadType.VIDEO;
      await removeDownload({ _id: id, type });
      this.eventBus.publish(createAction(ActionType.DOWNLOAD__GENERAL_DELETE_DOWNLOAD_SUCCEEDED, { id }));
    });
  };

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
    this.downloadStore.save();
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
      this.change(entry, { status: Failed });
      this.downloadStore.save();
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
