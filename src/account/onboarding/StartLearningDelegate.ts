import { observable, runInAction } from "mobx";
import { toFailure } from "@/core/actions/toFailure";
import { config } from "@/core/config/config";
import { languageTable } from "@/core/config/languageTable";
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { DisplayLanguageDelegate } from "@/state/display-language/DisplayLanguageDelegate";
import type { OnboardingSetting } from "@/state/onboarding/ObservableOnboardingSettingStore";
import { parseClockTime } from "@/state/reminders/clockTime";
import { AddSetDelegate } from "@/state/set/AddSetDelegate";
import { NativeLanguageSettingDelegate } from "@/state/settings/NativeLanguageSettingDelegate";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import { languageStrings, showLanguageMenu } from "@/state/settings/showLanguageMenu";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import { AuthDelegate } from "../AuthDelegate";
import { accountStrings } from "../accountStrings";
import { SetListDelegate } from "../SetListDelegate";
import { UserSettingDelegate } from "../UserSettingDelegate";
import { TAUGHT } from "./chat/chatScript";
import { firstChoices } from "./firstChoices";

/** Who has answered questions may read that their word book is being made. */
const READING_TIME = 1000;

/** One answer is for both daily reminders. Who was not asked keeps the defaults. */
function getReminderSettings({ reminded = "", refusesReminder }: OnboardingSetting) {
  const { defaultGlobalReminder, defaultNotification } = config.user;
  const time = parseClockTime(reminded);
  if (!time && !refusesReminder) return undefined;
  return {
    [UserExtraDataName.GLOBAL_REMINDER]: {
      ...defaultGlobalReminder,
      ...time,
      reminderEnabled: Boolean(time),
    },
    [UserExtraDataName.USER_NOTIFICATION]: {
      reminderMeAt: time ? reminded : defaultNotification.reminderMeAt,
      dailyTrainingReminder: Boolean(time),
    },
  };
}

/** Turns the first answers into a word book, and opens the tabs. */
export class StartLearningDelegate {
  @observable accessor isStarting = false;
  private readonly authDelegate: AuthDelegate;
  private readonly displayLanguageDelegate: DisplayLanguageDelegate;
  private readonly userSettingDelegate: UserSettingDelegate;
  private readonly addSetDelegate: AddSetDelegate;
  private readonly setListDelegate: SetListDelegate;
  private readonly rootScreenDelegate: RootScreenDelegate;
  private readonly dialogs: RequestDialogs;

  constructor(private readonly screen: ScreenTools<object>) {
    const { eventBus, rootStore, dialogDelegate } = screen;
    this.authDelegate = new AuthDelegate(eventBus);
    this.displayLanguageDelegate = new DisplayLanguageDelegate(screen);
    this.userSettingDelegate = new UserSettingDelegate(eventBus);
    this.addSetDelegate = new AddSetDelegate(screen);
    this.setListDelegate = new SetListDelegate(eventBus, rootStore);
    this.rootScreenDelegate = new RootScreenDelegate(rootStore.themeStore);
    this.dialogs = new RequestDialogs(dialogDelegate);
  }

  /** For the account that is signed in. */
  setUpAccount(setting: OnboardingSetting): void {
    void this.start(setting, true);
  }

  /** For whoever has no account yet: they get a guest's, which they may name later. */
  handleLanguageSetting(setting: OnboardingSetting = {}): void {
    void this.start(setting, this.isOwnGuest);
  }

  /** After a failure the next try goes on with the same guest. Any other account is not this learner's. */
  private get isOwnGuest(): boolean {
    const { userStore, onboardingSettingStore } = this.screen.rootStore;
    const { guestId } = onboardingSettingStore;
    return guestId !== undefined && guestId === userStore.currentUser?.userId;
  }

  private async start(setting: OnboardingSetting, hasAccount: boolean): Promise<void> {
    if (this.isStarting) return;
    const { rootStore, navigatorDelegate } = this.screen;
    const ownLanguage =
      setting.translationCode || new NativeLanguageSettingDelegate(rootStore).find(setting.languageCode);
    if (!ownLanguage) {
      showLanguageMenu(navigatorDelegate, languageStrings.askOwn, undefined, (translationCode) =>
        this.start({ ...setting, translationCode }, hasAccount),
      );
      return;
    }
    this.setStarting(true);
    this.dialogs.showWaiting(accountStrings.startingAsGuest);
    try {
      if (!hasAccount) await this.signInAsGuest();
      const saving = this.saveSettings(setting);
      await this.addSet(ownLanguage, setting.languageCode);
      // The first tab would ask for the learner's language again as long as the answer is not stored.
      await saving.catch(() => {});
    } catch (caught) {
      this.setStarting(false);
      this.dialogs.showFailure(toFailure(caught));
      return;
    }
    await this.open(setting);
  }

  private async signInAsGuest(): Promise<void> {
    const { user } = await this.authDelegate.signInAsGuest();
    this.screen.rootStore.onboardingSettingStore.guestId = user.userId;
    this.displayLanguageDelegate.saveToAccount();
  }

  private addSet(ownLanguage: string, languageCode = "en"): Promise<void> {
    const fullName = languageTable.find(({ code }) => code === languageCode)?.name ?? languageCode;
    return this.addSetDelegate.saveAdd({ languageCode, fullName }, ownLanguage);
  }

  private saveSettings(setting: OnboardingSetting): Promise<unknown> {
    const { translationCode, goalId, ...answers } = setting;
    if (translationCode)
      this.userSettingDelegate.saveUserSetting({ ...answers, langNativeCode: translationCode });
    return saveUserSettings(this.screen.eventBus, {
      [UserExtraDataName.USER_COMPLETED_ONBOARD]: true,
      [UserExtraDataName.OWN_LANGUAGE_ASKED]: translationCode ? true : undefined,
      [UserExtraDataName.USER_GOAL_ID]: goalId,
      // Whoever has said what they like best gets all topics, and is not asked for them on another day.
      [UserExtraDataName.USER_FAVORITE_TOPIC]: answers.typeLearning ? [] : undefined,
      ...getReminderSettings(setting),
    });
  }

  private async open(setting: OnboardingSetting): Promise<void> {
    const { userStore, onboardingSettingStore } = this.screen.rootStore;
    const { translationCode, languageCode = TAUGHT } = setting;
    // All material is in one language. Whoever learns another one begins with words of their own.
    const { firstMaterial = languageCode === TAUGHT ? undefined : ScreenName.MY_LIBRARY_SCREEN } = setting;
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
    await this.setListDelegate.enter(user);
    const openTabs = () => this.rootScreenDelegate.setRootToTabBasedScreen(firstMaterial);
    setTimeout(() => this.dialogs.showEnd(openTabs), translationCode ? READING_TIME : 0);
  }

  private setStarting(isStarting: boolean): void {
    runInAction(() => {
      this.isStarting = isStarting;
    });
  }
}
