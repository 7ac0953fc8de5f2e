import type { ScreenName } from "@/core/enums/ScreenName";
import type { RootStores } from "@/core/store/RootStores";
import type { PlainScreenName } from "@/ui-framework/containers/ScreenParams";
import type { UserSettings } from "@/validation/userSettings";
import type { ReminderWish } from "./ObservableReminderScreen";

/** A daily reminder, and the screen to set it on. */
export interface ReminderSetting<Name extends ScreenName = ScreenName> {
  name: Name;
  /** Read while drawing, so that the texts follow the display language. */
  getTitle(): string;
  getLabel(): string;
  getDescription(): string;
  topBarId: string;
  /** The app has two reminders, and who looks for one may have found the other. */
  other: { screen: PlainScreenName; getTitle(): string };
  getCurrent(rootStore: RootStores): ReminderWish;
  toSettings(wish: ReminderWish): Partial<UserSettings>;
}
