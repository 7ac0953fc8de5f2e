/*
 * Checks how levels, goals, time zones and times of day are put into words, including values that
 * are not in the tables, such as goal 99, which falls back to the default points.
 */
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { setLanguage } from "@/core/strings/currentLanguage";
import {
  getGoalSettingDisplay,
  getLevelDisplay,
  getReadableTime,
  getTimezoneDisplay,
} from "./describeSettings";

test.each([
  [getLevelDisplay(1), "Beginner"],
  [getLevelDisplay(8), "8"],
  [getGoalSettingDisplay(0), "1,500 XP"],
  [getGoalSettingDisplay(1), "3,000 XP"],
  [getGoalSettingDisplay(99), "1,500 XP"],
  [getTimezoneDisplay(":"), ""],
  [getTimezoneDisplay("5.5:UTC+05:30 Delhi"), "UTC+05:30 Delhi"],
])("a setting is shown in words: %s", (shown, text) => {
  expect(shown).toBe(text);
});

test("a time of day is written as the learner's language does", () => {
  // The language is shared state, so it is set before each reading: 0:05 is "12:05 am" in English
  // and "00:05" in Vietnamese.
  setLanguage(DisplayLanguage.EN);
  const times = [
    { hours: 0, minutes: 5 },
    { hours: 13, minutes: 30 },
  ];
  expect(times.map(getReadableTime)).toEqual(["12:05 am", "01:30 pm"]);
  setLanguage(DisplayLanguage.VI);
  expect(times.map(getReadableTime)).toEqual(["00:05", "13:30"]);
});
