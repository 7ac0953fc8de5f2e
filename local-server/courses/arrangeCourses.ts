import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { Account } from "../account/Accounts";
import { arrange } from "../interests/arrange";
import { readSettings } from "../interests/readSettings";
import type { Database } from "../storage/Database";
import { getLessons } from "./catalogue";
import type { CourseContent } from "./content/CourseContent";

/** Puts courses in the order that suits the learner. Nobody in particular gets them as they are. */
export function arrangeCourses(
  courses: readonly CourseContent[],
  { account, database }: { account: Account | undefined; database: Database },
): readonly CourseContent[] {
  if (!account) return courses;
  const level = readSettings(account)[UserExtraDataName.USER_LEVEL];
  const progress = readProgress(database, account);
  // Of two that are as near, the harder one leads on.
  return arrange(courses, { level: level + 0.1, topics: [] }, (course) => ({
    level: Number(course.level),
    topics: [],
    isDone: isDone(course, progress.get(String(course.id))),
  }));
}

interface Progress {
  finishedLessons: number;
  hasPassedExam: boolean;
}

/** The test of the last group is the final exam. */
const isDone = (course: CourseContent, { finishedLessons, hasPassedExam }: Partial<Progress> = {}): boolean =>
  (finishedLessons ?? 0) >= getLessons(course).length &&
  (hasPassedExam === true || !course.groups.at(-1)?.hasShortCut);

/** The units stand in the record beside facts about the whole course. */
type Entry = { lessonProgress?: Record<string, { isFinish?: boolean }> } | null;

/** By the id of the course. */
function readProgress(database: Database, { id }: Account): ReadonlyMap<string, Progress> {
  const rows = database.all<{ courseId: string; document: string }>(
    "SELECT courseId, document FROM courseProgress WHERE accountId = ?",
    id,
  );
  return new Map(
    rows.map(({ courseId, document }) => {
      const record: { finishedShortCut?: { isFinalExam?: boolean }[] } = JSON.parse(document);
      const entries = Object.values(record) as Entry[];
      const lessons = entries.flatMap((entry) => Object.values(entry?.lessonProgress ?? {}));
      const finishedLessons = lessons.filter(({ isFinish }) => isFinish).length;
      const hasPassedExam = record.finishedShortCut?.some(({ isFinalExam }) => isFinalExam) ?? false;
      return [courseId, { finishedLessons, hasPassedExam }];
    }),
  );
}
