import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import type { AddSetDelegate } from "@/state/set/AddSetDelegate";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { OfferedLanguage } from "@/ui-framework/language-picker/LanguagePicker";

export class AddSetScreenDelegate {
  private isSaving = false;

  constructor(
    private readonly addSetDelegate: AddSetDelegate,
    private readonly dialogDelegate: DialogDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  /** Touching the language is all there is to do; a second touch must not add another one. */
  readonly saveAdd = (language: OfferedLanguage): void => {
    if (this.isSaving) return;
    this.isSaving = true;
    RemoteLogger.logEvent("add_set");
    this.addSetDelegate.saveAdd(language, {
      onSaveSucceeded: () => this.navigatorDelegate.dismissScreen(),
      onSaveFailed: (failure) => {
        this.isSaving = false;
        this.dialogDelegate.showSaveFailedDialog(failure);
      },
    });
  };
}
