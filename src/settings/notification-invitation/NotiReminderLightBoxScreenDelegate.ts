/*
 * Carries out the three answers to the notification light box. Each dismisses the box first;
 * refusing then saves counters in the user settings, and accepting asks for the permission.
 */
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { ReminderDelegate } from "@/state/settings/ReminderDelegate";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";

export class NotiReminderLightBoxScreenDelegate {
  constructor(private readonly screen: OpenScreen) {}

  closePopup = (): void => this.screen.navigatorDelegate.dismissLightBox();

  /** Counted, so that nobody is asked again and again. */
  closePopupNotNow = (): void => {
    this.closePopup();
    const { numberIgnoreToday, numberIgnoreReminder } = this.screen.rootStore.userStore.settings;
    // From the second refusal on, the reminder counter rises too: 0 becomes 1 and leaves that
    // counter undefined, while 1 becomes 2 and turns a numberIgnoreReminder of 0 into 1.
    const count = numberIgnoreToday + 1;
    const settings = {
      [UserExtraDataName.DAY_SHOW_REMINDER_NOTIFICATION]: new Date().toISOString(),
      [UserExtraDataName.NUMBER_IGNORE_TODAY]: count,
      [UserExtraDataName.NUMBER_IGNORE_REMINDER]: count >= 2 ? numberIgnoreReminder + 1 : undefined,
    };
    void saveUserSettings(this.screen.eventBus, settings, { isLocal: true });
  };

  goToSettingNoti = (): void => {
    this.closePopup();
    // The answers come when the light box is gone.
    const eventBus = this.screen.props.eventBusFactory.createBus();
    void new ReminderDelegate(eventBus).allowNotifications();
  };
}
