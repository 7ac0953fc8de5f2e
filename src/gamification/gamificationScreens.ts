/*
 * Maps the screen names of the gamification part to loaders, each of which imports a screen's
 * module on demand and hands back its container. The table itself pulls in only the names and a
 * type, so the code of a screen is evaluated when its loader first runs.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const gamificationScreens: ScreenContainerTable = {
  // The path is written out as a literal because the bundler has to find the module while
  // building.
  [ScreenName.TRACKING_SCREEN]: async () =>
    (await import("./tracking/TrackingScreen")).TrackingScreenContainer,
  [ScreenName.PERFORMANCE_SCREEN]: async () =>
    (await import("./tracking/PerformanceScreen")).PerformanceScreenContainer,
  [ScreenName.LEVEL_BADGES_SCREEN]: async () =>
    (await import("./level-badges/LevelBadgesScreen")).LevelBadgesScreenContainer,
  [ScreenName.GOAL_CHECK_SCREEN]: async () =>
    (await import("./goal-check/GoalCheckScreen")).GoalCheckScreenContainer,
  // The container is defined under this same ScreenName, so the key and the definition have to
  // change together.
  [ScreenName.GIFT_LIGHT_BOX_SCREEN]: async () => (await import("./gift/GiftLightBox")).GiftLightBoxContainer,
  [ScreenName.CHECK_IN_SCREEN]: async () => (await import("./check-in/CheckinScreen")).CheckinScreenContainer,
  [ScreenName.COMPLETE_PROFILE_SCREEN]: async () =>
    (await import("./profile/CompleteProfileScreen")).CompleteProfileScreenContainer,
  [ScreenName.KEST_STORE_SCREEN]: async () => (await import("./store/KestStore")).KestStoreContainer,
  [ScreenName.LIGHT_BOX_FREEZE_STREAK]: async () =>
    (await import("./store/FreezeStreakLightBox")).FreezeStreakLightBoxContainer,
  [ScreenName.LEARN_COIN_SCREEN]: async () =>
    (await import("./coin-guide/LearnCoinLightBox")).LearnCoinLightBoxContainer,
  [ScreenName.HOW_TO_USE_COIN]: async () =>
    (await import("./coin-guide/HowToUseCoinScreen")).HowToUseCoinScreenContainer,
  [ScreenName.HOW_TO_GET_COIN]: async () =>
    (await import("./coin-guide/HowToGetCoinScreen")).HowToGetCoinScreenContainer,
};
