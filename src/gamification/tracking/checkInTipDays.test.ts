/*
 * Walks the tip's stored days through three dates with a fake clock.
 */
import { checkInTipDays } from "./checkInTipDays";

test("the check-in is recalled from the second day on, until the learner has found it again", async () => {
  jest.useFakeTimers({ now: new Date("2025-06-01T22:00") });
  const { isTipDue, record } = checkInTipDays;
  expect(await isTipDue()).toBe(false);
  await record();
  // A second record on the same day saves nothing, so the second day is still open.
  await record();
  expect(await isTipDue()).toBe(false);
  jest.setSystemTime(new Date("2025-06-02T07:00"));
  expect(await isTipDue()).toBe(true);
  await record();
  jest.setSystemTime(new Date("2025-06-05T07:00"));
  expect(await isTipDue()).toBe(false);
  jest.useRealTimers();
});
