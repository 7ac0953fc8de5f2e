import { formatString } from "@/core/strings/formatString";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import { browsingStrings } from "../browsingStrings";
import { getNameLevel } from "./getNameLevel";

/** For whom a video is, and how long it takes. */
export const describeVideo = ({ difficulty, duration }: ObservableGoVideo): string =>
  [
    getNameLevel(difficulty),
    duration > 0 && formatString(browsingStrings.minutes, Math.max(Math.round(duration / 60), 1)),
  ]
    .filter(Boolean)
    .join(" · ");
