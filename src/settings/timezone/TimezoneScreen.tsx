/*
 * Sets up a searchable time zone picker on defineChoiceScreen. Zones pass through toStoredZone
 * both when listed and when the current one is read, so the two sides can be compared as equal
 * values.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { strings } from "@/core/strings/strings";
import { findTimezone, timezones, toStoredZone } from "@/state/settings/timezones";
import { DEVICE_ZONE } from "@/validation/userSettings";
import { defineChoiceScreen } from "../choice/defineChoiceScreen";
import { settingsStrings } from "../settingsStrings";
import { translatePlaces } from "./translatePlaces";

export const TimezoneScreenContainer = defineChoiceScreen({
  name: ScreenName.TIMEZONE_SCREEN,
  getTitle: () => strings.Time_zone,
  testID: "TIME_ZONE_SCREEN",
  topBarId: "TOP_BAR",
  // A setting that findTimezone recognises is brought into the form getChoices uses. One it
  // doesn't find is returned as it was stored.
  getCurrent({ userStore }) {
    const { timezone } = userStore.settings;
    const zone = findTimezone(timezone);
    return zone ? toStoredZone(zone) : timezone;
  },
  getChoices: () => [
    { value: DEVICE_ZONE, text: strings.Automatic },
    ...timezones.map((zone) => ({
      value: toStoredZone(zone),
      text: zone.utcName,
      description: translatePlaces(zone.utcName),
    })),
  ],
  getDescription: () => settingsStrings.timeZoneText,
  isSearchable: true,
  toSettings: (timezone) => ({ [UserExtraDataName.USER_TIMEZONE]: timezone }),
});
