import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { ObservableNetworkStore } from "@/core/store/ObservableNetworkStore";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { ObservableUser } from "@/state/user/ObservableUser";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";

/** Asks for a rating of its own accord, once in a learner's time with the app. */
export class InAppRatingDelegate {
  constructor(
    private readonly eventBus: Pick<EventBus, "request">,
    private readonly userStore: {
      readonly currentUser?: Pick<ObservableUser, UserExtraDataName.AUTO_SHOW_IN_APP_RATING> | null;
    },
    private readonly networkStore: Pick<ObservableNetworkStore, "isConnected">,
    private readonly dialogDelegate: Pick<DialogDelegate, "showRatingScreen">,
  ) {}

  /** Offline nothing could be sent: the question is kept for another time. */
  autoShow(momentFrom: string): void {
    const { currentUser } = this.userStore;
    if (!currentUser?.autoShowInAppRating || !this.networkStore.isConnected) return;
    void saveUserSettings(this.eventBus, { [UserExtraDataName.AUTO_SHOW_IN_APP_RATING]: false });
    this.dialogDelegate.showRatingScreen(undefined, momentFrom);
  }
}
