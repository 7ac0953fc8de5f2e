import { ErrorCode } from "@/core/enums/ErrorCode";
import { errorConverter } from "@/core/request/ErrorConverter";
import type { RootStores } from "@/core/store/RootStores";
import type { VideoRecord } from "@/state/video/VideoRecord";
import { VideoApi } from "./VideoApi";

export type VideoStores = Pick<RootStores, "networkStore" | "downloadStore">;

/** Looks videos of the catalogue up, with their lines and clips. */
export class VideoDetailDelegate {
  constructor(private readonly stores: VideoStores) {}

  /** Undefined for a video that is gone. */
  async fetchVideoById(videoId: string): Promise<VideoRecord | undefined> {
    return (await this.fetchVideosByIds([videoId]))[0];
  }

  /** Offline, downloaded videos still have all that was known of them. */
  async fetchVideosByIds(ids: readonly string[]): Promise<VideoRecord[]> {
    if (ids.length === 0) return [];
    try {
      return await VideoApi.getVideosByIds(ids);
    } catch (failure) {
      const { downloadStore, networkStore } = this.stores;
      const stored = ids.flatMap((id) => downloadStore.downloadList.get(id)?.videoInfo ?? []);
      const isOffline = errorConverter.getErrorCode(failure) === ErrorCode.GENERAL__NETWORK_ERROR;
      if (stored.length > 0 && (isOffline || !networkStore.isConnected)) return stored;
      throw failure;
    }
  }
}
