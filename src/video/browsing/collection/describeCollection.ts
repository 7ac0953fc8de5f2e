import { baseConstants } from "@/core/config/baseConstants";
import { getLanguage } from "@/core/strings/currentLanguage";
import { strings } from "@/core/strings/strings";
import type { ObservableGoCourse } from "@/state/video/ObservableGoCourse";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { VideoRecord } from "@/state/video/VideoRecord";
import type { CoverTextProps } from "../items/CoverText";
import { countVideos } from "../items/countVideos";
import { describeSubject } from "../items/describeSubject";
import { getViewStatus } from "../lists/getViewStatus";

const HOUR = 3600;

/** In hours, to a tenth; a few minutes are not nothing. */
function getTotalCourseTime(clips: readonly VideoRecord[]): number {
  const seconds = clips.reduce((sum, { duration }) => sum + (duration ?? 0), 0);
  return seconds > 0 ? Math.max(Math.round((seconds / HOUR) * 10), 1) / 10 : 0;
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
  const total = clips.length || (course.dialogCount ?? 0);
  const hours = getTotalCourseTime(clips);
  const value = clips.filter(
    ({ _id }) => getViewStatus(viewing, _id) === baseConstants.viewStatus.finish,
  ).length;
  const counts = [
    units > 0 && `${units} ${units === 1 ? strings.unit : strings.units}`,
    total > 0 && countVideos(total),
    hours > 0 && `${hours.toLocaleString(getLanguage())} ${hours === 1 ? strings.hour : strings.hours}`,
  ];
  const hasProgress = value > 0 || (showsProgress && clips.length > 0);
  return {
    title: course.title,
    difficulty: course.difficulty,
    note: describeSubject(course),
    details: [
      counts.filter(Boolean).join(" | "),
      hasProgress ? `${value} / ${total} ${strings.chaptersWatched}` : "",
    ],
    percent: total > 0 ? (value / total) * 100 : 0,
  };
}
