import { when } from "mobx";
import type { ReactElement } from "react";
import type { Failure } from "@/core/actions/Failure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import type { NavigatorDelegate } from "../containers/NavigatorDelegate";
import type { DialogRecord } from "../dialogs/records/DialogRecord";
import type { ObservableLightBox } from "../models/ObservableLightBox";
import { delegateStrings } from "./delegateStrings";
import { getFailureMessage } from "./getFailureMessage";
import type { Question } from "./Question";

interface SuccessOptions extends DialogRecord {
  yesText?: string;
  noText?: string;
  /** The screen that reports the success stays open. */
  noExitScreen?: boolean;
}

type DialogName =
  | ScreenName.LIGHT_BOX_DIALOG_SCREEN
  | ScreenName.LIGHT_BOX_CHOICE_DIALOG_SCREEN
  | ScreenName.LIGHT_BOX_NOTIFY_SCREEN;

const CLOSABLE = { showCloseButton: true, closeOnTouchOutside: true } as const;

/** Shows dialogs over a screen. */
export class DialogDelegate {
  private dismissals = 0;
  /** The waiting dialog whose work has not ended, and the light boxes that it was laid over. */
  private waiting?: { id: string | null; below: ReadonlySet<string> };

  constructor(
    private readonly observableLightBox: ObservableLightBox,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  /** To say that something is under way, take `showWaiting`. */
  show(dialog: DialogRecord): void {
    this.open(ScreenName.LIGHT_BOX_DIALOG_SCREEN, dialog);
  }

  /**
   * Closes the open light box. What opens the next one or moves screens belongs in `then`, which runs once it has
   * gone, and at once when none is open.
   */
  dismiss(then?: () => void): void {
    this.dismissals++;
    this.navigatorDelegate.dismissLightBox(then);
  }

  /**
   * Says that something is under way, until `endWaiting`. The learner may close it sooner, which calls `onLeave`;
   * the work goes on.
   */
  showWaiting(message: string, onLeave?: () => void): void {
    this.endWaiting();
    const below = new Set(this.observableLightBox.mountedIds);
    const onClose = () => {
      if (this.waiting === waiting) onLeave?.();
    };
    this.show({ message, isWaiting: true, showCloseButton: true, onClose });
    const waiting = { id: this.observableLightBox.componentId, below };
    this.waiting = waiting;
  }

  /**
   * Closes the waiting dialog, and nothing that was opened since. `then` runs once all of that has gone, so that a late
   * answer does not break into another dialog.
   */
  endWaiting(then?: () => void): void {
    const { waiting, observableLightBox } = this;
    this.waiting = undefined;
    if (waiting?.id) this.navigatorDelegate.withdrawLightBox(waiting.id);
    if (!then) return;
    if (waiting) when(() => [...observableLightBox.mountedIds].every((id) => waiting.below.has(id)), then);
    else then();
  }

  /** Asks a question with two answers. */
  confirm({
    answer,
    answerID = "OKAY_BTN",
    onConfirm,
    isDestructive = false,
    isDiscouraged = false,
    refusal = strings.Cancel,
    refusalID = "CANCEL_BTN",
    onRefuse,
    ...dialog
  }: Question): void {
    const choose = (then?: () => void) => () => this.dismiss(then);
    const [answerType, deleteType, refusalType] = isDiscouraged
      ? (["cancel", "deleteText", "save"] as const)
      : (["save", "delete", "cancel"] as const);
    this.showChoiceDialog({
      closeOnTouchOutside: true,
      ...dialog,
      buttonList: [
        { testID: refusalID, text: refusal, type: refusalType, onPress: choose(onRefuse) },
        {
          testID: answerID,
          text: answer,
          type: isDestructive ? deleteType : answerType,
          onPress: choose(onConfirm),
        },
      ],
    });
  }

  /** Says what went wrong in the learner's words. What somebody cancelled is no failure. */
  showFailedDialog(failure: Failure, { title }: { title?: string } = {}): void {
    if (failure.errorCode === ErrorCode.GENERAL__CANCELLED) return;
    this.show({
      ...CLOSABLE,
      testID: "FAILED_DIALOG",
      title: title ?? strings.Something_went_wrong_please,
      message: getFailureMessage(failure),
    });
  }

  showSavingDialog(onLeave?: () => void): void {
    this.showWaiting(delegateStrings.saving, onLeave);
  }

  showSaveFailedDialog(failure: Failure, message?: string): void {
    const shown = message ? { error: { message } } : failure;
    if (failure.errorCode !== ErrorCode.GENERAL__CANCELLED)
      this.showFailedDialog(shown, { title: strings.SAVE_FAILED });
  }

  showSaveSucceededDialog(message: string = strings.Saved): void {
    this.show({
      ...CLOSABLE,
      testID: "SUCCESS_DIALOG",
      icon: Images.CHECKED_ICON,
      message,
    });
  }

  /** Asks how to go on after a success: close the dialog, or leave the screen as well. */
  showSuccessDialog({ yesText, noText, noExitScreen = false, ...dialog }: SuccessOptions = {}): void {
    this.show({
      testID: "SUCCESS_DIALOG",
      icon: Images.WONDER,
      showCloseButton: false,
      closeOnTouchOutside: true,
      buttonList: [
        {
          testID: "CLOSE_DIALOG_BTN",
          text: noText ?? strings.Cancel,
          type: "cancel",
          onPress: () => this.dismiss(),
        },
        {
          testID: "OKAY_BTN",
          text: yesText ?? strings.Learn_now,
          type: "save",
          onPress: () =>
            this.dismiss(noExitScreen ? undefined : () => this.navigatorDelegate.dismissScreen()),
        },
      ],
      ...dialog,
      message: dialog.message || strings.Success,
    });
  }

  showChoiceDialog(dialog: DialogRecord): void {
    this.open(ScreenName.LIGHT_BOX_CHOICE_DIALOG_SCREEN, dialog);
  }

  showNotifyDialog(dialog: DialogRecord): void {
    this.open(ScreenName.LIGHT_BOX_NOTIFY_SCREEN, dialog);
  }

  /** Like `show`, for a question with answers of its own. */
  showCustomDialog(dialog: DialogRecord): void {
    this.show({ testID: "CUSTOM_DIALOG", ...dialog });
  }

  /** A dialog around a body of the caller's own: `mainElem`. */
  showInput(dialog: DialogRecord & { mainElem: ReactElement }): void {
    this.open(ScreenName.LIGHT_BOX_CHOICE_DIALOG_SCREEN, dialog);
  }

  private open(name: DialogName, dialog: DialogRecord): void {
    this.observableLightBox.dialog = this.answerOnce(dialog);
    this.navigatorDelegate.showLightBox(name);
  }

  /** A dialog is drawn for a moment longer after a button has dismissed it. Presses in that time do not count. */
  private answerOnce(dialog: DialogRecord): DialogRecord {
    if (!dialog.buttonList) return dialog;
    let isAnswered = false;
    const guard = (onPress: () => void) => () => {
      if (isAnswered) return;
      const before = this.dismissals;
      onPress();
      isAnswered = this.dismissals > before;
    };
    const buttonList = dialog.buttonList.map((button) =>
      button.onPress ? { ...button, onPress: guard(button.onPress) } : button,
    );
    return { ...dialog, buttonList };
  }
}
