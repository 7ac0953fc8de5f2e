/*
 * Tells a learner whose microphone is refused how to allow it. In a browser a notice with one
 * closing button is all there is; elsewhere a confirmation offers to open the settings. The
 * dialogs come from the delegate given to the constructor.
 */
import { Platform } from "@/core/config/Platform";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { reportFailure } from "@/core/utils/reportFailure";
import { recorder } from "@/platform/recorder";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { speakStrings } from "../speakStrings";

/** Leads a learner who once refused the microphone to the place where it can be allowed. */
export class PermissionGoSettingDelegate {
  constructor(
    private readonly dialogDelegate: Pick<DialogDelegate, "showCustomDialog" | "confirm" | "dismiss">,
  ) {}

  /**
   * An arrow property, so that it keeps its `this` when handed over as a bare callback, as
   * `SpeakingQuestion` does with `onRefused`.
   */
  readonly showSetting = (): void => {
    const notice = {
      testID: "FAILED_DIALOG",
      icon: Images.EGG_MAN_DELETE,
      title: speakStrings.microphoneTitle,
    };
    if (Platform.OS === "web") {
      this.dialogDelegate.showCustomDialog({
        ...notice,
        message: speakStrings.microphoneInBrowser,
        closeOnTouchOutside: true,
        buttonList: [
          {
            testID: "CANCEL_BTN",
            text: strings.OK,
            type: "cancel",
            onPress: () => this.dialogDelegate.dismiss(),
          },
        ],
      });
      // Without this return the settings dialog would open on the web as well.
      return;
    }
    this.dialogDelegate.confirm({
      ...notice,
      message: speakStrings.microphoneInSettings,
      answer: speakStrings.openSettings,
      // A failure to open the settings is reported here, so the promise doesn't end in an
      // unhandled rejection.
      onConfirm: () =>
        recorder.openSettings().catch((failure) => reportFailure(failure, "Microphone settings")),
    });
  };
}
