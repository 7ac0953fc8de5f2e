/*
 * Changes the calendar's zone under the running module and checks that offsets follow it, then
 * return to the engine's own.
 */
import { getCalendars } from "expo-localization";
import type { Locale } from "./types";

jest.mock("expo-localization", () => ({ getCalendars: jest.fn(), getLocales: jest.fn() }));

// By its whole name: Node would take its own twin.
const { locale } = jest.requireActual<{ locale: Locale }>("./index.ts");

test("a phone that travels while the app runs has the clocks of its new place", () => {
  const setZone = (timeZone: string) => jest.mocked(getCalendars).mockReturnValue([{ timeZone }] as never);
  // The 30 seconds test the rounding: New York's text drops them, which gives -300.5 minutes,
  // rounded up to -300.
  const [winter, summer] = [Date.UTC(2025, 0, 1, 12, 0, 30), Date.UTC(2025, 6, 1, 12)];
  const getOffsets = () => [winter, summer].map((time) => locale.getUtcOffset(time));
  // An invented name works, because the first zone seen is never looked up.
  setZone("Home");
  const atHome = [winter, summer].map((time) => 0 - new Date(time).getTimezoneOffset());
  expect(getOffsets()).toEqual(atHome);
  setZone("America/New_York");
  expect(getOffsets()).toEqual([-300, -240]);
  // Midnight in Kolkata, the hour that may be written as 24.
  expect(locale.getUtcOffset(Date.UTC(2025, 0, 1, 18, 30), "Asia/Kolkata")).toBe(330);
  setZone("Home");
  expect(getOffsets()).toEqual(atHome);
});
