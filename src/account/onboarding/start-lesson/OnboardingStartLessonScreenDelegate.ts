import { observable, runInAction } from "mobx";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableOnboardingSettingStore } from "@/state/onboarding/ObservableOnboardingSettingStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { StartLearningDelegate } from "../StartLearningDelegate";

export class ObservableOnboardingStartLessonScreen extends ObservableScreen {
  @observable accessor step: "offer" | "result" = "offer";
  @observable accessor stars = 0;
}

export class OnboardingStartLessonScreenDelegate {
  constructor(
    private readonly observableScreen: ObservableOnboardingStartLessonScreen,
    private readonly onboardingSettingStore: ObservableOnboardingSettingStore,
    private readonly startLearningDelegate: StartLearningDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly onBackFromLesson: (stars: number) => void,
  ) {}

  get isLoading(): boolean {
    return this.startLearningDelegate.isStarting;
  }

  startLesson = (): void =>
    this.navigatorDelegate.push(ScreenName.COURSE_GAME_SCREEN, {
      courseId: "",
      isDemo: true,
      onDemoPlayed: this.finishLesson,
    });

  private readonly finishLesson = (stars: number): void => {
    runInAction(() => {
      this.observableScreen.stars = stars;
      this.observableScreen.step = "result";
    });
    this.onBackFromLesson(stars);
  };

  skipLesson = (): void => {
    RemoteLogger.logEvent("kest_skip_demo_lesson");
    this.openTabs();
  };

  openTabs = (): void =>
    this.startLearningDelegate.handleLanguageSetting(this.onboardingSettingStore.onboardingSetting);

  /** True keeps the screen open. */
  onBack = (): boolean => this.isLoading;
}
