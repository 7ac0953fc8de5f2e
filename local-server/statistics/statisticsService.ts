/*
 * Computes learning figures from the stored JSON documents at the time of each request, with no
 * totals kept elsewhere. One route counts words and lessons, the other sums the reviews of each
 * day in a span. Both queries are bound to the account of the request, and the seed supplies
 * results for the sample account.
 */
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { GetHeatMapDataRequestResolver, GetStatisticsRequestResolver } from "@/validation/requests";
import { route } from "../http/Route";
import type { Service } from "../Service";
import { seedLessonResults } from "./seedLessonResults";

const masterLevel = 10;
const day = 24 * 60 * 60 * 1000;

export const statisticsService: Service = {
  seed: seedLessonResults,
  routes: {
    "GET /api/get-statistics": route({
      access: "account",
      query: new GetStatisticsRequestResolver().rules.query,
      // The highest of the three levels decides. SQLite's max with several arguments gives NULL as
      // soon as one is NULL, so without coalesce a term never practised in writing or speaking
      // could not count as mastered.
      handle: ({ context, account }) => {
        // Word books and clip books keep rows of their own among the terms; they are not words.
        const statistics = context.database.get(
          `SELECT count(*) AS totalWord,
            count(CASE WHEN max(
              document ->> 'level',
              coalesce(document ->> '$.writing.level', 0),
              coalesce(document ->> '$.speaking.level', 0)
            ) >= ${masterLevel} THEN 1 END) AS wordMaster
          FROM syncedRecord
          WHERE accountId = ? AND kind = 'vocabulary' AND document ->> 'vocabularyStatus' = ?
            AND id NOT GLOB 'category_*' AND id NOT GLOB 'clipbook_*'`,
          account.id,
          VocabularyStatus.ACTIVE,
        );
        // CASE without ELSE gives NULL, which count passes over. A lesson is mastered when
        // superbCount equals totalCount: 5 of 5 counts, 4 of 5 does not.
        const lessons = context.database.get(
          `SELECT count(*) AS totalLesson,
            count(CASE WHEN document ->> 'superbCount' = document ->> 'totalCount' THEN 1 END) AS lessonMaster
          FROM lessonResult WHERE accountId = ?`,
          account.id,
        );
        // Both queries aggregate without GROUP BY, so each gives a row of zeros even for an
        // account with no records.
        return { statistics: { ...(statistics as object), ...(lessons as object) } };
      },
    }),

    "GET /api/get-heat-map-data": route({
      access: "account",
      query: new GetHeatMapDataRequestResolver().rules.query,
      handle: ({ context, account, query: { startDate, endDate } }) => {
        // The days are the learner's own: they begin at the time of day that the request begins with.
        const start = startDate.getTime();
        // A part of a day gets an entry too, an end before the start gives an empty list, and the
        // cap bounds the array however long the span is.
        const days = Math.min(Math.max(Math.ceil((endDate.getTime() - start) / day), 0), 3660);
        const data = Array.from({ length: days }, () => 0);
        const results = context.database.all<{ createdAt: string; points: number }>(
          `SELECT createdAt, document ->> 'totalCount' AS points FROM lessonResult
          WHERE accountId = ? AND createdAt >= ? AND createdAt < ?`,
          account.id,
          startDate.toISOString(),
          endDate.toISOString(),
        );
        for (const { createdAt, points } of results) {
          // With a start at midnight on 1 May, a result of 2 May at 20:00 lies 44 hours later and
          // falls on index 1. Results beyond the capped number of days are dropped.
          const index = Math.floor((Date.parse(createdAt) - start) / day);
          if (index < days) data[index] = (data[index] ?? 0) + points;
        }
        return { data };
      },
    }),
  },
};
