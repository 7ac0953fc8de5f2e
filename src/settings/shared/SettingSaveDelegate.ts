import type { RequestDialogs } from "@/account/forms/RequestDialogs";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import type { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { strings } from "@/core/strings/strings";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { delegateStrings } from "@/ui-framework/delegates/delegateStrings";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";

/** Keeps a setting of the learner when its screen is left. */
export class SettingSaveDelegate {
  private isSaving = false;

  constructor(
    private readonly eventBus: EventBus,
    private readonly dialogs: RequestDialogs,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  /** Closes the screen once the value is stored. After a failure it stays, with what was chosen. */
  saveAndLeave(dataName: UserExtraDataName, dataValue: unknown, onSaved?: () => void): void {
    if (this.isSaving) return;
    this.isSaving = true;
    this.eventBus.pubsub(
      createAction(ActionType.USER__EDIT, { user: { extraData: [{ dataName, dataValue }] } }),
      group(
        on(ActionType.USER__EDITING, () => this.dialogs.showWaiting(delegateStrings.saving)),
        once(ActionType.USER__EDIT_SUCCEEDED, () => {
          onSaved?.();
          this.dialogs.dismiss();
          this.navigatorDelegate.dismissScreen();
        }),
        once<Failure>(ActionType.USER__EDIT_FAILED, (failure) => {
          this.isSaving = false;
          this.dialogs.showFailure(failure, strings.SAVE_FAILED);
        }),
      ),
    );
  }
}
