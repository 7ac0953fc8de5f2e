/*
 * Serves the learner's clock, their state, their days, their statistics and the free freeze. Apart
 * from the bare clock, each handler opens a LearningBook for the account, which creates the
 * learner row if needed and does the reading and writing. Handlers change the book first and read
 * from it afterwards, so answers show the state after the change. Asking for learning-info is no
 * mere read: it settles the missed days.
 */
import { number, pattern, record } from "@/core/validator/rules";
import { writeTime } from "@/state/learning-info/learnerTime";
import { Reply } from "../http/Reply";
import { type Routes, route } from "../http/Route";
import { dayQuery, joinedDays, sentDay } from "./Day";
import { LearningBook } from "./LearningBook";
import { Purse } from "./Purse";

export const learningRoutes: Routes = {
  "GET /learning/time-server": route({
    access: "anyone",
    query: dayQuery,
    // Works without an account, so it neither reads nor moves the time kept for a learner. A
    // cached answer would be a clock that stands still, hence no-store.
    handle: ({ context, query }) =>
      new Reply(writeTime(context.now(), query.utcOffset), {
        "content-type": "text/plain",
        "cache-control": "no-store",
      }),
  }),

  "GET /learning/learning-info": route({
    access: "account",
    query: dayQuery.extend({ shortDays: joinedDays }),
    handle: ({ context, account, query }) => {
      const book = new LearningBook(context, account, query.utcOffset);
      const purse = new Purse(context, account, book);
      // Must come before the reads below: today's streak depends on whether yesterday was frozen
      // or short, the number of freezes may drop, and the check-in cycle looks for short days.
      book.freezeMissedDays(query.shortDays);
      const { goalPoint, curStreak, lStreak, totalPoint } = book.getToday();
      const { frozenGem, freezeGift, statistics } = book.learner;
      // A learner who has sent no statistics yet has the column's default, an empty object, so
      // each figure falls back to 0.
      const { totalWord = 0, wordMaster = 0, totalLesson = 0, lessonMaster = 0 } = JSON.parse(statistics);
      const { input, speak, writing } = book.getStudyTime();
      return {
        timeServer: book.timeServer,
        day: book.today,
        goal: goalPoint,
        curStreak,
        lStreak,
        totalPoint,
        totalAddWords: totalWord,
        totalMasters: wordMaster,
        totalLesson,
        lessonMaster,
        totalLearningTime: input + speak + writing,
        frozenGem,
        freezeGift: freezeGift === 1,
        coin: purse.coin,
        checkedIn: purse.getCheckIn().checkedIn,
        dailyInfos: book.getDays(),
      };
    },
  }),

  // Refusals are answers of their own, for the phone merges what comes with them.
  "POST /learning/update-learning": route({
    access: "account",
    query: dayQuery,
    body: record({ record: sentDay }),
    handle: ({ context, account, query, body }) => {
      const book = new LearningBook(context, account, query.utcOffset);
      // A refused record is not saved. What comes back is then the stored day, or a blank one made
      // for the answer if there was none.
      const { record, refusal } = book.update(body.record);
      const { timeServer } = book;
      // Leaves out the answered day, whose own times are in the record, so adding the two counts
      // nothing twice.
      const userStats = book.getStudyTime(record.dayNum);
      const error = refusal && { error: true, errorMessage: refusal };
      return { record, timeServer, userStats, ...error };
    },
  }),

  "POST /learning/update-statistic": route({
    access: "account",
    body: record({
      totalLesson: number,
      wordMaster: number,
      totalWord: number,
      lessonMaster: number,
      dayNum: pattern(/^\d{4}-\d\d-\d\d$/),
    }),
    // The day is taken off so that it isn't stored with the figures, which replace the earlier
    // ones as a whole. Without an offset the book counts in UTC and leaves the learner's kept time
    // alone.
    handle: ({ context, account, body: { dayNum, ...statistics } }) => {
      new LearningBook(context, account).setStatistics(statistics);
      return { success: true };
    },
  }),

  "POST /learning/update-free-gift": route({
    access: "account",
    query: dayQuery,
    handle: ({ context, account, query }) => {
      const book = new LearningBook(context, account, query.utcOffset);
      book.takeFreeGift();
      // Read after the gift, so a first call and a repeated one give the same answer: the repeat
      // adds no freeze.
      const { frozenGem, freezeGift } = book.learner;
      return { userStats: { frozenGem, freezeGift: freezeGift === 1 }, timeServer: book.timeServer };
    },
  }),
};
