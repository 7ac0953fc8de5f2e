/*
 * Saves the touched language as a new set, then closes the screen. A failure is shown in a dialog
 * and leaves the screen open.
 */
import { toFailure } from "@/core/actions/toFailure";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { AddSetDelegate } from "@/state/set/AddSetDelegate";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import type { OfferedLanguage } from "@/ui-framework/language-picker/LanguagePicker";

export class AddSetScreenDelegate {
  private isSaving = false;

  constructor(private readonly screen: ScreenTools) {}

  /** Touching the language is all there is to do; a second touch must not add another one. */
  readonly saveAdd = async (language: OfferedLanguage): Promise<void> => {
    if (this.isSaving) return;
    // Set before the first `await`, or a quick second touch would slip through.
    this.isSaving = true;
    RemoteLogger.logEvent("add_set");
    const { dialogDelegate, navigatorDelegate } = this.screen;
    try {
      await new AddSetDelegate(this.screen).saveAdd(language);
    } catch (caught) {
      // Released only after a failure, so that the learner can try again; after a success the
      // screen closes.
      this.isSaving = false;
      dialogDelegate.showSaveFailedDialog(toFailure(caught));
      return;
    }
    navigatorDelegate.dismissScreen();
  };
}
