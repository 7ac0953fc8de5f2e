import { toJS } from "mobx";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { Clip } from "@/video/clip-book/Clip";
import type { ClipEntries } from "@/video/progress/GameEntry";

/** How far the clip's games are; undefined while the store holds those of another clip, or of none. */
export function getClipEntries(
  { videoGameProgress }: Pick<ObservableSetStore, "videoGameProgress">,
  { videoId, cutClipId = "" }: Pick<Clip, "videoId" | "cutClipId">,
): ClipEntries | undefined {
  const isOfClip =
    videoGameProgress?.videoId === videoId && (videoGameProgress.cutClipId ?? "") === cutClipId;
  return isOfClip ? toJS(videoGameProgress.progress ?? {}) : undefined;
}
