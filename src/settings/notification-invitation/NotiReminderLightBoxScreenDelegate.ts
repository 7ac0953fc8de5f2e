import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { ReminderDelegate } from "@/state/settings/ReminderDelegate";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";

export class NotiReminderLightBoxScreenDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly userStore: ObservableUserStore,
    private readonly reminderDelegate: ReminderDelegate,
  ) {}

  closePopup = (): void => this.navigatorDelegate.dismissLightBox();

  /** Counted, so that nobody is asked again and again. */
  closePopupNotNow = (): void => {
    this.closePopup();
    const { numberIgnoreToday, numberIgnoreReminder } = this.userStore.settings;
    const count = numberIgnoreToday + 1;
    const settings = {
      [UserExtraDataName.DAY_SHOW_REMINDER_NOTIFICATION]: new Date().toISOString(),
      [UserExtraDataName.NUMBER_IGNORE_TODAY]: count,
      [UserExtraDataName.NUMBER_IGNORE_REMINDER]: count >= 2 ? numberIgnoreReminder + 1 : undefined,
    };
    void saveUserSettings(this.eventBus, settings, { isLocal: true });
  };

  goToSettingNoti = (): void => {
    this.closePopup();
    this.reminderDelegate.allowNotifications();
  };
}
