import { observable, runInAction } from "mobx";
import type { ScreenName } from "@/core/enums/ScreenName";
import type { RootStores } from "@/core/store/RootStores";
import type { ClockTime } from "@/state/reminders/clockTime";
import { ReminderDelegate } from "@/state/settings/ReminderDelegate";
import { SettingSaveDelegate } from "@/state/settings/SettingSaveDelegate";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { PlainScreenName } from "@/ui-framework/containers/ScreenParams";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { UserSettings } from "@/validation/userSettings";

export interface ReminderWish extends ClockTime {
  reminderEnabled: boolean;
}

/** A reminder as the learner is setting it; stored when the screen is left. */
export class ObservableReminderScreen extends ObservableScreen {
  @observable accessor reminderEnabled: boolean;
  @observable accessor hours: number;
  @observable accessor minutes: number;
  @observable accessor shouldShowTimePicker = false;

  constructor(
    /** What is stored now. */
    readonly opening: ReminderWish,
  ) {
    super();
    this.reminderEnabled = opening.reminderEnabled;
    this.hours = opening.hours;
    this.minutes = opening.minutes;
  }
}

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

export class ReminderScreenDelegate {
  private readonly reminderDelegate: ReminderDelegate;
  private readonly settingSaveDelegate: SettingSaveDelegate;

  constructor(
    private readonly setting: Pick<ReminderSetting, "toSettings" | "other">,
    private readonly screen: OpenScreen<object, ObservableReminderScreen>,
  ) {
    this.reminderDelegate = new ReminderDelegate(screen.eventBus);
    this.settingSaveDelegate = new SettingSaveDelegate(screen);
  }

  /** The first switching on is the moment when the question for the permission makes sense. */
  toggle = (reminderEnabled: boolean): void => {
    runInAction(() => {
      this.screen.observableScreen.reminderEnabled = reminderEnabled;
    });
    if (reminderEnabled) void this.reminderDelegate.requestPermission();
  };

  allowNotifications = (): Promise<void> => this.reminderDelegate.allowNotifications();

  openOther = (): void => this.screen.navigatorDelegate.push(this.setting.other.screen);

  toggleTimePicker = (): void =>
    runInAction(() => {
      this.screen.observableScreen.shouldShowTimePicker = !this.screen.observableScreen.shouldShowTimePicker;
    });

  setTime = ({ hours, minutes }: ClockTime): void =>
    runInAction(() => {
      this.screen.observableScreen.hours = hours;
      this.screen.observableScreen.minutes = minutes;
    });

  /** Leaving is saving. */
  save = (): void => {
    const { reminderEnabled, hours, minutes, opening } = this.screen.observableScreen;
    if (reminderEnabled === opening.reminderEnabled && hours === opening.hours && minutes === opening.minutes)
      this.screen.navigatorDelegate.dismissScreen();
    else
      void this.settingSaveDelegate.saveAndLeave(
        this.setting.toSettings({ reminderEnabled, hours, minutes }),
      );
  };
}
