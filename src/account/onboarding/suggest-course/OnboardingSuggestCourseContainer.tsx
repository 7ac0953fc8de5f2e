import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { FormScreenStyle } from "@/ui-framework/forms/FormScreenStyle";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { LIKES_NEWS } from "../chat/chatScript";
import { OnboardingScreenFactory } from "../OnboardingScreenFactory";
import { SettingOnboardingScreenIds } from "../SettingOnboardingScreenIds";
import { ObservableOnboardingSuggestCourseScreen } from "./ObservableOnboardingSuggestCourseScreen";
import { OnboardingSuggestCourseScreen } from "./OnboardingSuggestCourseScreen";
import { OnboardingSuggestCourseScreenDelegate } from "./OnboardingSuggestCourseScreenDelegate";

export const OnboardingSuggestCourseContainer = defineScreen({
  name: ScreenName.ONBOARDING_SUGGEST_COURSE_SCREEN,
  factory: OnboardingScreenFactory,
  styles: createScreenStyles(FormScreenStyle, ScreenName.ONBOARDING_SUGGEST_COURSE_SCREEN, {
    testID: SettingOnboardingScreenIds.TOP_BAR,
    visible: false,
  }),
  model: ({ componentId, props }) => {
    const { typeLearning } = props.rootStore.onboardingSettingStore.onboardingSetting ?? {};
    return new ObservableOnboardingSuggestCourseScreen(componentId, typeLearning === LIKES_NEWS);
  },
  delegate: ({ observableScreen, props, screenFactory, navigatorDelegate }) =>
    new OnboardingSuggestCourseScreenDelegate(
      observableScreen,
      props.rootStore.onboardingSettingStore,
      navigatorDelegate,
      screenFactory.createStartLearningDelegate(),
    ),
  onMount: ({ screenDelegate }) => screenDelegate.startAnimation(),
  onUnmount: ({ screenDelegate }) => screenDelegate.stopAnimation(),
  onBack: ({ screenDelegate }) => screenDelegate.isGenerate,
  view: ({ observableScreen, screenDelegate }) => (
    <OnboardingSuggestCourseScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
