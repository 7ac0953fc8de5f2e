/*
 * Shows a dialog about the refused microphone. On a device it offers a button that opens the
 * settings; in a browser it only explains what to do, with a single button to close it.
 */
import { Platform } from "@/core/config/Platform";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { reportFailure } from "@/core/utils/reportFailure";
import { recorder } from "@/platform/recorder";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { LightBoxDialogIds } from "@/ui-framework/dialogs/LightBoxDialogIds";
import type { DialogButtonRecord } from "@/ui-framework/dialogs/records/DialogButtonRecord";
import { speakStrings } from "../speakStrings";

/** Leads a learner who once refused the microphone to the place where it can be allowed. */
export class PermissionGoSettingDelegate {
  constructor(private readonly dialogDelegate: Pick<DialogDelegate, "showCustomDialog" | "dismiss">) {}

  /**
   * An arrow property, so it can be passed on as a callback without losing "this".
   */
  readonly showSetting = (): void => {
    const isBrowser = Platform.OS === "web";
    const openSettings: DialogButtonRecord = {
      testID: LightBoxDialogIds.OKAY_BTN,
      text: speakStrings.openSettings,
      type: "save",
      onPress: () => {
        // The dialog goes away before the settings open, so the learner doesn't come back to it.
        this.dialogDelegate.dismiss();
        // Nobody waits for this promise, so a failure is reported here; otherwise it would be an
        // unhandled rejection.
        recorder.openSettings().catch((failure) => reportFailure(failure, "Microphone settings"));
      },
    };
    // The only button in a browser, hence "OK" there; beside the settings button it reads
    // "Cancel".
    const close: DialogButtonRecord = {
      testID: LightBoxDialogIds.CANCEL_BTN,
      text: isBrowser ? strings.OK : strings.Cancel,
      type: "cancel",
      onPress: () => this.dialogDelegate.dismiss(),
    };
    this.dialogDelegate.showCustomDialog({
      testID: LightBoxDialogIds.FAILED_DIALOG,
      icon: Images.EGG_MAN_DELETE,
      title: speakStrings.microphoneTitle,
      message: isBrowser ? speakStrings.microphoneInBrowser : speakStrings.microphoneInSettings,
      showCloseButton: false,
      closeOnTouchOutside: true,
      buttonList: isBrowser ? [close] : [close, openSettings],
    });
  };
}
