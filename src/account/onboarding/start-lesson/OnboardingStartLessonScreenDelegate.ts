import { runInAction } from "mobx";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import type { ObservableOnboardingSettingStore } from "@/state/onboarding/ObservableOnboardingSettingStore";
import type { StartLearningDelegate } from "../StartLearningDelegate";
import type { ObservableOnboardingStartLessonScreen } from "./ObservableOnboardingStartLessonScreen";

export class OnboardingStartLessonScreenDelegate {
  constructor(
    private readonly observableScreen: ObservableOnboardingStartLessonScreen,
    private readonly onboardingSettingStore: ObservableOnboardingSettingStore,
    private readonly startLearningDelegate: StartLearningDelegate,
    private readonly onBackFromLesson: (stars: number) => void,
  ) {}

  get isLoading(): boolean {
    return this.startLearningDelegate.isStarting;
  }

  startLesson = (): void => this.setStep("lesson");

  finishLesson = (stars: number): void => {
    runInAction(() => {
      this.observableScreen.stars = stars;
    });
    this.setStep("result");
    this.onBackFromLesson(stars);
  };

  skipLesson = (): void => {
    RemoteLogger.logEvent("kest_skip_demo_lesson");
    this.openTabs();
  };

  openTabs = (): void => this.startLearningDelegate.start(this.onboardingSettingStore.onboardingSetting);

  /** True keeps the screen open. */
  onBack = (): boolean => {
    if (this.isLoading) return true;
    if (this.observableScreen.step !== "lesson") return false;
    this.setStep("offer");
    return true;
  };

  private setStep(step: ObservableOnboardingStartLessonScreen["step"]): void {
    runInAction(() => {
      this.observableScreen.step = step;
    });
  }
}
