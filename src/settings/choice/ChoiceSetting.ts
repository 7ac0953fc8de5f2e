import type { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import type { RootStores } from "@/core/store/RootStores";
import type { PictureSource } from "@/core/theme/PictureSource";
import type { UserSettings } from "@/validation/userSettings";

export interface SettingChoice<Value> {
  value: Value;
  text: string;
  description?: string;
  picture?: PictureSource;
}

/** A setting of the learner that is one of several values, and the screen to choose it on. */
export interface ChoiceSetting<Value, Name extends ScreenName = ScreenName> {
  name: Name;
  getTitle(): string;
  testID: string;
  topBarId: string;
  /** Of the list of choices. */
  listId?: string;
  /** Read while drawing, so that the texts follow the display language. */
  getChoices(): readonly SettingChoice<Value>[];
  getDescription?(): string;
  /** For lists too long to look through. */
  isSearchable?: boolean;
  getCurrent(rootStore: RootStores): Value;
  /** The stored form of a choice. */
  toSettings(value: Value): Partial<UserSettings>;
  /** Stores even the value that the screen opened with. */
  savesAlways?: boolean;
  /** Applies a new choice. What the learner sees changed is stored, and stays when the app ends right then. */
  onSaved?(value: Value, eventBus: EventBus): void;
}
