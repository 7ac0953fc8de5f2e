import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";

/** The test of the last chapter is the exam that completes the course. */
export const hasFinalExam = ({ groups }: Pick<ObservableNewCourse, "groups">): boolean =>
  groups.at(-1)?.isShortcut === true;
