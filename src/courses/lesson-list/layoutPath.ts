import type { CourseGroupWithTest, ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { ObservableUnitCourse } from "@/state/content/ObservableUnitCourse";
import { getOrderedUnits, type LearnedCourse } from "./findCurrentLesson";

export interface PathItem {
  ele: ObservableUnitCourse;
  /** The learner has come this far, and may open it. */
  active: boolean;
  /** How many of its lessons are finished. */
  passedNumber: number;
  /** From 0 to 3; a finished unit has at least one. */
  star: number;
  /** In percent. */
  progress: number;
  /** The unit to go on with. */
  isCurrent: boolean;
}

export interface PathSection extends Pick<CourseGroupWithTest, "title" | "image"> {
  indexGroup: number;
  /** A unit of it is reached. */
  activeGroup: boolean;
  /** Ends with a test ... */
  isShortcut: boolean;
  /** ... which is the final exam of the course. */
  isFinalExample: boolean;
  isShortcutPassed: boolean;
  isLast: boolean;
  data: PathItem[];
}

/** Scores, in percent, that are worth the second and the third star. */
const TWO_STARS = 60;
const THREE_STARS = 85;

function countStars(scores: readonly number[]): number {
  const mean = scores.reduce((sum, score) => sum + score, 0) / scores.length;
  return 1 + Number(mean >= TWO_STARS) + Number(mean >= THREE_STARS);
}

/**
 * Lays the units of a course out by chapter, with what the learner has done of each. A unit is reached when the one
 * before it is finished, or the test that skips the chapter before it is passed.
 */
export function layoutPath(
  course: Pick<ObservableNewCourse, "groups">,
  units: readonly ObservableUnitCourse[],
  { courseProgress, finishedShortCut }: LearnedCourse,
  currentUnitId?: number,
): PathSection[] {
  const skipped = finishedShortCut.map(({ indexGroup }) => course.groups[indexGroup + 1]?.unitsOrder?.[0]);
  let isReached = true;
  const items = getOrderedUnits(course, units).map((ele): PathItem => {
    const begun = courseProgress.get(String(ele._id));
    const finished = ele.lessonOrder.flatMap((id) => {
      const lesson = begun?.lessonProgress?.[id];
      return lesson?.isFinish ? [lesson.percent ?? 0] : [];
    });
    const { length } = ele.lessonOrder;
    const isDone = length > 0 && finished.length === length;
    const isCurrent = ele._id === currentUnitId;
    const active =
      isCurrent || isReached || begun !== undefined || ele.independent === true || skipped.includes(ele._id);
    isReached = isDone;
    return {
      ele,
      active,
      passedNumber: finished.length,
      star: isDone ? countStars(finished) : 0,
      progress: length ? Math.round((finished.length / length) * 100) : 0,
      isCurrent,
    };
  });
  const byId = new Map(items.map((item) => [item.ele._id, item]));
  const last = course.groups.length - 1;
  return course.groups.map(({ title, image, isShortcut, unitsOrder }, indexGroup) => {
    const data = (unitsOrder ?? []).flatMap((id) => byId.get(id) ?? []);
    const isFinalExample = isShortcut === true && indexGroup === last;
    return {
      title,
      image,
      indexGroup,
      activeGroup: data.some(({ active }) => active),
      isShortcut: isShortcut === true,
      isFinalExample,
      isShortcutPassed: finishedShortCut.some(
        (passed) => passed.indexGroup === indexGroup && passed.isFinalExam === isFinalExample,
      ),
      isLast: indexGroup === last,
      data,
    };
  });
}
