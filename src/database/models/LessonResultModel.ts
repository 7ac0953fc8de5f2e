/*
 * Keeps the outcomes of review lessons in a local table that works as a queue. A finished lesson
 * adds a row and publishes an event, a reader takes the rows with the lowest local ids, and rows
 * leave by their result ids. Both writes join the caller's transaction.
 */
import type { Resolved } from "@/core/validator/AbstractResolver";
import type { DatabaseHandle, DatabaseTransaction } from "@/platform/database/types";
import type { LessonResultResolver } from "@/validation/entities";
import { DatabaseEvent } from "../facade/DatabaseEvent";
import type { DatabaseEventBus } from "../facade/DatabaseEventBus";
import { listOf, queue, run, userQuery } from "../queries/query";
import { lessonResultTable } from "../rows/tables";
import type { WriteOptions } from "../rows/WriteSource";
import { insertRow } from "../rows/writeRow";

export type LessonResult = Resolved<LessonResultResolver>;

/** Outcomes of review lessons, kept until the server has them. */
export class LessonResultModel {
  constructor(private readonly events: DatabaseEventBus) {}

  /** The oldest results first. */
  async getLessonResults(database: DatabaseHandle, limit: number): Promise<LessonResult[]> {
    // Reading removes nothing: the same rows come back until deleteLessonResults has taken them
    // out, so work in batches must delete one batch before it asks for the next.
    const query = userQuery
      .selectFrom("wend_lesson_result")
      .selectAll()
      .orderBy("lessonResultLocalId")
      .limit(limit);
    return lessonResultTable.convertRows(await run(database, query), (row) =>
      lessonResultTable.toEntity(row),
    );
  }

  insertLessonResult(
    transaction: DatabaseTransaction,
    lessonResult: LessonResult,
    options?: WriteOptions,
  ): void {
    insertRow(transaction, lessonResultTable.name, lessonResultTable.toRow(lessonResult));
    // The source is fixed as "local", since this method has no parameter for another one.
    this.events.publishAfter(transaction, DatabaseEvent.LESSON_RESULT_INSERTED, "local", options);
  }

  /**
   * Goes by lessonResultId, not by the local id that orders the reading.
   */
  deleteLessonResults(transaction: DatabaseTransaction, lessonResultIds: readonly string[]): void {
    queue(
      transaction,
      userQuery.deleteFrom("wend_lesson_result").where("lessonResultId", "in", listOf(lessonResultIds)),
    );
  }
}
