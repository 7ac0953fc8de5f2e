import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { ReminderDelegate } from "@/state/settings/ReminderDelegate";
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
    const { numberIgnoreToday = 0, numberIgnoreReminder = 0 } = this.userStore.existingCurrentUser;
    const count = numberIgnoreToday + 1;
    const extraData: { dataName: UserExtraDataName; dataValue: unknown }[] = [
      { dataName: UserExtraDataName.DAY_SHOW_REMINDER_NOTIFICATION, dataValue: new Date().toISOString() },
      { dataName: UserExtraDataName.NUMBER_IGNORE_TODAY, dataValue: count },
    ];
    if (count >= 2)
      extraData.push({
        dataName: UserExtraDataName.NUMBER_IGNORE_REMINDER,
        dataValue: numberIgnoreReminder + 1,
      });
    this.eventBus.publish(
      createAction(ActionType.USER__EDIT, {
        user: { extraData },
        doNotMarkDirty: true,
        doNotPublishEvent: true,
      }),
    );
  };

  goToSettingNoti = (): void => {
    this.closePopup();
    this.reminderDelegate.allowNotifications();
  };
}
