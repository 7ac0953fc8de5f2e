/*
 * Gives settings of sets and users their sync times; name and value pass through unchanged.
 */
import type { Resolved } from "@/core/validator/AbstractResolver";
import type { SetExtraDataItemResolver } from "@/validation/setSettings";
import type { UserExtraDataItemResolver } from "@/validation/userSettings";
import { createSyncTimes, withDefaults } from "./withDefaults";

type Times = keyof ReturnType<typeof createSyncTimes>;

/** The name and value of a setting, and those of its times that are known. */
export type ItemFields<Item> =
  Item extends Record<Times, unknown> ? Omit<Item, Times> & Partial<Pick<Item, Times>> : never;

class ExtraDataItemBuilder<Item> {
  build(fields: ItemFields<Item>): Item {
    // The compiler cannot tell that the times and the remaining fields make up a generic Item,
    // hence the cast. Times that are given win over the fresh ones.
    return withDefaults<object>(createSyncTimes(), fields) as Item;
  }
}

export class SetExtraDataItemBuilder extends ExtraDataItemBuilder<Resolved<SetExtraDataItemResolver>> {}
export class UserExtraDataItemBuilder extends ExtraDataItemBuilder<Resolved<UserExtraDataItemResolver>> {}
