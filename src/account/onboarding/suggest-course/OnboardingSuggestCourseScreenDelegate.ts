import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableOnboardingSettingStore } from "@/state/onboarding/ObservableOnboardingSettingStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { TAUGHT } from "../chat/chatScript";
import type { StartLearningDelegate } from "../StartLearningDelegate";
import type { ObservableOnboardingSuggestCourseScreen } from "./ObservableOnboardingSuggestCourseScreen";

/** Two seconds from 0 to 100. */
const STEP = 5;
const STEP_TIME = 100;

export class OnboardingSuggestCourseScreenDelegate {
  private timer: ReturnType<typeof setInterval> | undefined;

  constructor(
    private readonly observableScreen: ObservableOnboardingSuggestCourseScreen,
    private readonly onboardingSettingStore: ObservableOnboardingSettingStore,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly startLearningDelegate: StartLearningDelegate,
  ) {}

  get isGenerate(): boolean {
    return this.startLearningDelegate.isStarting;
  }

  get isAdvanced(): boolean {
    return this.learnsTaught && this.onboardingSettingStore.onboardingSetting?.level === "advanced";
  }

  get learnsTaught(): boolean {
    return (this.onboardingSettingStore.onboardingSetting?.languageCode ?? TAUGHT) === TAUGHT;
  }

  get isSignUp(): boolean {
    return this.onboardingSettingStore.type === "signup";
  }

  startAnimation = (): void => {
    this.timer = setInterval(() => {
      const percent = Math.min(this.observableScreen.percent + STEP, 100);
      if (percent === 100) this.stopAnimation();
      this.change({ percent, finishLoading: percent === 100 });
    }, STEP_TIME);
  };

  stopAnimation = (): void => clearInterval(this.timer);

  checkItOut = (): void => this.change({ isLoading: false });

  selectVideo = (): void => this.change({ selectedIndex: 0 });

  selectNews = (): void => this.change({ selectedIndex: 1 });

  clickSignup = (): void => {
    if (!this.isSignUp) {
      this.start();
      return;
    }
    this.keepChoice();
    this.navigatorDelegate.push(ScreenName.SIGN_UP_SCREEN);
  };

  start = (): void => {
    this.keepChoice();
    this.startLearningDelegate.handleLanguageSetting(this.onboardingSettingStore.onboardingSetting);
  };

  private keepChoice(): void {
    const wantsNews = this.isAdvanced && this.observableScreen.selectedIndex === 1;
    this.onboardingSettingStore.firstMaterial = wantsNews ? ScreenName.EXPLORE_SCREEN : undefined;
  }

  private change(
    fields: Partial<
      Pick<
        ObservableOnboardingSuggestCourseScreen,
        "isLoading" | "percent" | "finishLoading" | "selectedIndex"
      >
    >,
  ): void {
    runInAction(() => Object.assign(this.observableScreen, fields));
  }
}
