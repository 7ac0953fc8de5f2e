/*
 * Checks which day a learner is in, how long it lasts and which days count as short, when the time
 * is worked out from the last known one without a new answer from the service. The helper `look`
 * sets up real stores with a last time and a zone, freezes the clock at a later moment, reads the
 * learner's clock and then lets the keeper move the state on. The tables cover learners who stay,
 * learners who travel, and days on which clocks change.
 */
import { LearnerClock } from "@/state/learning-info/LearnerClock";
import { ObservableLearningInfoStore } from "@/state/learning-info/ObservableLearningInfoStore";
import { ObservableUserStore } from "@/state/user/ObservableUserStore";
import { findShortDays } from "./findShortDays";
import { LearningStateKeeper } from "./LearningStateKeeper";

const HOUR = 3_600_000;
/**
 * The number before the colon is the zone's offset in hours outside summer time. The cases still
 * expect summer time where it applies: New York's text says -5, yet its evening in June is
 * reckoned at -4.
 */
const china = "8:UTC+08:00 Beijing, Singapore, Perth";
const eastCoast = "-5:UTC−05:00 New York, Toronto";
const westCoast = "-8:UTC−08:00 Los Angeles, Seattle";
const midnightZone = "2:UTC+02:00 Cairo";
const japan = "9:UTC+09:00 Tokyo, Seoul";
const farEast = "14:UTC+14:00 Kiritimati";
const farWest = "-11:UTC−11:00 Midway, Pago Pago";

// `look` installs fake timers at each call, so the real ones are put back after every test.
afterEach(() => jest.useRealTimers());

/** The learner was last seen at `last`, in the zone that the text names, and looks again `now`. */
function look(last: string, timezone: string, now: string) {
  // The date is frozen before the stores and the clock are built, so whatever reads the current
  // time from here on gets `now`.
  jest.useFakeTimers({ now: new Date(now) });
  const learningInfoStore = new ObservableLearningInfoStore();
  const userStore = new ObservableUserStore();
  // The cast lets a user with only these few fields pass the type check.
  userStore.setUser({
    userId: "1",
    email: "a@b.c",
    username: "a",
    extraData: [{ dataName: "userTimezone", dataValue: timezone }],
  } as never);
  const { learningState } = learningInfoStore;
  const rootStore = { learningInfoStore, userStore };
  learningState.timeServer = last;
  // A time without an offset is read as universal time: "2025-06-02 12:00:00" becomes
  // "2025-06-02T12:00:00Z". One that ends in an offset such as +08:00 keeps it.
  const known = Date.parse(last.replace(" ", "T") + (/[+-]\d\d:\d\d$/.test(last) ? "" : "Z"));
  // Both stored times name the same instant, so the device and the service agree at the moment of
  // the last visit.
  learningState.timeLocal = new Date(known).toISOString();
  const clock = new LearnerClock(rootStore);
  // These are read before `setTime`, which replaces `timeServer`. They show what the clock makes
  // of the last known time, whereas the day and the short days below are those after the move.
  const { utcOffset, dayLeft } = clock;
  new LearningStateKeeper(rootStore).setTime();
  return { day: learningState.today, shortDays: learningState.shortDays, utcOffset, left: dayLeft / HOUR };
}

// Columns: name, last time, zone, now, expected day, hours left. On March 9 New York shows 0:30 at
// 05:30Z, and as the day has 23 hours, 22.5 are left. In Cairo on October 30 it is 23:30, but the
// hour from 23:00 is repeated, which leaves 1.5 hours and not 0.5.
test.each([
  ["Shanghai at 7:30", "2025-06-02 20:00:00+08:00", china, "2025-06-02T23:30Z", "2025-06-03", 16.5],
  ["New York after dinner", "2025-06-02 12:00:00-04:00", eastCoast, "2025-06-03T00:30Z", "2025-06-02", 3.5],
  // Clocks go forward at 2:00 on March 9 there, and back on November 2.
  ["a day of 23 hours", "2025-03-08 20:00:00-05:00", eastCoast, "2025-03-09T05:30Z", "2025-03-09", 22.5],
  ["a day of 25 hours", "2025-11-01 20:00:00-04:00", eastCoast, "2025-11-02T04:30Z", "2025-11-02", 24.5],
  // Here they change at midnight.
  ["Cairo before summer", "2025-04-24 20:00:00+02:00", midnightZone, "2025-04-24T20:30Z", "2025-04-24", 1.5],
  ["Cairo after summer", "2025-10-30 20:00:00+03:00", midnightZone, "2025-10-30T20:30Z", "2025-10-30", 1.5],
  ["a service without zones", "2025-06-02 12:00:00", china, "2025-06-02T23:30Z", "2025-06-02", 0.5],
])("the day of %s is the learner's own, also without a connection", (_, last, timezone, now, day, left) => {
  expect(look(last, timezone, now)).toMatchObject({ day, left });
});

// After the zone and `now` come the day, the offset in minutes, the hours left and the short days.
// In the first case Los Angeles ends June 3 at 07:00Z on June 4, which is 30 hours after 01:00Z on
// June 3. Until the new zone reaches the day already begun, the old offset of 540 stays.
test.each([
  // The day that has begun in Tokyo goes on until Los Angeles has reached it, and ends there.
  ["west", "2025-06-03 09:00:00+09:00", westCoast, "2025-06-03T01:00Z", "2025-06-03", 540, 30, []],
  [
    "west, a day later",
    "2025-06-03 09:00:00+09:00",
    westCoast,
    "2025-06-03T08:00Z",
    "2025-06-03",
    -420,
    23,
    [],
  ],
  ["west, for an hour", "2025-06-03 09:00:00+09:00", japan, "2025-06-03T01:00Z", "2025-06-03", 540, 14, []],
  [
    "east",
    "2025-06-02 20:00:00-07:00",
    japan,
    "2025-06-03T04:00Z",
    "2025-06-03",
    540,
    11,
    ["2025-06-02", "2025-06-03"],
  ],
  [
    "over a whole day",
    "2025-06-02 23:00:00-11:00",
    farEast,
    "2025-06-03T10:30Z",
    "2025-06-04",
    840,
    23.5,
    ["2025-06-02", "2025-06-03", "2025-06-04"],
  ],
  [
    "back over the date line",
    "2025-06-04 00:30:00+14:00",
    farWest,
    "2025-06-03T10:45Z",
    "2025-06-04",
    840,
    48.25,
    [],
  ],
  // Days were cut in universal time until the service learned of zones.
  [
    "to a service with zones, from the west",
    "2025-06-03 00:30:00+00:00",
    eastCoast,
    "2025-06-03T01:00Z",
    "2025-06-03",
    0,
    27,
    [],
  ],
])("a day is neither taken back nor held against whoever moves %s", (_, last, timezone, now, ...expected) => {
  const { day, utcOffset, left, shortDays } = look(last, timezone, now);
  // The order has to follow the table's last four columns, which `...expected` gathers.
  expect([day, utcOffset, left, shortDays]).toEqual(expected);
});

// Several days pass between the two times here, so the days in between are examined as well.
// Cairo's clocks go forward at midnight, which makes April 25 the short day, the one that begins
// with the change.
test("only the day on which summer time begins is a short one for whoever stays", () => {
  expect(look("2025-03-08 20:00:00-05:00", eastCoast, "2025-03-11T16:00Z").shortDays).toEqual(["2025-03-09"]);
  expect(look("2025-04-23 20:00:00+02:00", midnightZone, "2025-04-26T16:00Z").shortDays).toEqual([
    "2025-04-25",
  ]);
  // A day of 25 hours is longer than usual and so is not listed.
  expect(look("2025-11-01 20:00:00-04:00", eastCoast, "2025-11-04T16:00Z").shortDays).toEqual([]);
  // Nor has a service moved that cuts everybody's days by its own clock.
  expect(findShortDays("2025-06-02 20:00:00+07:00", "2025-06-03 20:00:00+07:00", () => 480)).toEqual([]);
});
