/*
 * Derives a watching state by comparing a saved position with the length.
 */
import { baseConstants } from "@/core/config/baseConstants";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";

const { watching, finish } = baseConstants.viewStatus;

/** 0 for a video that the learner has not watched. */
export function getViewStatus(
  watched: ReadonlyMap<string, ObservableVideoSet> | undefined,
  id: string,
): 0 | typeof watching | typeof finish {
  const video = watched?.get(id);
  if (!video) return 0;
  // Stopped at 60 of 125 seconds is watching; 125 of 125, or 0 of 0, is finish.
  return video.startTime < video.seconds ? watching : finish;
}
