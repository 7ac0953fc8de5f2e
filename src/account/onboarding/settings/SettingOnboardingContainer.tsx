import { ScreenName } from "@/core/enums/ScreenName";
import { getLanguage } from "@/core/strings/currentLanguage";
import { NativeLanguageSettingDelegate } from "@/state/settings/NativeLanguageSettingDelegate";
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
    const { userStore, networkStore, onboardingSettingStore } = props.rootStore;
    const language = getLanguage();
    // Who reads another language than that of the country most likely speaks it.
    const native =
      language === "en"
        ? new NativeLanguageSettingDelegate(userStore, networkStore).getCurrentSettings()
        : language;
    return new ObservableSettingOnboardingScreen(
      componentId,
      native,
      onboardingSettingStore.onboardingSetting,
    );
  },
  delegate: ({ observableScreen, props, navigatorDelegate, screenFactory }) =>
    new OnboardingSettingScreenDelegate(
      observableScreen,
      navigatorDelegate,
      screenFactory.createStartLearningDelegate(),
      props.rootStore.onboardingSettingStore.onboardingSetting,
    ),
  view: ({ observableScreen, screenDelegate }) => (
    <SettingOnboardingScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
