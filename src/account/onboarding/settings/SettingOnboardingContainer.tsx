/*
 * Defines the setup screen for a new account out of a model, a delegate and a view. The model is
 * filled from the user's settings and the onboarding answers, the delegate changes it, and the
 * view gets both. Once the screen is mounted, restore brings in or keeps the choices.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { levels } from "@/core/tables/levels";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { OnboardingScreenFactory } from "../OnboardingScreenFactory";
import { ObservableSettingOnboardingScreen } from "./ObservableSettingOnboardingScreen";
import { OnboardingSettingScreenDelegate } from "./OnboardingSettingScreenDelegate";
import { SettingOnboardingScreen } from "./SettingOnboardingScreen";

/** A new account has nothing to learn yet. It stands alone: there is nothing to go back to. */
export const SettingOnboardingContainer = defineScreen({
  name: ScreenName.SETTING_ONBOARDING_SCREEN,
  factory: OnboardingScreenFactory,
  kind: "page",
  topBar: () => new ObservableTitleTopBar(),
  topBarID: "ADD_SET_TOP_BAR",
  model: ({ rootStore }) => {
    // currentUser may be absent. Both settings are then undefined, and the model falls back on its
    // own defaults, "beginner" and 0.
    const { userStore, onboardingSettingStore } = rootStore;
    // Only what the learner has chosen counts as an answer.
    const level = userStore.currentUser?.getSetting(UserExtraDataName.USER_LEVEL);
    const goalId = userStore.currentUser?.getSetting(UserExtraDataName.USER_GOAL_ID);
    // The setting holds the id of a level, while the model works with aliases; an id that isn't in
    // the table gives undefined. Answers go before settings: with a goal of 1 in the settings and
    // 2 in the answers, the model starts with 2.
    return new ObservableSettingOnboardingScreen(
      { level: levels.find(({ id }) => id === level)?.alias, goalId },
      onboardingSettingStore.onboardingSetting,
    );
  },
  delegate: ({ observableScreen, navigatorDelegate, screenFactory, rootStore }) =>
    new OnboardingSettingScreenDelegate(
      observableScreen,
      navigatorDelegate,
      screenFactory.createStartLearningDelegate(),
      rootStore,
    ),
  // With onboarding answers at hand, restore keeps them under the user's id. Otherwise it looks
  // for kept choices and writes them into the model, so the screen may change shortly after it
  // appears.
  onMount: ({ screenDelegate }) => screenDelegate.restore(),
  view: ({ observableScreen, screenDelegate }) => (
    <SettingOnboardingScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
