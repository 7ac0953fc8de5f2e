/*
 * Keeps three tables keyed by `courseId`: content paths and fetched course data in the shared
 * database, progress in the learner's own. Reads take a database handle and await a query; writes
 * take a transaction that the caller has opened and return nothing to wait for, so they stand or
 * fall with the caller's other writes. The class holds no state, so its methods can be called in
 * any order.
 */
import type { DatabaseHandle, DatabaseTransaction } from "@/platform/database/types";
import { listOf, run, sharedQuery, userQuery } from "../queries/query";
import { getNow } from "../rows/getNow";
import { upsertRow } from "../rows/writeRow";

/** Where the content of courses lies, what was last fetched of them, and how far the learner has come. */
export class CacheCourseModel {
  /**
   * Goes through the batch lookup with a single id, so a missing row and a null path both come
   * back as undefined.
   */
  async getCoursePath(sharedDb: DatabaseHandle, courseId: string): Promise<string | undefined> {
    return (await this.getCoursePathByIds(sharedDb, [courseId]))[0];
  }

  /** One element for each id, in their order; nothing where no path is stored. */
  async getCoursePathByIds(
    sharedDb: DatabaseHandle,
    courseIds: readonly (string | number)[],
  ): Promise<(string | undefined)[]> {
    // The map below is looked up by strict equality: the number 7 would never find the key "7". So
    // [7, "3"] becomes ["7", "3"] first.
    const ids = courseIds.map(String);
    const query = sharedQuery
      .selectFrom("wend_cache_course")
      .selectAll()
      .where("courseId", "in", listOf(ids));
    const rows = await run(sharedDb, query);
    const paths = new Map(rows.map(({ courseId, path }) => [courseId, path ?? undefined]));
    // Built from the ids and not from the rows, whose order and number the query does not promise.
    // An id given twice gets its path twice.
    return ids.map((id) => paths.get(id));
  }

  upsertCoursePath(transaction: DatabaseTransaction, courseId: string, path: string): void {
    upsertRow(transaction, "wend_cache_course", {
      keys: ["courseId"],
      row: { courseId, path },
      changes: ["path"],
    });
  }

  async getCourseInfo(sharedDb: DatabaseHandle, courseId: string): Promise<string | undefined> {
    const query = sharedQuery
      .selectFrom("wend_cache_course_info")
      .select("dataValue")
      .where("courseId", "=", courseId);
    return (await run(sharedDb, query))[0]?.dataValue ?? undefined;
  }

  upsertCourseInfo(transaction: DatabaseTransaction, courseId: string, dataValue: string): void {
    upsertRow(transaction, "wend_cache_course_info", {
      keys: ["courseId"],
      row: { courseId, dataValue },
      changes: ["dataValue"],
    });
  }

  getAllCourseProgress(userDb: DatabaseHandle) {
    return run(userDb, userQuery.selectFrom("wend_course_progress").selectAll());
  }

  async getCourseProgress(userDb: DatabaseHandle, courseId: string) {
    const query = userQuery.selectFrom("wend_course_progress").selectAll().where("courseId", "=", courseId);
    return (await run(userDb, query))[0];
  }

  upsertCourseProgress(transaction: DatabaseTransaction, courseId: string, dataValue: string): void {
    const now = getNow();
    // One clock reading serves both stamps, so they are equal in a new row. `createdAt` is not
    // among the changes below, since it tells of the first write and not of the latest.
    const row = { courseId, dataValue, createdAt: now, updatedAt: now };
    upsertRow(transaction, "wend_course_progress", {
      keys: ["courseId"],
      row,
      changes: ["dataValue", "updatedAt"],
    });
  }
}
