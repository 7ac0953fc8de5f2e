import { toFailure } from "@/core/actions/toFailure";
import type { EventBus } from "@/core/events/EventBus";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { delegateStrings } from "@/ui-framework/delegates/delegateStrings";
import type { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import type { UserSettings } from "@/validation/userSettings";
import { saveUserSettings } from "./saveUserSettings";

/** For a screen that saves when it is left. */
export class SettingSaveDelegate {
  private isSaving = false;

  constructor(
    private readonly eventBus: EventBus,
    private readonly dialogs: RequestDialogs,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  /** Stores settings of the learner. `onSaved` runs before the screen closes. */
  saveAndLeave(settings: Partial<UserSettings>, onSaved?: () => void): Promise<void> {
    return this.leaveAfter(async (onProgress) => {
      await saveUserSettings(this.eventBus, settings, { onProgress });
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
      this.dialogs.showNotSaved(toFailure(caught), () => this.navigatorDelegate.dismissScreen());
      return;
    }
    if (isWaiting) this.dialogs.dismiss();
    this.navigatorDelegate.dismissScreen();
    onLeft?.();
  }
}
