import { toFailure } from "@/core/actions/toFailure";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { delegateStrings } from "@/ui-framework/delegates/delegateStrings";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import type { UserSettings } from "@/validation/userSettings";
import { saveUserSettings } from "./saveUserSettings";

/** For a screen that saves when it is left. */
export class SettingSaveDelegate {
  private isSaving = false;
  private readonly dialogs: RequestDialogs;

  constructor(
    private readonly screen: Pick<ScreenTools, "eventBus" | "dialogDelegate" | "navigatorDelegate">,
  ) {
    this.dialogs = new RequestDialogs(screen.dialogDelegate);
  }

  /** Stores settings of the learner. `onSaved` runs before the screen closes. */
  saveAndLeave(settings: Partial<UserSettings>, onSaved?: () => void): Promise<void> {
    return this.leaveAfter(async (onProgress) => {
      await saveUserSettings(this.screen.eventBus, settings, { onProgress });
      onSaved?.();
    });
  }

  /** Closes the screen once `save` has ended. After a failure the learner may stay, with what was chosen, or leave. */
  async leaveAfter(save: (onProgress: () => void) => Promise<unknown>, onLeft?: () => void): Promise<void> {
    if (this.isSaving) return;
    this.isSaving = true;
    let isWaiting = false;
    const showWaiting = () => {
      isWaiting = true;
      this.dialogs.showWaiting(delegateStrings.saving);
    };
    try {
      await save(showWaiting);
    } catch (caught) {
      this.isSaving = false;
      this.dialogs.showNotSaved(toFailure(caught), () => this.screen.navigatorDelegate.dismissScreen());
      return;
    }
    if (isWaiting) this.dialogs.dismiss();
    this.screen.navigatorDelegate.dismissScreen();
    onLeft?.();
  }
}
