/*
 * Builds the dialogs about the day's record and hands them to the screen's dialog delegate. The
 * public methods choose texts and test IDs, and one private method adds what they share: the icon,
 * the single button and the ways of closing that are switched off.
 */
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";

/** What a learner is told about the day's record. Only their button closes these dialogs. */
export class LearningDialogs {
  constructor(private readonly dialogDelegate: DialogDelegate) {}

  showOverPoint(isTime: boolean): void {
    this.show({
      testID: "DIALOG",
      title: isTime ? strings.textOverTimeTitle : strings.textOverPointGameTitle,
      message: isTime ? strings.textOverTimeDesc : strings.textOverPointGameDesc,
      buttonID: "OKAY_BTN",
      buttonText: strings.OKAY,
    });
  }

  showMissingDay(onRetry: () => void): void {
    this.show({
      testID: "FAILED_DIALOG",
      title: strings.syncDailyError,
      message: strings.syncDailyErrorDesc,
      buttonID: "PLAY_AGAIN_BTN",
      buttonText: strings.tryAgain,
      onPress: onRetry,
    });
  }

  private show(dialog: {
    testID: string;
    title: string;
    message: string;
    buttonID: string;
    buttonText: string;
    /**
     * Without it, the button merely closes the dialog.
     */
    onPress?(): void;
  }): void {
    // What is left in `texts` is the dialog's own test ID, title and message; the button has a
    // test ID of its own.
    const { buttonID, buttonText, onPress, ...texts } = dialog;
    this.dialogDelegate.show({
      ...texts,
      icon: Images.EGG_MAN_DELETE,
      showCloseButton: false,
      closeOnTouchOutside: false,
      buttonList: [
        {
          testID: buttonID,
          text: buttonText,
          type: "save" as const,
          onPress: () => {
            // Dismissing comes first, because a callback that shows another dialog at once would
            // otherwise see that one closed.
            this.dialogDelegate.dismiss();
            onPress?.();
          },
        },
      ],
    });
  }
}
