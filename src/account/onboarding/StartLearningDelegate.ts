import { observable, runInAction } from "mobx";
import type { Failure } from "@/core/actions/Failure";
import { languageTable } from "@/core/config/languageTable";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { RootStores } from "@/core/store/RootStores";
import { DisplayLanguageDelegate } from "@/state/display-language/DisplayLanguageDelegate";
import type { OnboardingSetting } from "@/state/onboarding/ObservableOnboardingSettingStore";
import { parseClockTime } from "@/state/reminders/parseClockTime";
import { AddSetDelegate } from "@/state/set/AddSetDelegate";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import type { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import { AuthDelegate } from "../AuthDelegate";
import { accountStrings } from "../accountStrings";
import { SetListDelegate } from "../SetListDelegate";
import { UserSettingDelegate } from "../UserSettingDelegate";

type Stores = Pick<RootStores, "userStore" | "networkStore" | "onboardingSettingStore">;

/** Who has answered questions may read that their word book is being made. */
const READING_TIME = 1000;

/**
 * Turns the first answers into a word book, and opens the tabs. Whoever has no account yet gets a guest's, which
 * they may name later; after a failure the next try goes on with it.
 */
export class StartLearningDelegate {
  @observable accessor isStarting = false;
  private readonly authDelegate: AuthDelegate;
  private readonly displayLanguageDelegate: DisplayLanguageDelegate;
  private readonly userSettingDelegate: UserSettingDelegate;
  private readonly addSetDelegate: AddSetDelegate;
  private readonly setListDelegate: SetListDelegate;

  constructor(
    private readonly eventBus: EventBus,
    private readonly stores: Stores,
    navigatorDelegate: NavigatorDelegate,
    private readonly rootScreenDelegate: RootScreenDelegate,
    private readonly dialogs: RequestDialogs,
  ) {
    const { userStore, networkStore } = stores;
    this.authDelegate = new AuthDelegate(eventBus);
    this.displayLanguageDelegate = new DisplayLanguageDelegate(eventBus, userStore, navigatorDelegate);
    this.userSettingDelegate = new UserSettingDelegate(eventBus);
    this.addSetDelegate = new AddSetDelegate(eventBus, userStore);
    this.setListDelegate = new SetListDelegate(eventBus, networkStore);
  }

  handleLanguageSetting(setting: OnboardingSetting = {}): void {
    if (this.isStarting) return;
    this.setStarting(true);
    this.dialogs.showWaiting(accountStrings.startingAsGuest);
    const setUp = () => this.setUp(setting);
    if (this.stores.userStore.currentUser) {
      setUp();
      return;
    }
    this.authDelegate.signInAsGuest({
      onSignInAsGuestSucceeded: () => {
        this.displayLanguageDelegate.saveToAccount();
        setUp();
      },
      onSignInAsGuestFailed: this.fail,
    });
  }

  private setUp(setting: OnboardingSetting): void {
    const { languageCode = "en", translationCode } = setting;
    this.saveSettings(setting);
    const fullName = languageTable.find(({ code }) => code === languageCode)?.name ?? languageCode;
    const callbacks = {
      onSaveSucceeded: () => this.open(setting),
      onSaveFailed: this.fail,
    };
    const ownLanguage = translationCode || this.stores.networkStore.langNativeCode || "vi";
    this.addSetDelegate.saveAdd({ languageCode, fullName }, callbacks, ownLanguage);
  }

  private saveSettings({ translationCode, goalId, reminded, ...answers }: OnboardingSetting): void {
    if (translationCode)
      this.userSettingDelegate.saveUserSetting({ ...answers, langNativeCode: translationCode });
    const time = parseClockTime(reminded ?? "");
    void saveUserSettings(this.eventBus, {
      [UserExtraDataName.USER_COMPLETED_ONBOARD]: true,
      [UserExtraDataName.USER_GOAL_ID]: goalId,
      [UserExtraDataName.GLOBAL_REMINDER]: time && { reminderEnabled: true, ...time },
    });
  }

  private open(setting: OnboardingSetting): void {
    const { userStore, onboardingSettingStore } = this.stores;
    const { translationCode } = setting;
    if (translationCode)
      runInAction(() => {
        // Saved once: a later sign-in must not write it over what was chosen since.
        onboardingSettingStore.onboardingSetting = {
          ...setting,
          translationCode: "",
          translationCodeToTracking: translationCode,
        };
      });
    this.setListDelegate.enter(userStore.existingCurrentUser, () => {
      const openTabs = () =>
        this.rootScreenDelegate.setRootToTabBasedScreen(onboardingSettingStore.firstMaterial);
      setTimeout(() => this.dialogs.showEnd(openTabs), translationCode ? READING_TIME : 0);
    });
  }

  private readonly fail = (failure: Failure): void => {
    this.setStarting(false);
    this.dialogs.showFailure(failure);
  };

  private setStarting(isStarting: boolean): void {
    runInAction(() => {
      this.isStarting = isStarting;
    });
  }
}
