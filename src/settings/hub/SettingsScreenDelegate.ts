import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableSettingLocalStore } from "@/core/store/ObservableSettingLocalStore";
import { strings } from "@/core/strings/strings";
import { reportFailure } from "@/core/utils/reportFailure";
import { updates } from "@/platform/updates";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";

export class SettingsScreenDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly settingLocalStore: ObservableSettingLocalStore,
    private readonly dialogDelegate: DialogDelegate,
  ) {}

  /** Belongs to this device, and holds from the next start on. */
  toggleOptimizeLoadVideo = (value: boolean): void => {
    runInAction(() => {
      this.settingLocalStore.data.optimizeLoadVideo = value;
    });
    this.eventBus.publish(createAction(ActionType.SETTING_LOCAL_SAVE));
    this.dialogDelegate.confirm({
      message: strings.noti_restart,
      refusal: strings.notNow,
      refusalID: "CLOSE_DIALOG_BTN",
      answer: strings.RestartApp,
      onConfirm: () => updates.restart().catch((failure) => reportFailure(failure, "Restart")),
    });
  };
}
