/*
 * Turns a course and the learner's progress into the texts and the percentage on a cover. Counts
 * come from the loaded clips where there are any, and otherwise from the totals in the short
 * record.
 */
import { baseConstants } from "@/core/config/baseConstants";
import { countText } from "@/core/strings/countText";
import { formatNumber } from "@/core/strings/formatNumber";
import { strings } from "@/core/strings/strings";
import type { ObservableGoCourse } from "@/state/video/ObservableGoCourse";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { VideoRecord } from "@/state/video/VideoRecord";
import { videoStrings } from "../../videoStrings";
import type { CoverTextProps } from "../items/CoverText";
import { countVideos, describeSubject } from "../items/describeVideo";
import { getViewStatus } from "../lists/getViewStatus";

/** In hours, to a tenth; less than one in minutes. */
function describeTotalTime(clips: readonly VideoRecord[]): string {
  // Durations are in seconds; a video without one adds nothing.
  const minutes = clips.reduce((sum, { duration }) => sum + (duration ?? 0), 0) / 60;
  if (minutes === 0) return "";
  const { minute, minutes: several } = videoStrings;
  // From 59.5 on, rounding would give 60 minutes, so hours take over there with 1. Twenty seconds
  // still count as 1 minute.
  if (minutes < 59.5) return countText(Math.max(1, Math.round(minutes)), minute, several);
  // Dividing by 6 and then by 10 rounds to tenths: 95 minutes make 15.8, then 16, then 1.6 hours.
  const hours = Math.round(minutes / 6) / 10;
  return `${formatNumber(hours)} ${hours === 1 ? strings.hour : strings.hours}`;
}

/** What stands on the cover of a collection. What is not known of it is left out. */
export function describeCollection(
  course: ObservableGoCourse,
  viewing: ReadonlyMap<string, ObservableVideoSet> | undefined,
  /** Tells the progress also before the first video is finished. */
  showsProgress = false,
): CoverTextProps {
  const clips = (course.units ?? []).flatMap(({ dialogs }) => dialogs);
  const units = course.units?.length ?? course.unitCount ?? 0;
  // An empty list falls back to the stated count too, hence || and not ??.
  const total = clips.length || (course.dialogCount ?? 0);
  // Only loaded clips can count as finished, so a short record has 0. With 3 of 12 finished,
  // percent becomes 25.
  const value = clips.filter(
    ({ _id }) => getViewStatus(viewing, _id) === baseConstants.viewStatus.finish,
  ).length;
  const counts = [
    units > 0 && `${units} ${units === 1 ? strings.unit : strings.units}`,
    total > 0 && countVideos(total),
    describeTotalTime(clips),
  ];
  const hasProgress = value > 0 || (showsProgress && clips.length > 0);
  return {
    title: course.title,
    difficulty: course.difficulty,
    note: describeSubject(course),
    details: [
      counts.filter(Boolean).join(" · "),
      hasProgress ? `${value} / ${total} ${strings.chaptersWatched}` : "",
    ],
    percent: total > 0 ? (value / total) * 100 : 0,
  };
}
