import type { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { defaultSettings, type UserSettings } from "@/validation/userSettings";
import type { Account } from "../account/Accounts";

type Settings = Pick<UserSettings, keyof typeof defaultSettings>;

/** What the learner has set on any device, and else what the app takes for granted. */
export function readSettings({ user }: Account): Settings {
  const rows = (user.extraData ?? []) as { dataName: UserExtraDataName; dataValue: unknown }[];
  return {
    ...defaultSettings,
    ...Object.fromEntries(rows.map(({ dataName, dataValue }) => [dataName, dataValue])),
  };
}
