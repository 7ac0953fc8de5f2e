import { toFailure } from "@/core/actions/toFailure";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { RootStores } from "@/core/store/RootStores";
import { strings } from "@/core/strings/strings";
import { isSharingData } from "@/state/settings/isSharingData";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import { delegateStrings } from "@/ui-framework/delegates/delegateStrings";
import type { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";

export class DataSharingScreenDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly stores: Pick<RootStores, "userStore" | "adStore">,
    private readonly dialogs: RequestDialogs,
  ) {}

  /** What really happens, so that who is counted without having been asked is offered the way out. */
  get optedIn(): boolean {
    return isSharingData(this.stores);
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
