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
  const finished = countFinishedLessons(database, account);
  return arrange(courses, { level, topics: [] }, (course) => ({
    level: Number(course.level),
    topics: [],
    isDone: (finished.get(String(course.id)) ?? 0) >= getLessons(course).length,
  }));
}

/** The units stand in the record beside facts about the whole course. */
type Entry = { lessonProgress?: Record<string, { isFinish?: boolean }> } | null;

/** By the id of the course. */
function countFinishedLessons(database: Database, { id }: Account): ReadonlyMap<string, number> {
  const rows = database.all<{ courseId: string; document: string }>(
    "SELECT courseId, document FROM courseProgress WHERE accountId = ?",
    id,
  );
  return new Map(
    rows.map(({ courseId, document }) => {
      const entries: Entry[] = Object.values(JSON.parse(document));
      const lessons = entries.flatMap((entry) => Object.values(entry?.lessonProgress ?? {}));
      return [courseId, lessons.filter(({ isFinish }) => isFinish).length];
    }),
  );
}
