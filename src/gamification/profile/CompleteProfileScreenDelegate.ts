import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { CoinActivity } from "@/core/enums/CoinActivity";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { once } from "@/core/events/once";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";
import { coinStrings } from "../coins/coinStrings";
import type { ObservableCompleteProfileScreen } from "./ObservableCompleteProfileScreen";

export class CompleteProfileScreenDelegate {
  constructor(
    private readonly observableScreen: ObservableCompleteProfileScreen,
    private readonly eventBus: EventBus,
    private readonly userStore: ObservableUserStore,
    private readonly dialogDelegate: DialogDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  readonly change = (
    changes: Partial<Pick<ObservableCompleteProfileScreen, "displayName" | "birthYear" | "typeLearning">>,
  ): void => runInAction(() => void Object.assign(this.observableScreen, changes));

  readonly save = (): void => {
    const { observableScreen } = this;
    if (!observableScreen.isComplete || observableScreen.isSaving) return;
    this.setSaving(true);
    const { displayName, birthYear, typeLearning } = observableScreen;
    const extraData = [
      { dataName: UserExtraDataName.USER_BIRTH_YEAR, dataValue: Number(birthYear) },
      { dataName: UserExtraDataName.USER_TYPE_LEARNING, dataValue: typeLearning },
    ];
    this.eventBus.pubsub(
      createAction(ActionType.USER__EDIT, { user: { displayName: displayName.trim(), extraData } }),
      group(
        once(ActionType.USER__EDIT_SUCCEEDED, this.onSaved),
        once(ActionType.USER__EDIT_FAILED, (failure: Failure) => {
          this.setSaving(false);
          this.dialogDelegate.showSaveFailedDialog(failure);
        }),
      ),
    );
  };

  private readonly onSaved = (): void => {
    this.setSaving(false);
    const close = () => this.navigatorDelegate.dismissScreen();
    if (this.userStore.currentUser?.userCompletedProfile) {
      close();
      return;
    }
    // The gift fetches its coins, and then notes that the profile is complete.
    const { profileDone, profileGift } = coinStrings;
    this.dialogDelegate.showGiftLightBox(CoinActivity.FILL_UP_PROFILE, profileDone, profileGift, close);
  };

  private setSaving(isSaving: boolean): void {
    runInAction(() => {
      this.observableScreen.isSaving = isSaving;
    });
  }
}
