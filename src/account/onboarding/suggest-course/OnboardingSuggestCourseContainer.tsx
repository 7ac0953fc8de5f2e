/*
 * Sets up the suggestion screen: the model starts from the stored answers, and the delegate works
 * on that model and on the same store. Mounting starts the progress animation and unmounting stops
 * it.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { LIKES_NEWS } from "../chat/chatScript";
import { OnboardingScreenFactory } from "../OnboardingScreenFactory";
import { ObservableOnboardingSuggestCourseScreen } from "./ObservableOnboardingSuggestCourseScreen";
import { OnboardingSuggestCourseScreen } from "./OnboardingSuggestCourseScreen";
import { OnboardingSuggestCourseScreenDelegate } from "./OnboardingSuggestCourseScreenDelegate";

export const OnboardingSuggestCourseContainer = defineScreen({
  name: ScreenName.ONBOARDING_SUGGEST_COURSE_SCREEN,
  factory: OnboardingScreenFactory,
  kind: "page",
  model: ({ rootStore }) => {
    // Without stored answers the empty object leaves typeLearning undefined. That is not
    // LIKES_NEWS, so the model starts at index 0.
    const { typeLearning } = rootStore.onboardingSettingStore.onboardingSetting ?? {};
    return new ObservableOnboardingSuggestCourseScreen(typeLearning === LIKES_NEWS);
  },
  delegate: ({ observableScreen, screenFactory, navigatorDelegate, rootStore }) =>
    new OnboardingSuggestCourseScreenDelegate(
      observableScreen,
      rootStore.onboardingSettingStore,
      navigatorDelegate,
      screenFactory.createStartLearningDelegate(),
    ),
  onMount: ({ screenDelegate }) => screenDelegate.startAnimation(),
  // The timer lives outside the view, so it would go on changing the model if the screen closed
  // before 100.
  onUnmount: ({ screenDelegate }) => screenDelegate.stopAnimation(),
  // True while learning is being started, which holds the screen open for that time.
  onBack: ({ screenDelegate }) => screenDelegate.isGenerate,
  view: ({ observableScreen, screenDelegate }) => (
    <OnboardingSuggestCourseScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
