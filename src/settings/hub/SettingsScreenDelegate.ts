/*
 * Changes the video setting kept on this device and offers a restart.
 */
import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { strings } from "@/core/strings/strings";
import { reportFailure } from "@/core/utils/reportFailure";
import { updates } from "@/platform/updates";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";

export class SettingsScreenDelegate {
  constructor(private readonly screen: OpenScreen) {}

  /** Belongs to this device, and holds from the next start on. */
  toggleOptimizeLoadVideo = (value: boolean): void => {
    // The store is written before the save action is published, so whoever handles that action
    // finds the new value. Both come before the question, so refusing the restart doesn't undo the
    // change.
    runInAction(() => {
      this.screen.rootStore.settingLocalStore.data.optimizeLoadVideo = value;
    });
    this.screen.eventBus.publish(createAction(ActionType.SETTING_LOCAL_SAVE));
    this.screen.dialogDelegate.confirm({
      message: strings.noti_restart,
      refusal: strings.notNow,
      refusalID: "CLOSE_DIALOG_BTN",
      answer: strings.RestartApp,
      // A failed restart is reported, and the changed setting stays.
      onConfirm: () => updates.restart().catch((failure) => reportFailure(failure, "Restart")),
    });
  };
}
