import { toFailure } from "@/core/actions/toFailure";
import type { EventBus } from "@/core/events/EventBus";
import { strings } from "@/core/strings/strings";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { delegateStrings } from "@/ui-framework/delegates/delegateStrings";
import type { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import type { UserSettings } from "@/validation/userSettings";

/** Keeps a setting of the learner when its screen is left. */
export class SettingSaveDelegate {
  private isSaving = false;

  constructor(
    private readonly eventBus: EventBus,
    private readonly dialogs: RequestDialogs,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  /** Closes the screen once the value is stored. After a failure it stays, with what was chosen. */
  async saveAndLeave(settings: Partial<UserSettings>, onSaved?: () => void): Promise<void> {
    if (this.isSaving) return;
    this.isSaving = true;
    try {
      await saveUserSettings(this.eventBus, settings, {
        onProgress: () => this.dialogs.showWaiting(delegateStrings.saving),
      });
    } catch (caught) {
      this.isSaving = false;
      this.dialogs.showFailure(toFailure(caught), strings.SAVE_FAILED);
      return;
    }
    onSaved?.();
    this.dialogs.dismiss();
    this.navigatorDelegate.dismissScreen();
  }
}
