import { observable, observableRef, runInAction } from "mobx";
import type { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import type { RootStores } from "@/core/store/RootStores";
import type { PictureSource } from "@/core/theme/PictureSource";
import { SettingSaveDelegate } from "@/state/settings/SettingSaveDelegate";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { UserSettings } from "@/validation/userSettings";

export interface SettingChoice<Value> {
  value: Value;
  text: string;
  description?: string;
  picture?: PictureSource;
  /** Whether a search for the text finds it. Without this, it looks into the texts. */
  isNamed?(text: string): boolean;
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
  /** Lets the learner see a choice before it is stored. Called without one when the screen has closed. */
  preview?(rootStore: RootStores, value?: Value): void;
  /** Applies a new choice. What the learner sees changed is stored, and stays when the app ends right then. */
  onSaved?(value: Value, eventBus: EventBus): void;
}

export class ObservableChoiceScreen<Value> extends ObservableScreen {
  /** What the learner has picked; stored when the screen is left. */
  @observableRef accessor choice: Value;
  @observable accessor searchText = "";

  constructor(
    /** The value that is stored now. */
    readonly opening: Value,
  ) {
    super();
    this.choice = opening;
  }
}

export class ChoiceScreenDelegate<Value> {
  private readonly settingSaveDelegate: SettingSaveDelegate;

  constructor(
    private readonly setting: ChoiceSetting<Value>,
    private readonly screen: OpenScreen<object, ObservableChoiceScreen<Value>>,
  ) {
    this.settingSaveDelegate = new SettingSaveDelegate(screen);
  }

  choose = (value: Value): void =>
    runInAction(() => {
      this.screen.observableScreen.choice = value;
      this.setting.preview?.(this.screen.rootStore, value);
    });

  /** Leaving is saving. */
  save = (): void => {
    const { choice, opening } = this.screen.observableScreen;
    const { savesAlways = false, toSettings, onSaved } = this.setting;
    if (choice === opening && !savesAlways) {
      this.screen.navigatorDelegate.dismissScreen();
      return;
    }
    void this.settingSaveDelegate.saveAndLeave(toSettings(choice), () =>
      onSaved?.(choice, this.screen.eventBus),
    );
  };
}
