/*
 * Ties the lesson offer to its screen name: it makes the model, builds the delegate around it and
 * gives both to the view. The delegate writes to the same model that the view reads, so a finished
 * lesson reaches the page through it.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { OnboardingScreenFactory } from "../OnboardingScreenFactory";
import { ObservableOnboardingStartLessonScreen } from "./ObservableOnboardingStartLessonScreen";
import { OnboardingStartLessonScreenDelegate } from "./OnboardingStartLessonScreenDelegate";
import { OnboardStartLessonScreen } from "./OnboardStartLessonScreen";

/**
 * The callback comes from whoever opens the screen, and the type here makes it a required
 * parameter.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.ONBOARDING_STAR_LESSON_SCREEN]: {
      /** Takes the stars of the lesson. */
      onBackFromLesson(stars: number): void;
    };
  }
}

export const OnboardingStartLessonScreenContainer = defineScreen({
  name: ScreenName.ONBOARDING_STAR_LESSON_SCREEN,
  factory: OnboardingScreenFactory,
  kind: "page",
  model: () => new ObservableOnboardingStartLessonScreen(),
  delegate: ({ observableScreen, passedProps, screenFactory, navigatorDelegate, rootStore }) =>
    new OnboardingStartLessonScreenDelegate(
      observableScreen,
      rootStore.onboardingSettingStore,
      screenFactory.createStartLearningDelegate(),
      navigatorDelegate,
      passedProps.onBackFromLesson,
    ),
  // Going back is refused while the delegate is still starting the app for the learner.
  onBack: ({ screenDelegate }) => screenDelegate.onBack(),
  view: ({ observableScreen, screenDelegate }) => (
    <OnboardStartLessonScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
