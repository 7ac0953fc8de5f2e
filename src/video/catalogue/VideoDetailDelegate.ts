import { ActionType } from "@/core/actions/ActionType";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import type { EventBus } from "@/core/events/EventBus";
import { errorConverter } from "@/core/request/ErrorConverter";
import type { ObservableNetworkStore } from "@/core/store/ObservableNetworkStore";
import type { ObservableDownloadStore } from "@/state/download/ObservableDownloadStore";
import { formatDialogLines } from "@/state/video/formatDialogLines";
import type { DialogLine, VideoRecord } from "@/state/video/VideoRecord";
import { VideoApi } from "./VideoApi";

interface VideoCallbacks<Found> {
  onGettingVideo?(): void;
  onGetVideoSuccess(found: Found): void;
  onGetVideoFailed?(failure: Failure): void;
}

interface SubtitleCallbacks {
  onDoing?(): void;
  /** `dialogLinesFull` are the lines as the server sent them. */
  onSuccess(subtitles: { data: DialogLine[]; dialogLinesFull: readonly DialogLine[] }): void;
  onFail?(failure: Failure): void;
}

/** Looks videos of the catalogue up, with their lines and clips. Its operations can be handed on as callbacks. */
export class VideoDetailDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly networkStore: Pick<ObservableNetworkStore, "isConnected">,
    private readonly downloadStore: Pick<ObservableDownloadStore, "downloadList">,
  ) {}

  /** Answers undefined for a video that is gone. */
  readonly fetchVideoById = (videoId: string, callbacks: VideoCallbacks<VideoRecord | undefined>): void =>
    this.fetchVideosByIds([videoId], {
      ...callbacks,
      onGetVideoSuccess: ([video]) => callbacks.onGetVideoSuccess(video),
    });

  readonly fetchVideosByIds = (ids: readonly string[], callbacks: VideoCallbacks<VideoRecord[]>): void => {
    callbacks.onGettingVideo?.();
    this.load(ids).then(callbacks.onGetVideoSuccess, (error: unknown) =>
      callbacks.onGetVideoFailed?.({ errorCode: errorConverter.getErrorCode(error), error }),
    );
  };

  /** Subtitles come from our server alone; the video host lets nobody else read its own. */
  readonly fetchSubYtById = (videoId: string, lang: string, callbacks: SubtitleCallbacks): void => {
    this.eventBus
      .request(
        ActionType.API_YT__GET_SUB_BY_VIDEO,
        { videoId, lang },
        { onProgress: () => callbacks.onDoing?.() },
      )
      .then(
        ({ data }) => callbacks.onSuccess({ data: formatDialogLines(data), dialogLinesFull: data }),
        (caught) => callbacks.onFail?.(toFailure(caught)),
      );
  };

  /** Offline, downloaded videos still have all that was known of them. */
  private async load(ids: readonly string[]): Promise<VideoRecord[]> {
    if (ids.length === 0) return [];
    try {
      return await VideoApi.getVideosByIds(ids);
    } catch (failure) {
      const stored = ids.flatMap((id) => this.downloadStore.downloadList.get(id)?.videoInfo ?? []);
      const isOffline = errorConverter.getErrorCode(failure) === ErrorCode.GENERAL__NETWORK_ERROR;
      if (stored.length > 0 && (isOffline || !this.networkStore.isConnected)) return stored;
      throw failure;
    }
  }
}
