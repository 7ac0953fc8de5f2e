import type { Failure } from "@/core/actions/Failure";
import { strings } from "@/core/strings/strings";
import type { DialogDelegate } from "../delegates/DialogDelegate";
import { getFailureMessage } from "../delegates/getFailureMessage";
import { preloadDialog } from "../dialogs/preloadDialog";
import { formStrings } from "./formStrings";
import { type FieldsByCode, rejectEmptyField, rejectField } from "./rejectField";

/** The dialogs around a request: that it is under way, then how it ended. */
export class RequestDialogs {
  private isWaiting = false;

  constructor(private readonly dialogDelegate: DialogDelegate) {
    void preloadDialog();
  }

  /** Closing it leaves the request alone: its end is told all the same. */
  showWaiting(message: string): void {
    this.isWaiting = true;
    this.dialogDelegate.showWaiting(message);
  }

  /** Closes the dialog of the request that is under way; without one, the dialog that is open. */
  dismiss(then?: () => void): void {
    const { isWaiting } = this;
    this.isWaiting = false;
    if (isWaiting) this.dialogDelegate.endWaiting(then);
    else this.dialogDelegate.dismiss(then);
  }

  /** `onClose` runs once the learner has read it. */
  showSuccess(message: string, onClose: () => void): void {
    const okay = {
      testID: "OKAY_BTN",
      text: strings.OKAY,
      type: "save" as const,
      onPress: () => this.dialogDelegate.dismiss(),
    };
    this.showEnd((dialogDelegate) =>
      dialogDelegate.showSuccessDialog({ message, onClose, buttonList: [okay] }),
    );
  }

  showFailure(failure: Failure, title?: string): void {
    this.showEnd((dialogDelegate) => dialogDelegate.showFailedDialog(failure, { title }));
  }

  /** An empty field is told below it and gets no dialog, which would cover it. */
  showFormFailure(failure: Failure, fields: FieldsByCode, title?: string): void {
    const empty = rejectEmptyField(failure, fields);
    if (empty) this.dismiss(() => empty.focus());
    else this.showFailure(rejectField(failure, fields) ?? failure, title);
  }

  /** For a screen that saves when it is left: a save that fails must not keep the learner in it. */
  showNotSaved(failure: Failure, leave: () => void): void {
    this.showEnd((dialogDelegate) =>
      dialogDelegate.confirm({
        testID: "FAILED_DIALOG",
        title: strings.SAVE_FAILED,
        message: getFailureMessage(failure),
        hidesCloseButton: true,
        verticalBtn: true,
        refusal: formStrings.goOnEditing,
        refusalID: "OKAY_BTN",
        answer: formStrings.leaveUnsaved,
        answerID: "CANCEL_BTN",
        isDiscouraged: true,
        onConfirm: leave,
      }),
    );
  }

  /** Shows a dialog in place of the one that is open. */
  showEnd(show: (dialogDelegate: DialogDelegate) => void): void {
    this.dismiss(() => show(this.dialogDelegate));
  }
}
