import { formatNumber } from "@/core/strings/formatNumber";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { levels } from "@/core/tables/levels";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import { browsingStrings } from "../browsingStrings";
import { getTopicName } from "../categories/getTopicName";

/** In the language of the app; empty for what has no level. */
export const getNameLevel = (level: number | null = 1): string =>
  levels.find(({ id }) => id === level)?.displayName ?? "";

export const countVideos = (count: number): string =>
  `${formatNumber(count)} ${count === 1 ? strings.video : strings.videos}`;

interface Subject {
  difficulty?: number | null;
  primaryCategory?: string | null;
}

/** For whom a video or collection is, and what it is about. */
export function describeSubject({ difficulty, primaryCategory }: Subject): string {
  return [getNameLevel(difficulty ?? 0), getTopicName(primaryCategory)].filter(Boolean).join(" · ");
}

/** For whom a video is, and how long it takes. */
export const describeVideo = ({ difficulty, duration }: ObservableGoVideo): string =>
  [
    getNameLevel(difficulty),
    duration > 0 && formatString(browsingStrings.minutes, Math.max(Math.round(duration / 60), 1)),
  ]
    .filter(Boolean)
    .join(" · ");
