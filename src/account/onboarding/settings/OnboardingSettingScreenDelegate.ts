import { observable, runInAction } from "mobx";
import { getOwnName, nameLanguage } from "@/core/strings/nameLanguage";
import { reportFailure } from "@/core/utils/reportFailure";
import type { OnboardingSetting } from "@/state/onboarding/ObservableOnboardingSettingStore";
import { NativeLanguageSettingDelegate } from "@/state/settings/NativeLanguageSettingDelegate";
import { showLanguageMenu } from "@/state/settings/showLanguageMenu";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { firstChoices } from "../firstChoices";
import { onboardingStrings } from "../onboardingStrings";
import { StartLearningDelegate } from "../StartLearningDelegate";

/** What a new learner starts with. Answers that were given before are filled in, and what the account knows. */
export class ObservableSettingOnboardingScreen extends ObservableScreen {
  @observable accessor languageCode: string;
  /** Empty until it is chosen. */
  @observable accessor translationCode: string;
  /** The alias of a level. */
  @observable accessor level: string;
  @observable accessor goalId: number;

  constructor(
    known: Pick<OnboardingSetting, "level" | "goalId">,
    { languageCode, translationCode, level, goalId }: OnboardingSetting = {},
  ) {
    super();
    this.languageCode = languageCode ?? "en";
    this.translationCode = translationCode ?? "";
    this.level = level ?? known.level ?? "beginner";
    this.goalId = goalId ?? known.goalId ?? 0;
  }
}

type Choices = Pick<
  ObservableSettingOnboardingScreen,
  "languageCode" | "translationCode" | "level" | "goalId"
>;

export class OnboardingSettingScreenDelegate {
  /** With the answers that this screen doesn't show. */
  private setting: OnboardingSetting | undefined;
  private readonly startLearningDelegate: StartLearningDelegate;

  constructor(private readonly screen: OpenScreen<object, ObservableSettingOnboardingScreen>) {
    this.setting = screen.rootStore.onboardingSettingStore.onboardingSetting;
    this.startLearningDelegate = new StartLearningDelegate(screen);
  }

  get isLoading(): boolean {
    return this.startLearningDelegate.isStarting;
  }

  /** Empty where only the learner can tell. */
  get ownLanguage(): string {
    const { languageCode, translationCode } = this.screen.observableScreen;
    return (
      translationCode || (new NativeLanguageSettingDelegate(this.screen.rootStore).find(languageCode) ?? "")
    );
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
    return this.screen.rootStore.userStore.existingCurrentUser.userId;
  }

  private get choices(): OnboardingSetting {
    const { languageCode, translationCode, level, goalId } = this.screen.observableScreen;
    return { ...this.setting, languageCode, translationCode, level, goalId };
  }

  private keep(): void {
    void firstChoices.keep(this.userId, this.choices);
  }

  private change(choices: Partial<Choices>): void {
    runInAction(() => {
      Object.assign(this.screen.observableScreen, choices);
    });
  }

  private showLanguages(field: "languageCode" | "translationCode", title: string): void {
    // A language to learn can't be read yet: it goes by the name that it has in the language of the app.
    const [current, getName] =
      field === "languageCode"
        ? [this.screen.observableScreen.languageCode, nameLanguage]
        : [this.ownLanguage, getOwnName];
    const choose = (code: string) => this.choose({ [field]: code });
    showLanguageMenu(this.screen.navigatorDelegate, title, current, choose, getName);
  }
}
