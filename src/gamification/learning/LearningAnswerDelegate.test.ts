/*
 * Feeds the delegate hand-made server answers over a real state keeper, while sending and fetching
 * are mocks that only record their calls. Each test opens a set of its own, so neither the count
 * of resends nor the learning state carries over.
 */
import { coreStores } from "@/core/store/coreStores";
import { createTestCore } from "@/core/testing/createTestCore";
import { stateStores } from "@/state/stateStores";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { LearningAnswerDelegate } from "./LearningAnswerDelegate";
import { LearningDialogs } from "./LearningDialogs";
import { LearningStateKeeper } from "./LearningStateKeeper";

const record = { dayNum: "2025-06-01", point: 900, totalPoint: 5000, curStreak: 4 };

function open() {
  const keeper = new LearningStateKeeper(
    createTestCore({ stores: [...coreStores, ...stateStores] }).rootStore,
  );
  const [send, fetchInfo] = [jest.fn(), jest.fn()];
  const answers = new LearningAnswerDelegate(
    keeper,
    new LearningDialogs(createFakeDialogs()),
    send,
    fetchInfo,
  );
  return { keeper, send, fetchInfo, answers };
}

test("a day that the server keeps refusing is sent again three times, after ever longer pauses", () => {
  jest.useFakeTimers({ now: 0 });
  const { keeper, send, answers } = open();
  // The phone must know the day already: without a record to merge into, a refusal is not followed
  // by a resend.
  keeper.change({ dailyInfos: [{ ...record, point: 500, numWords: 2 }] });
  const refuse = () => answers.onAnswer({ data: { error: true, errorMessage: "record_invalid", record } });
  const times: number[] = [];
  // Every send is refused at once, so each pause starts where the last one ended: 1000, 1000 +
  // 2000 = 3000, 3000 + 4000 = 7000. The fourth refusal finds no pause left and sends nothing.
  send.mockImplementation(() => {
    times.push(Date.now());
    refuse();
  });
  refuse();
  jest.advanceTimersByTime(60_000);
  jest.useRealTimers();
  expect(times).toEqual([1000, 3000, 7000]);
  expect(send).toHaveBeenLastCalledWith(expect.objectContaining({ point: 900, numWords: 2 }));
});

test("a day that lies ahead of the server's is not left as it is", () => {
  const { keeper, fetchInfo, answers } = open();
  // Once the server's time is set, this day is later than today, which is what makes the delegate
  // fetch.
  keeper.change({ dailyInfos: [{ dayNum: "2025-06-04", point: 380 }] });
  answers.onAnswer({
    data: { error: true, errorMessage: "time_invalid", timeServer: "2025-06-01 12:00:00" },
  });
  expect(fetchInfo).toHaveBeenCalledTimes(1);
});

test("the very first record brings its total and streak along", () => {
  const { keeper, answers } = open();
  answers.onAnswer({ data: { record } });
  expect(keeper.state.toRaw()).toMatchObject({
    totalPoint: 5000,
    curStreak: 4,
    day: record.dayNum,
    dailyInfos: [record],
  });
});
