/*
 * Runs the lesson offer: it opens the demo game, takes its stars and leads on to the app. The
 * stars go into the model first and then to the opener's callback. Skipping and finishing share
 * one way out, through StartLearningDelegate, whose progress also serves as the loading state.
 */
import { observable, runInAction } from "mobx";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ScreenName } from "@/core/enums/ScreenName";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { StartLearningDelegate } from "../StartLearningDelegate";

export class ObservableOnboardingStartLessonScreen extends ObservableScreen {
  @observable accessor step: "offer" | "result" = "offer";
  @observable accessor stars = 0;
}

interface Params {
  /** Takes the stars of the lesson. */
  onBackFromLesson(stars: number): void;
}

export class OnboardingStartLessonScreenDelegate {
  private readonly startLearningDelegate: StartLearningDelegate;

  constructor(private readonly screen: OpenScreen<Params, ObservableOnboardingStartLessonScreen>) {
    this.startLearningDelegate = new StartLearningDelegate(screen);
  }

  get isLoading(): boolean {
    return this.startLearningDelegate.isStarting;
  }

  startLesson = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.COURSE_GAME_SCREEN, {
      courseId: "",
      isDemo: true,
      onDemoPlayed: this.finishLesson,
    });

  /**
   * An arrow function, as the game screen gets it as a bare callback and calls it without this
   * object.
   */
  private readonly finishLesson = (stars: number): void => {
    const { observableScreen, passedProps } = this.screen;
    // Both fields change in one action, so no observer sees the result step with the old stars.
    runInAction(() => {
      observableScreen.stars = stars;
      observableScreen.step = "result";
    });
    passedProps.onBackFromLesson(stars);
  };

  skipLesson = (): void => {
    RemoteLogger.logEvent("kest_skip_demo_lesson");
    this.openTabs();
  };

  openTabs = (): void => {
    // Read at the moment of the press, so that the latest answers are the ones handed on.
    const { onboardingSetting } = this.screen.rootStore.onboardingSettingStore;
    this.startLearningDelegate.handleLanguageSetting(onboardingSetting);
  };

  /** True keeps the screen open. */
  onBack = (): boolean => this.isLoading;
}
