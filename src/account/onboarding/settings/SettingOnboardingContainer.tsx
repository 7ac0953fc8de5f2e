import { ScreenName } from "@/core/enums/ScreenName";
import { levels } from "@/core/tables/levels";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { FormScreenStyle } from "@/ui-framework/forms/FormScreenStyle";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { OnboardingScreenFactory } from "../OnboardingScreenFactory";
import { SettingOnboardingScreenIds } from "../SettingOnboardingScreenIds";
import { ObservableSettingOnboardingScreen } from "./ObservableSettingOnboardingScreen";
import { OnboardingSettingScreenDelegate } from "./OnboardingSettingScreenDelegate";
import { SettingOnboardingScreen } from "./SettingOnboardingScreen";

/** A new account has nothing to learn yet. It stands alone: there is nothing to go back to. */
export const SettingOnboardingContainer = defineScreen({
  name: ScreenName.SETTING_ONBOARDING_SCREEN,
  factory: OnboardingScreenFactory,
  styles: createScreenStyles(FormScreenStyle, ScreenName.SETTING_ONBOARDING_SCREEN, {
    testID: SettingOnboardingScreenIds.TOP_BAR,
  }),
  model: ({ componentId, props }) => {
    const { userStore, onboardingSettingStore } = props.rootStore;
    const { level, goalId } = userStore.currentUser ?? {};
    return new ObservableSettingOnboardingScreen(
      componentId,
      { level: levels.find(({ id }) => id === level)?.alias, goalId },
      onboardingSettingStore.onboardingSetting,
    );
  },
  delegate: ({ observableScreen, props, navigatorDelegate, screenFactory }) =>
    new OnboardingSettingScreenDelegate(
      observableScreen,
      navigatorDelegate,
      screenFactory.createStartLearningDelegate(),
      props.rootStore,
    ),
  onMount: ({ screenDelegate }) => screenDelegate.restore(),
  view: ({ observableScreen, screenDelegate }) => (
    <SettingOnboardingScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
