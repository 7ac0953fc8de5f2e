/*
 * Sets up a time zone picker on defineChoiceScreen, with the device's zone ahead of the fixed
 * list. TimezoneSettingDelegate reads the current value, and the chosen value is saved unchanged.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { strings } from "@/core/strings/strings";
import { DEVICE_ZONE, TimezoneSettingDelegate } from "@/state/settings/TimezoneSettingDelegate";
import { defineChoiceScreen } from "../choice/defineChoiceScreen";
import { settingsStrings } from "../settingsStrings";
import { timezones } from "./timezones";

/**
 * Built once on import. Offset and label together make the value: 5.5 gives "5.5:UTC+05:30 Delhi,
 * Mumbai, Colombo".
 */
const choices = timezones.map(({ offset, utcName }) => ({ value: `${offset}:${utcName}`, text: utcName }));

export const TimezoneScreenContainer = defineChoiceScreen({
  name: ScreenName.TIMEZONE_SCREEN,
  getTitle: () => strings.Time_zone,
  testID: "TIME_ZONE_SCREEN",
  topBarId: "TOP_BAR",
  getCurrent: ({ userStore }) => new TimezoneSettingDelegate(userStore).getCurrentSettings(),
  getChoices: () => [{ value: DEVICE_ZONE, text: strings.Automatic }, ...choices],
  getDescription: () => settingsStrings.timeZoneText,
  isSearchable: true,
  toSettings: (timezone) => ({ [UserExtraDataName.USER_TIMEZONE]: timezone }),
});
