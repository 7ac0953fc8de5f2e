import { getIdByLeftDay } from "@/core/utils/getIdByLeftDay";
import type { ServerContext } from "../ServerContext";
import { sampleAccount } from "../sampleAccount";
import { LearningBook } from "./LearningBook";

/** Points of the last days, yesterday's last. */
const points = [1650, 2100, 1500, 2875, 1725, 2450];
const minute = 60;

/** Gives the sample account a streak to keep. */
export function seedLearning(context: ServerContext): void {
  const account = context.accounts.findByEmail(sampleAccount.email);
  if (!account) return;
  // Whoever tries it out sits where the server runs.
  const book = new LearningBook(context, account, 0 - new Date(context.now()).getTimezoneOffset());
  let totalPoint = 0;
  points.forEach((point, index) => {
    totalPoint += point;
    const { refusal } = book.update({
      dayNum: getIdByLeftDay(book.today, index - points.length),
      point,
      totalPoint,
      numLessions: 1,
      numGames: 1,
      numWords: 10,
      dWords: 10,
      inputLearningTime: (6 + index) * minute,
      speakLearningTime: 3 * minute,
      writingLearningTime: 2 * minute,
    });
    if (refusal) throw new Error(`The sample days do not fit the server's own rules: ${refusal}`);
  });
  book.setStatistics({ totalWord: 60, wordMaster: 0, totalLesson: points.length, lessonMaster: 0 });
}
