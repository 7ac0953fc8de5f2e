import { runInAction } from "mobx";
import type { RootStores } from "@/core/store/RootStores";
import { reportFailure } from "@/core/utils/reportFailure";
import type { OnboardingSetting } from "@/state/onboarding/ObservableOnboardingSettingStore";
import { NativeLanguageSettingDelegate } from "@/state/settings/NativeLanguageSettingDelegate";
import { showLanguageMenu } from "@/state/settings/showLanguageMenu";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { firstChoices } from "../firstChoices";
import { onboardingStrings } from "../onboardingStrings";
import type { StartLearningDelegate } from "../StartLearningDelegate";
import type { ObservableSettingOnboardingScreen } from "./ObservableSettingOnboardingScreen";

type Choices = Pick<
  ObservableSettingOnboardingScreen,
  "languageCode" | "translationCode" | "level" | "goalId"
>;

type Stores = Pick<RootStores, "userStore" | "networkStore" | "setStore" | "onboardingSettingStore">;

export class OnboardingSettingScreenDelegate {
  /** With the answers that this screen doesn't show. */
  private setting: OnboardingSetting | undefined;

  constructor(
    private readonly observableScreen: ObservableSettingOnboardingScreen,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly startLearningDelegate: StartLearningDelegate,
    private readonly stores: Stores,
  ) {
    this.setting = stores.onboardingSettingStore.onboardingSetting;
  }

  get isLoading(): boolean {
    return this.startLearningDelegate.isStarting;
  }

  /** Empty where only the learner can tell. */
  get ownLanguage(): string {
    const { languageCode, translationCode } = this.observableScreen;
    return translationCode || (new NativeLanguageSettingDelegate(this.stores).find(languageCode) ?? "");
  }

  /** Goes on with what was chosen before the app was closed, unless it has been answered anew. */
  restore = (): void => {
    if (this.setting) this.keep();
    else
      firstChoices.get(this.userId).then(
        (kept) => {
          if (!kept) return;
          this.setting = kept;
          const { languageCode, translationCode, level, goalId } = kept;
          this.change({ languageCode, translationCode, level, goalId });
        },
        (failure) => reportFailure(failure, "First choices"),
      );
  };

  choose = (choices: Partial<Choices>): void => {
    this.change(choices);
    this.keep();
  };

  chooseLanguage = (): void => this.showLanguages("languageCode", onboardingStrings.iLearn);

  chooseOwnLanguage = (): void => this.showLanguages("translationCode", onboardingStrings.iSpeak);

  save = (): void =>
    this.startLearningDelegate.setUpAccount({ ...this.choices, translationCode: this.ownLanguage });

  private get userId(): string {
    return this.stores.userStore.existingCurrentUser.userId;
  }

  private get choices(): OnboardingSetting {
    const { languageCode, translationCode, level, goalId } = this.observableScreen;
    return { ...this.setting, languageCode, translationCode, level, goalId };
  }

  private keep(): void {
    void firstChoices.keep(this.userId, this.choices);
  }

  private change(choices: Partial<Choices>): void {
    runInAction(() => {
      Object.assign(this.observableScreen, choices);
    });
  }

  private showLanguages(field: "languageCode" | "translationCode", title: string): void {
    const current = field === "languageCode" ? this.observableScreen.languageCode : this.ownLanguage;
    showLanguageMenu(this.navigatorDelegate, title, current, (code) => this.choose({ [field]: code }));
  }
}
