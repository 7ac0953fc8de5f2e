import type { RequestDialogs } from "@/account/forms/RequestDialogs";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { strings } from "@/core/strings/strings";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import { delegateStrings } from "@/ui-framework/delegates/delegateStrings";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";

export class DataSharingScreenDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly userStore: Pick<ObservableUserStore, "currentUser">,
    private readonly dialogs: RequestDialogs,
  ) {}

  get optedIn(): boolean {
    return this.userStore.currentUser?.globalDataSharing === true;
  }

  toggle = (): void => {
    const extraData = [{ dataName: UserExtraDataName.GLOBAL_DATA_SHARING, dataValue: !this.optedIn }];
    this.eventBus.pubsub(
      createAction(ActionType.USER__EDIT, { user: { extraData } }),
      group(
        on(ActionType.USER__EDITING, () => this.dialogs.showWaiting(delegateStrings.saving)),
        // The page itself shows the new choice.
        once(ActionType.USER__EDIT_SUCCEEDED, () => this.dialogs.dismiss()),
        once<Failure>(ActionType.USER__EDIT_FAILED, (failure) =>
          this.dialogs.showFailure(failure, strings.SAVE_FAILED),
        ),
      ),
    );
  };
}
