import { LightBoxState } from "@/core/enums/LightBoxState";
import type { Observer } from "@/core/observer/Observer";
import { strings } from "@/core/strings/strings";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { solidDialogButton } from "@/ui-framework/delegates/dialogButtonStyles";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";
import { LightBoxDialogIds } from "@/ui-framework/dialogs/LightBoxDialogIds";
import { preloadDialog } from "@/ui-framework/dialogs/preloadDialog";
import type { ObservableLightBox } from "@/ui-framework/models/ObservableLightBox";

/** The dialogs around a request: that it is under way, then how it ended. */
export class RequestDialogs {
  constructor(
    private readonly dialogDelegate: DialogDelegate,
    private readonly observableLightBox: ObservableLightBox,
    private readonly observer: Observer,
  ) {
    void preloadDialog();
  }

  /** Closing it leaves the request alone: its end is told all the same. */
  showWaiting(message: string): void {
    this.dialogDelegate.show({ message, isWaiting: true, showCloseButton: true });
  }

  dismiss(): void {
    this.dialogDelegate.dismiss();
  }

  /** `onClose` runs once the learner has read it. */
  showSuccess(message: string, onClose: () => void): void {
    const okay = {
      testID: LightBoxDialogIds.OKAY_BTN,
      text: strings.OKAY,
      styles: solidDialogButton,
      onPress: () => this.dismiss(),
    };
    this.showEnd((dialogDelegate) =>
      dialogDelegate.showSuccessDialog({ message, onClose, buttonList: [okay] }),
    );
  }

  showFailure(failure: Failure, title?: string): void {
    this.showEnd((dialogDelegate) => dialogDelegate.showFailedDialog(failure, { title }));
  }

  /** The next dialog may open only when the one before it has gone. */
  showEnd(show: (dialogDelegate: DialogDelegate) => void): void {
    this.dismiss();
    this.observer.when(
      () => this.observableLightBox.state === LightBoxState.UNMOUNTED,
      () => show(this.dialogDelegate),
    );
  }
}
