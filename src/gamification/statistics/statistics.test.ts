import dayjs from "dayjs";
import { ActivityState } from "@/core/enums/ActivityState";
import { startTestServer } from "../../../local-server/testing/startTestServer";
import { startLearner } from "../testing/startLearner";
import { DateRangeDelegate } from "./DateRangeDelegate";
import { StatisticsDelegate, type StatisticsState } from "./StatisticsDelegate";

const ranges = new DateRangeDelegate();

test.each([
  ["2025-03-01T23:30", "2025-03-02T00:10", 1],
  ["2025-03-01T00:05", "2025-03-01T23:55", 0],
  ["2025-03-03T12:00", "2025-03-01T12:00", -2],
  ["2025-03-01T12:00", "2025-11-01T12:00", 245],
])("from %s to %s it is %i days", (first, second, days) => {
  expect(ranges.getDayBetweenDates(dayjs(first), dayjs(second))).toBe(days);
});

test("a week ends today, and a year with its last second", () => {
  jest.useFakeTimers({ now: new Date("2025-06-04T15:00") });
  const write = (range: dayjs.Dayjs[]) => range.map((date) => date.format("YYYY-MM-DD HH:mm:ss"));
  expect(write(ranges.createRangeByNumberOfDays(7))).toEqual(["2025-05-29 00:00:00", "2025-06-04 23:59:59"]);
  expect(write(ranges.createRangeByYear(2024))).toEqual(["2024-01-01 00:00:00", "2024-12-31 23:59:59"]);
  jest.useRealTimers();
});

test("whoever the server no longer knows is sent to sign in again", async () => {
  const server = await startTestServer();
  const account = await server.signUp("ann@example.com");
  const ask = async (token: string) => {
    const { bus } = await startLearner(server, { ...account, token });
    const state: StatisticsState = { statistics: undefined, fetchState: ActivityState.INACTIVE };
    let isUnauthorized = false;
    const delegate = new StatisticsDelegate(bus, state);
    delegate.getStatistics(() => {
      isUnauthorized = true;
    });
    while (state.fetchState === ActivityState.ACTIVE) await new Promise((resolve) => setTimeout(resolve, 5));
    return { ...state, isUnauthorized };
  };
  const known = { fetchState: ActivityState.INACTIVE, isUnauthorized: false };
  expect(await ask(account.token)).toMatchObject({ ...known, statistics: { totalWord: 0 } });
  expect(await ask("forged")).toMatchObject({ fetchState: ActivityState.ERROR, isUnauthorized: true });
  await server.close();
});
