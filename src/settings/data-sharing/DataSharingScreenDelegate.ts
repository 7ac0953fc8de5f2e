/*
 * Turns data sharing on or off and reports how the saving goes. The current choice is read from
 * the root store each time instead of being copied here, so the page and the next toggle start
 * from the same value.
 */
import { toFailure } from "@/core/actions/toFailure";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { strings } from "@/core/strings/strings";
import { isSharingData } from "@/state/settings/DataSharingDelegate";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { delegateStrings } from "@/ui-framework/delegates/delegateStrings";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";

export class DataSharingScreenDelegate {
  private readonly dialogs: RequestDialogs;

  constructor(private readonly screen: OpenScreen) {
    this.dialogs = new RequestDialogs(screen.dialogDelegate);
  }

  /** What really happens, so that who is counted without having been asked is offered the way out. */
  get optedIn(): boolean {
    return isSharingData(this.screen.rootStore);
  }

  toggle = async (): Promise<void> => {
    // Fixed before the request starts: who shares now sends false, who does not sends true.
    const settings = { [UserExtraDataName.GLOBAL_DATA_SHARING]: !this.optedIn };
    try {
      // The waiting dialog is opened from onProgress, not before the call.
      await saveUserSettings(this.screen.eventBus, settings, {
        onProgress: () => this.dialogs.showWaiting(delegateStrings.saving),
      });
    } catch (caught) {
      this.dialogs.showFailure(toFailure(caught), strings.SAVE_FAILED);
      // Without this return, the dismiss below would follow at once and take the failure message
      // away.
      return;
    }
    // The page itself shows the new choice.
    this.dialogs.dismiss();
  };
}
