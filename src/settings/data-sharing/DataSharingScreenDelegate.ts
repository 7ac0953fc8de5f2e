import type { RequestDialogs } from "@/account/forms/RequestDialogs";
import { toFailure } from "@/core/actions/toFailure";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { strings } from "@/core/strings/strings";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import { delegateStrings } from "@/ui-framework/delegates/delegateStrings";

export class DataSharingScreenDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly userStore: Pick<ObservableUserStore, "currentUser">,
    private readonly dialogs: RequestDialogs,
  ) {}

  get optedIn(): boolean {
    return this.userStore.currentUser?.globalDataSharing === true;
  }

  toggle = async (): Promise<void> => {
    const settings = { [UserExtraDataName.GLOBAL_DATA_SHARING]: !this.optedIn };
    try {
      await saveUserSettings(this.eventBus, settings, {
        onProgress: () => this.dialogs.showWaiting(delegateStrings.saving),
      });
    } catch (caught) {
      this.dialogs.showFailure(toFailure(caught), strings.SAVE_FAILED);
      return;
    }
    // The page itself shows the new choice.
    this.dialogs.dismiss();
  };
}
