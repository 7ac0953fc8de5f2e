/*
 * Checks the Chinese place names against the full list of zones.
 */
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { setLanguage } from "@/core/strings/currentLanguage";
import { timezones } from "@/state/settings/timezones";
import { translatePlaces } from "./translatePlaces";

test("whoever reads Chinese can read every time zone", () => {
  setLanguage(DisplayLanguage.ZH);
  // Names are collected rather than counted, so a failing run lists the zones without a
  // translation.
  const unnamed = timezones.filter(({ utcName }) => !translatePlaces(utcName));
  expect(unnamed.map(({ utcName }) => utcName)).toEqual([]);
});
