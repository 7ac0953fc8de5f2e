/*
 * Holds the answers of the profile form and saves them. The model starts from the user's data and
 * derives from the answers whether they may be sent. The delegate changes the model, sends the
 * edit over the event bus and then either closes the screen or opens the gift. The isSaving flag
 * spans the request and keeps a second one from starting.
 */
import { computed, observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { get } from "@/core/config/remoteSettings";
import { CoinActivity } from "@/core/enums/CoinActivity";
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { toSettingRows } from "@/state/settings/saveUserSettings";
import type { ObservableUser } from "@/state/user/ObservableUser";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { coinStrings } from "../coins/coinStrings";

const OLDEST = 1900;
const DEFAULT_YEAR = "2000";

export class ObservableCompleteProfileScreen extends ObservableScreen {
  @observable accessor displayName: string;
  @observable accessor birthYear: string;
  /** What the learner learns for. */
  @observable accessor typeLearning: string;
  @observable accessor isSaving = false;

  constructor(user: ObservableUser | undefined) {
    super();
    this.displayName = user?.displayName ?? "";
    // Chained with "||" so that a stored 0 or an empty value also falls through, first to the
    // remote setting and then to 2000.
    this.birthYear = String(user?.userBirthYear || get("defaultAgeProfile") || DEFAULT_YEAR);
    this.typeLearning = user?.userTypeLearning ?? "";
  }

  @computed get isYearRight(): boolean {
    const year = Number(this.birthYear);
    // The pattern is needed because Number alone would read "02e3" as 2000. The bounds are
    // inclusive: 1900 and the current year pass, 1899 does not.
    return /^\d{4}$/.test(this.birthYear) && year >= OLDEST && year <= new Date().getFullYear();
  }

  @computed get isComplete(): boolean {
    // A name of spaces alone doesn't count, in keeping with the trimming in save.
    return this.displayName.trim() !== "" && this.isYearRight && this.typeLearning !== "";
  }
}

export class CompleteProfileScreenDelegate {
  constructor(private readonly screen: OpenScreen<object, ObservableCompleteProfileScreen>) {}

  /**
   * One action for all the keys passed, so observers never see half of a change.
   */
  readonly change = (
    changes: Partial<Pick<ObservableCompleteProfileScreen, "displayName" | "birthYear" | "typeLearning">>,
  ): void => runInAction(() => void Object.assign(this.screen.observableScreen, changes));

  readonly save = async (): Promise<void> => {
    const { dialogDelegate, eventBus, observableScreen } = this.screen;
    if (!observableScreen.isComplete || observableScreen.isSaving) return;
    // Set before the first await, so a second quick press already finds it and returns.
    this.setSaving(true);
    const { displayName, birthYear, typeLearning } = observableScreen;
    const extraData = toSettingRows({
      [UserExtraDataName.USER_BIRTH_YEAR]: Number(birthYear),
      [UserExtraDataName.USER_TYPE_LEARNING]: typeLearning,
    });
    try {
      await eventBus.request(ActionType.USER__EDIT, {
        user: { displayName: displayName.trim(), extraData },
      });
    } catch (caught) {
      // Only the flag is reset. The answers stay in the form, and the learner can press save
      // again.
      this.setSaving(false);
      dialogDelegate.showSaveFailedDialog(toFailure(caught));
      return;
    }
    // Outside the try, so that an error while closing or opening the gift isn't reported as a
    // failed save.
    this.onSaved();
  };

  private onSaved(): void {
    this.setSaving(false);
    const { navigatorDelegate, rootStore } = this.screen;
    const onClose = () => navigatorDelegate.dismissScreen();
    // Someone who has completed the profile before gets no second gift; the screen just closes.
    if (rootStore.userStore.settings.userCompletedProfile) {
      onClose();
      return;
    }
    // The gift fetches its coins, and then notes that the profile is complete.
    const { profileDone: title, profileGift: description } = coinStrings;
    const coinActivity = CoinActivity.FILL_UP_PROFILE;
    // The dismissal is handed over as onClose, so this screen isn't closed here but when the gift
    // calls back.
    navigatorDelegate.showLightBox(ScreenName.GIFT_LIGHT_BOX_SCREEN, {
      coinActivity,
      title,
      description,
      onClose,
    });
  }

  private setSaving(isSaving: boolean): void {
    // The code after an await no longer runs inside a MobX action, so each write needs one of its
    // own.
    runInAction(() => {
      this.screen.observableScreen.isSaving = isSaving;
    });
  }
}
