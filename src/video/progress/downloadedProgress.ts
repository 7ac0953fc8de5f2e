import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { type ClipProgress, readClipProgress } from "./ClipProgress";

const getKey = (userId: string, videoId: string) => [KeyStorage.CLIPBOOK_PROGRESS, userId, videoId].join("_");

/** What the server last knew of a learner's games with the clips of a downloaded video. */
export const downloadedProgress = {
  /** Undefined where the learner has not downloaded the video. */
  async find(userId: string, videoId: string): Promise<ClipProgress[] | undefined> {
    const stored = await KeyValueStorage.getObject(getKey(userId, videoId));
    return Array.isArray(stored) ? readClipProgress(stored) : undefined;
  },

  keep: (userId: string, videoId: string, list: readonly ClipProgress[]): Promise<void> =>
    KeyValueStorage.saveObj(
      getKey(userId, videoId),
      list.map(({ videoGameProgress, cutclipId, updated_at }) => ({
        videoGameProgress,
        videoId,
        cutclipId,
        updated_at,
      })),
    ),

  delete: (userId: string, videoId: string): Promise<void> => KeyValueStorage.delete(getKey(userId, videoId)),
};
