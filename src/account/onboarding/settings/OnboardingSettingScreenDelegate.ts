import { runInAction } from "mobx";
import { languageTable } from "@/core/config/languageTable";
import type { OnboardingSetting } from "@/state/onboarding/ObservableOnboardingSettingStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { onboardingStrings } from "../onboardingStrings";
import type { StartLearningDelegate } from "../StartLearningDelegate";
import type { ObservableSettingOnboardingScreen } from "./ObservableSettingOnboardingScreen";

type Choices = Pick<
  ObservableSettingOnboardingScreen,
  "languageCode" | "translationCode" | "level" | "goalId"
>;

export class OnboardingSettingScreenDelegate {
  constructor(
    private readonly observableScreen: ObservableSettingOnboardingScreen,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly startLearningDelegate: StartLearningDelegate,
    private readonly setting: OnboardingSetting | undefined,
  ) {}

  get isLoading(): boolean {
    return this.startLearningDelegate.isStarting;
  }

  choose = (choices: Partial<Choices>): void =>
    runInAction(() => {
      Object.assign(this.observableScreen, choices);
    });

  chooseLanguage = (): void => this.showLanguages("languageCode", onboardingStrings.iLearn);

  chooseOwnLanguage = (): void => this.showLanguages("translationCode", onboardingStrings.iSpeak);

  save = (): void => {
    const { languageCode, translationCode, level, goalId } = this.observableScreen;
    this.startLearningDelegate.handleLanguageSetting({
      ...this.setting,
      languageCode,
      translationCode,
      level,
      goalId,
    });
  };

  private showLanguages(field: "languageCode" | "translationCode", title: string): void {
    const items = languageTable.map(({ code, globalName }) => {
      const onPress = () => {
        this.navigatorDelegate.dismissLightBox();
        this.choose({ [field]: code });
      };
      return [code, { testID: `LANGUAGE_${code}`, text: globalName, onPress }] as const;
    });
    const selectedIds = [this.observableScreen[field]];
    this.navigatorDelegate.showSelectionMenu({ title, items: new Map(items), selectedIds });
  }
}
