import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { askForRating } from "@/state/rating/askForRating";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";

/** Asks for a rating of its own accord, once in a learner's time with the app. */
export class InAppRatingDelegate {
  constructor(private readonly screen: Pick<OpenScreen, "navigatorDelegate" | "eventBus" | "rootStore">) {}

  /** Offline nothing could be sent: the question is kept for another time. */
  autoShow(momentFrom: string): void {
    const { eventBus, rootStore } = this.screen;
    const { networkStore, userStore } = rootStore;
    if (!userStore.currentUser?.autoShowInAppRating || !networkStore.isConnected) return;
    void saveUserSettings(eventBus, { [UserExtraDataName.AUTO_SHOW_IN_APP_RATING]: false });
    askForRating(this.screen, { momentFrom });
  }
}
