/*
 * Writes one lesson result for each of the last six days, straight into the table that the heat
 * map and the statistics read. The sample account has to exist by then, or nothing is written.
 */
import { LessonType } from "@/core/enums/LessonType";
import type { ServerContext } from "../ServerContext";
import { sampleAccount } from "../sampleAccount";

const day = 24 * 60 * 60 * 1000;
/** Terms reviewed on each of the last days, yesterday's last. */
const reviews = [12, 20, 10, 25, 15, 18];

/** The reviews of the sample account, for its heat map. */
export function seedLessonResults({ accounts, database, now }: ServerContext): void {
  const account = accounts.findByEmail(sampleAccount.email);
  if (!account) return;
  // Index 0 lies 6 days back and index 5 one day, so today stays empty.
  reviews.forEach((totalCount, index) => {
    const createdAt = new Date(now() - (reviews.length - index) * day).toISOString();
    const lessonResultId = `${account.id}-${index + 1}`;
    // The other four counts add up to 6, so a day of 12 has goodCount 6 and the parts still sum to
    // totalCount.
    const result = {
      lessonResultId,
      setId: `${account.id}_en_any`,
      lessonType: LessonType.SPACED_REPETITION,
      poorCount: 1,
      fairCount: 2,
      goodCount: totalCount - 6,
      greatCount: 2,
      superbCount: 1,
      totalCount,
      createdAt,
    };
    database.run(
      "INSERT INTO lessonResult (accountId, id, createdAt, document) VALUES (?, ?, ?, ?)",
      account.id,
      lessonResultId,
      createdAt,
      JSON.stringify(result),
    );
  });
}
