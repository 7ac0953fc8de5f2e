import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { FormScreenStyle } from "@/ui-framework/forms/FormScreenStyle";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { OnboardingScreenFactory } from "../OnboardingScreenFactory";
import { SettingOnboardingScreenIds } from "../SettingOnboardingScreenIds";
import { ObservableOnboardingStartLessonScreen } from "./ObservableOnboardingStartLessonScreen";
import { OnboardingStartLessonScreenDelegate } from "./OnboardingStartLessonScreenDelegate";
import { OnboardStartLessonScreen } from "./OnboardStartLessonScreen";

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
  styles: createScreenStyles(FormScreenStyle, ScreenName.ONBOARDING_STAR_LESSON_SCREEN, {
    testID: SettingOnboardingScreenIds.TOP_BAR,
    visible: false,
  }),
  model: ({ componentId }) => new ObservableOnboardingStartLessonScreen(componentId),
  delegate: ({ observableScreen, props, passedProps, screenFactory, navigatorDelegate }) =>
    new OnboardingStartLessonScreenDelegate(
      observableScreen,
      props.rootStore.onboardingSettingStore,
      screenFactory.createStartLearningDelegate(),
      navigatorDelegate,
      passedProps.onBackFromLesson,
    ),
  onBack: ({ screenDelegate }) => screenDelegate.onBack(),
  view: ({ observableScreen, screenDelegate }) => (
    <OnboardStartLessonScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
