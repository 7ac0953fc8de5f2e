import type { ScreenName } from "@/core/enums/ScreenName";
import type { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { RootStores } from "@/core/store/RootStores";
import type { ReminderWish } from "./ObservableReminderScreen";

/** A daily reminder, and the screen to set it on. */
export interface ReminderSetting {
  name: ScreenName;
  /** Read while drawing, so that the texts follow the display language. */
  getTitle(): string;
  getLabel(): string;
  getDescription(): string;
  topBarId: string;
  getCurrent(rootStore: RootStores): ReminderWish;
  dataName: UserExtraDataName;
  toDataValue(wish: ReminderWish): unknown;
}
