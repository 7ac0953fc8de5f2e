import { toJS } from "mobx";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { Clip } from "./ClipGameParams";
import type { ClipEntries } from "./GameEntry";

/** What is known of the clip's games. The store may still hold those of the clip that was played before. */
export function getClipEntries(
  { videoGameProgress }: Pick<ObservableSetStore, "videoGameProgress">,
  { videoId, cutClipId = "" }: Pick<Clip, "videoId" | "cutClipId">,
): ClipEntries {
  const isOfClip =
    videoGameProgress?.videoId === videoId && (videoGameProgress.cutClipId ?? "") === cutClipId;
  return isOfClip ? toJS(videoGameProgress.progress ?? {}) : {};
}
