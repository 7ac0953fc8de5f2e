import { RemoteLogger } from "@/core/analytics/RemoteLogger";

export enum TypeTrackTime {
  timeLoadOpenApp = "timeLoadOpenApp",
  timeLoadMaterial = "timeLoadMaterial",
  timeLoadCourse = "timeLoadCourse",
  timeLoadPractice = "timeLoadPratice",
  timeLoadRecentWatch = "timeLoadRecentWatch",
  timeLoadVideo = "timeLoadVideo",
  timeLoadArticle = "timeLoadArticle",
}

const starts = new Map<TypeTrackTime, number>();

/** Starts to measure how long learners wait for something. */
export function timer(name: TypeTrackTime): void {
  starts.set(name, Date.now());
}

/** Reports the measurement, if it was started and has not been reported yet. */
export function reportLoadTime(name: TypeTrackTime): void {
  const start = starts.get(name);
  starts.delete(name);
  if (start !== undefined)
    RemoteLogger.logEvent("kest_load_time", { name, milliseconds: Date.now() - start });
}
