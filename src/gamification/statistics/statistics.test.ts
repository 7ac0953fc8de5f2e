/*
 * Checks the fetching of statistics against a local test server, with a good and a bad token, and
 * the day ranges against a fixed clock.
 */
import dayjs from "dayjs";
import { ActivityState } from "@/core/enums/ActivityState";
import { until } from "@/core/testing/until";
import { startTestServer } from "../../../local-server/testing/startTestServer";
import { startLearner } from "../testing/startLearner";
import { DateRangeDelegate } from "./DateRangeDelegate";
import { StatisticsDelegate, type StatisticsState } from "./StatisticsDelegate";

test("whoever the server no longer knows is sent to sign in again", async () => {
  const server = await startTestServer();
  const account = await server.signUp("ann@example.com");
  const ask = async (token: string) => {
    const { bus } = await startLearner(server, { ...account, token });
    const state: StatisticsState = { statistics: undefined, fetchState: ActivityState.INACTIVE };
    let isUnauthorized = false;
    const delegate = new StatisticsDelegate(bus, state);
    // Not awaited, yet `until` can't be fooled by the initial INACTIVE: `fetchStatistics` sets
    // ACTIVE before its first `await`, thus before this call returns. The callback runs in the
    // same step that follows ERROR, so the flag is set by the time the wait ends.
    delegate.fetchStatistics(() => {
      isUnauthorized = true;
    });
    await until(() => state.fetchState !== ActivityState.ACTIVE);
    return { ...state, isUnauthorized };
  };
  const known = { fetchState: ActivityState.INACTIVE, isUnauthorized: false };
  expect(await ask(account.token)).toMatchObject({ ...known, statistics: { totalWord: 0 } });
  expect(await ask("forged")).toMatchObject({ fetchState: ActivityState.ERROR, isUnauthorized: true });
  await server.close();
});

test("a range holds whole days, the last of which is today or ends the year", () => {
  // Months count from 0, so this is 1 March 2028, 15:00. The year is a leap year, which makes 29
  // February the day before.
  jest.useFakeTimers({ now: new Date(2028, 2, 1, 15) });
  const ranges = new DateRangeDelegate();
  const show = (dates: dayjs.Dayjs[]) => dates.map((date) => date.format("YYYY-MM-DD HH:mm:ss"));
  expect(show(ranges.createRangeByNumberOfDays(2))).toEqual(["2028-02-29 00:00:00", "2028-03-01 23:59:59"]);
  expect(show(ranges.createRangeByYear(2027))).toEqual(["2027-01-01 00:00:00", "2027-12-31 23:59:59"]);
  // The moments lie 70 hours apart, which would round to 3 days. Moved to noon they are 48 hours
  // apart, so 2, and negative because the second day is earlier.
  expect(ranges.getDayBetweenDates(dayjs("2028-03-01T23:00"), dayjs("2028-02-28T01:00"))).toBe(-2);
  jest.useRealTimers();
});
