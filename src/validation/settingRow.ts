import { z } from "zod";
import { date, oneOf, type Rule, type Rules, record } from "@/core/validator/rules";

export const syncTimes = {
  createdAt: date,
  updatedAt: date,
  firstSyncedAt: date.nullable(),
  lastSyncedAt: date.nullable(),
};

type Times = z.infer<z.ZodObject<typeof syncTimes>>;
type SettingRow<T extends Rules> = {
  [Name in keyof T]: { dataName: Name; dataValue: z.infer<T[Name]> } & Times;
}[keyof T];

/** The rule for a row of any of the settings: its name decides what its value may be. */
export function settingRowOf<T extends Rules>(settings: T): z.ZodType<SettingRow<T>> {
  const rows = Object.entries<Rule>(settings).map(([name, dataValue]) =>
    record({ dataName: oneOf([name]), dataValue, ...syncTimes }),
  );
  return z.discriminatedUnion("dataName", rows as never) as unknown as z.ZodType<SettingRow<T>>;
}
