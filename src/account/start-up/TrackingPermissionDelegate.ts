import { strings } from "@/core/strings/strings";
import { tracking } from "@/platform/tracking";
import { adSource } from "@/state/ads/adSource";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";

/** Says why, before the system asks whether ads may follow the learner. */
export class TrackingPermissionDelegate {
  constructor(private readonly dialogDelegate: DialogDelegate) {}

  /** Nothing depends on the answer, so a failure is ignored. A build without ads has nothing to ask. */
  async showConfirmTracking(): Promise<void> {
    if (!adSource || !(await tracking.canAsk().catch(() => false))) return;
    this.dialogDelegate.showNotifyDialog({
      title: strings.title_popup_request_tracking_ios,
      message: strings.desc_popup_request_tracking_ios,
      closeOnTouchOutside: false,
      buttonList: [
        {
          testID: "OKAY_BTN",
          text: strings.Continue,
          onPress: () => this.dialogDelegate.dismiss(() => tracking.ask().catch(() => {})),
        },
      ],
    });
  }
}
