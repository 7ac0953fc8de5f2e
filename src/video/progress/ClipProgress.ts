import { isRecord } from "@/core/utils/isRecord";
import type { ClipEntries } from "./GameEntry";

/** How far a learner is with the games of one clip. */
export interface ClipProgress {
  videoId: string;
  /** Empty for the whole video. */
  cutclipId: string;
  videoGameProgress: ClipEntries;
  updated_at?: string;
}

/** Of a list from the server or the device. What is no list must never pass for one without entries. */
export function readClipProgress(list: unknown): ClipProgress[] {
  if (!Array.isArray(list) || !list.every(isRecord)) throw new Error("The progress of clips is unreadable.");
  return list.map(({ videoId, cutclipId, videoGameProgress, updated_at }) => ({
    videoId: String(videoId),
    cutclipId: typeof cutclipId === "string" ? cutclipId : "",
    videoGameProgress: Object.fromEntries(
      Object.entries(isRecord(videoGameProgress) ? videoGameProgress : {}).filter(([, entry]) =>
        isRecord(entry),
      ),
    ),
    updated_at: typeof updated_at === "string" ? updated_at : undefined,
  }));
}
