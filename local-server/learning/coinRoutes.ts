/*
 * Answers the requests that show, earn and spend coins. Each handler first builds a LearningBook,
 * which fixes the learner's day and makes sure that their learner row exists, and then a Purse on
 * the same book, so both agree on today. The handlers check what the Purse takes on trust, namely
 * that a goal or a level was really reached. Balances are read after the payment, so an answer
 * already includes it.
 */
import { CoinActivity } from "@/core/enums/CoinActivity";
import { getLevelByExp, levelMax } from "@/core/tables/levelsExp";
import { integer, oneOf, record, text } from "@/core/validator/rules";
import { type Routes, route } from "../http/Route";
import { ServerError } from "../http/ServerError";
import { dayNumber, dayQuery } from "./Day";
import { LearningBook } from "./LearningBook";
import { checkInCoins, freezePrice, Purse, paidActivities } from "./Purse";

export const coinRoutes: Routes = {
  "GET /learning/coin/history": route({
    access: "account",
    query: dayQuery,
    handle: ({ context, account, query }) => {
      const book = new LearningBook(context, account, query.utcOffset);
      const purse = new Purse(context, account, book);
      // The list ends at the newest 100 entries while the balance sums them all, so the two need
      // not add up.
      const transactions = purse.getTransactions();
      return {
        coin: purse.coin,
        ...purse.getCheckIn(),
        serverDate: book.timeServer,
        transactions,
        checkInCoins,
        freezePrice,
      };
    },
  }),

  "POST /learning/coin/add": route({
    access: "account",
    query: dayQuery,
    body: record({ activity: oneOf(paidActivities), dayNum: dayNumber.optional() }),
    handle: ({ context, account, query, body }) => {
      const book = new LearningBook(context, account, query.utcOffset);
      const purse = new Purse(context, account, book);
      // Properties are evaluated in the order written: point pays first, and coin then reads the
      // new balance. Swapping them would answer with the old one.
      if (body.activity !== CoinActivity.GET_STREAK)
        return { point: purse.reward(body.activity), coin: purse.coin };
      // A goal that was reached without a connection is claimed on a later day.
      const { dayNum = book.today } = body;
      // False as well for a day that has no record. A goal reached offline must therefore arrive
      // through update-learning before its coins are claimed.
      if (!book.hasReachedGoal(dayNum))
        throw new ServerError("COIN__NOT_EARNED", `The goal of ${dayNum} has not been reached`);
      return { point: purse.rewardGoal(dayNum), coin: purse.coin };
    },
  }),

  "POST /learning/coin/level-up": route({
    access: "account",
    query: dayQuery,
    body: record({ level: integer.refine((level) => level >= 2 && level <= levelMax, "is no level") }),
    handle: ({ context, account, query, body }) => {
      const book = new LearningBook(context, account, query.utcOffset);
      const { totalPoint } = book.getToday();
      // Lower levels pass too, so a learner who jumped from 2 to 4 can still claim 3, each once.
      // totalPoint is carried over from the last active day, so this also works before today's
      // first activity.
      if (body.level > getLevelByExp(totalPoint).id)
        throw new ServerError("COIN__NOT_EARNED", `Level ${body.level} has not been reached`);
      const purse = new Purse(context, account, book);
      return { point: purse.rewardLevel(body.level), coin: purse.coin };
    },
  }),

  "POST /learning/coin/check-in": route({
    access: "account",
    query: dayQuery,
    handle: ({ context, account, query }) => {
      const book = new LearningBook(context, account, query.utcOffset);
      const purse = new Purse(context, account, book);
      const point = purse.checkIn();
      // Read after the payment, so checkedIn is true here even when point is 0 because today had
      // been paid before.
      return { point, coin: purse.coin, ...purse.getCheckIn() };
    },
  }),

  "POST /learning/coin/buy-freeze": route({
    access: "account",
    query: dayQuery.extend({ purchaseId: text.optional() }),
    handle: ({ context, account, query }) => {
      const book = new LearningBook(context, account, query.utcOffset);
      const purse = new Purse(context, account, book);
      const transaction = purse.payFreeze(query.purchaseId);
      // A repeated purchaseId gives no transaction, so the retry adds no second freeze and answers
      // with point 0 and the present counts.
      if (transaction) book.addFreezes(1);
      const { coin } = purse;
      const currentGem = book.learner.frozenGem;
      return { currentGem, currentCoint: coin, coin, point: transaction?.point ?? 0, transaction };
    },
  }),
};
