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
import { NativeLanguageSettingDelegate } from "@/state/settings/NativeLanguageSettingDelegate";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import { languageStrings, showLanguageMenu } from "@/state/settings/showLanguageMenu";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import type { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import { AuthDelegate } from "../AuthDelegate";
import { accountStrings } from "../accountStrings";
import { SetListDelegate } from "../SetListDelegate";
import { UserSettingDelegate } from "../UserSettingDelegate";
import { firstChoices } from "./firstChoices";

type Stores = Pick<RootStores, "userStore" | "networkStore" | "setStore" | "onboardingSettingStore">;

/** Who has answered questions may read that their word book is being made. */
const READING_TIME = 1000;

/** Turns the first answers into a word book, and opens the tabs. */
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
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly rootScreenDelegate: RootScreenDelegate,
    private readonly dialogs: RequestDialogs,
  ) {
    const { userStore } = stores;
    this.authDelegate = new AuthDelegate(eventBus);
    this.displayLanguageDelegate = new DisplayLanguageDelegate(eventBus, userStore, navigatorDelegate);
    this.userSettingDelegate = new UserSettingDelegate(eventBus);
    this.addSetDelegate = new AddSetDelegate(eventBus, userStore);
    this.setListDelegate = new SetListDelegate(eventBus, stores);
  }

  /** For the account that is signed in. */
  setUpAccount(setting: OnboardingSetting): void {
    this.start(setting, true);
  }

  /** For whoever has no account yet: they get a guest's, which they may name later. */
  handleLanguageSetting(setting: OnboardingSetting = {}): void {
    this.start(setting, this.isOwnGuest);
  }

  /** After a failure the next try goes on with the same guest. Any other account is not this learner's. */
  private get isOwnGuest(): boolean {
    const { userStore, onboardingSettingStore } = this.stores;
    const { guestId } = onboardingSettingStore;
    return guestId !== undefined && guestId === userStore.currentUser?.userId;
  }

  private start(setting: OnboardingSetting, hasAccount: boolean): void {
    if (this.isStarting) return;
    const ownLanguage =
      setting.translationCode || new NativeLanguageSettingDelegate(this.stores).find(setting.languageCode);
    if (!ownLanguage) {
      showLanguageMenu(this.navigatorDelegate, languageStrings.askOwn, undefined, (translationCode) =>
        this.start({ ...setting, translationCode }, hasAccount),
      );
      return;
    }
    this.setStarting(true);
    this.dialogs.showWaiting(accountStrings.startingAsGuest);
    const setUp = () => this.setUp(setting, ownLanguage);
    if (hasAccount) {
      setUp();
      return;
    }
    this.authDelegate.signInAsGuest({
      onSignInAsGuestSucceeded: ({ user }) => {
        this.stores.onboardingSettingStore.guestId = user.userId;
        this.displayLanguageDelegate.saveToAccount();
        setUp();
      },
      onSignInAsGuestFailed: this.fail,
    });
  }

  private setUp(setting: OnboardingSetting, ownLanguage: string): void {
    const { languageCode = "en" } = setting;
    this.saveSettings(setting);
    const fullName = languageTable.find(({ code }) => code === languageCode)?.name ?? languageCode;
    const callbacks = {
      onSaveSucceeded: () => this.open(setting),
      onSaveFailed: this.fail,
    };
    this.addSetDelegate.saveAdd({ languageCode, fullName }, callbacks, ownLanguage);
  }

  private saveSettings({ translationCode, goalId, reminded, ...answers }: OnboardingSetting): void {
    if (translationCode)
      this.userSettingDelegate.saveUserSetting({ ...answers, langNativeCode: translationCode });
    const time = parseClockTime(reminded ?? "");
    void saveUserSettings(this.eventBus, {
      [UserExtraDataName.USER_COMPLETED_ONBOARD]: true,
      [UserExtraDataName.OWN_LANGUAGE_ASKED]: translationCode ? true : undefined,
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
    const user = userStore.existingCurrentUser;
    void firstChoices.forget(user.userId);
    this.setListDelegate.enter(user, () => {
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
