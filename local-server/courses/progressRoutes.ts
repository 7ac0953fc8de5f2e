/*
 * Saves and returns each account's progress, one JSON document per course. The handlers take the
 * account id from the signed-in account and never from the request, which keeps learners apart.
 * Documents are stored whole and parsed again on reading; only the lesson count looks inside them.
 */
import { anyRecord, number, record, text } from "@/core/validator/rules";
import { type Routes, route } from "../http/Route";
import { storeProgress } from "./storeProgress";

/**
 * The key allows one row per account and course, so a later save replaces the earlier one. Rows go
 * when their account is deleted.
 */
export const progressTables = `
  CREATE TABLE IF NOT EXISTS courseProgress (
    accountId TEXT NOT NULL REFERENCES account (id) ON DELETE CASCADE,
    courseId TEXT NOT NULL,
    document TEXT NOT NULL,
    updatedAt TEXT NOT NULL,
    PRIMARY KEY (accountId, courseId)
  ) WITHOUT ROWID;
`;

interface ProgressRow {
  courseId: string;
  document: string;
  updatedAt: string;
}

// Ids are numbers in a course's record, and texts where the app keeps progress.
const courseId = text.or(number).transform(String);
/**
 * The times are ISO texts in UTC, so sorting them as text sorts them by time; courseId settles
 * ties.
 */
const newestFirst = "SELECT * FROM courseProgress WHERE accountId = ? ORDER BY updatedAt DESC, courseId";

export const progressRoutes: Routes = {
  "POST /course/update-course-progress": route({
    access: "account",
    body: record({ courseId, unitProgress: anyRecord }),
    handle: ({ context, account, body }) => {
      storeProgress(context, account.id, body.courseId, body.unitProgress);
      return { success: true };
    },
  }),

  "GET /course/get-course-progress": route({
    access: "account",
    query: record({ courseId }),
    handle: ({ context, account, query }) => {
      // A course without saved progress is answered with an empty object, not an error.
      const row = context.database.get<ProgressRow>(
        "SELECT * FROM courseProgress WHERE accountId = ? AND courseId = ?",
        account.id,
        query.courseId,
      );
      return row ? JSON.parse(row.document) : {};
    },
  }),

  "GET /course/get-course-progress-by-user-id": route({
    access: "account",
    handle: ({ context, account }) => {
      const rows = context.database.all<ProgressRow>(newestFirst, account.id);
      return {
        courseProgress: Object.fromEntries(rows.map((row) => [row.courseId, countLessons(row.document)])),
        sortedCourse: rows.map((row) => ({ courseId: row.courseId, updated_at: row.updatedAt })),
      };
    },
  }),

  "GET /course/get-all-course-progress": route({
    access: "account",
    handle: ({ context, account }) =>
      context.database
        .all<ProgressRow>(newestFirst, account.id)
        .map((row) => ({ courseId: row.courseId, unitProgress: JSON.parse(row.document) })),
  }),
};

/** The units stand in the record beside facts about the whole course. */
function countLessons(document: string): number {
  // Facts such as courseTime or a list have no lessonProgress and count as 0, as does null.
  // Lessons count once they have an entry, finished or not.
  const entries = Object.values(JSON.parse(document)) as ({ lessonProgress?: object } | null)[];
  return entries.reduce((sum, entry) => sum + Object.keys(entry?.lessonProgress ?? {}).length, 0);
}
