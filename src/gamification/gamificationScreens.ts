import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const gamificationScreens: ScreenContainerTable = {
  [ScreenName.TRACKING_SCREEN]: async () =>
    (await import("./tracking/TrackingScreenContainer")).TrackingScreenContainer,
  [ScreenName.PERFORMANCE_SCREEN]: async () =>
    (await import("./tracking/PerformanceScreenContainer")).PerformanceScreenContainer,
  [ScreenName.LEVEL_BADGES_SCREEN]: async () =>
    (await import("./level-badges/LevelBadgesScreenContainer")).LevelBadgesScreenContainer,
  [ScreenName.GOAL_CHECK_SCREEN]: async () =>
    (await import("./goal-check/GoalCheckScreenContainer")).GoalCheckScreenContainer,
  [ScreenName.GIFT_LIGHT_BOX_SCREEN]: async () =>
    (await import("./gift/GiftLightBoxContainer")).GiftLightBoxContainer,
  [ScreenName.CHECK_IN_SCREEN]: async () =>
    (await import("./check-in/CheckinScreenContainer")).CheckinScreenContainer,
  [ScreenName.COMPLETE_PROFILE_SCREEN]: async () =>
    (await import("./profile/CompleteProfileScreenContainer")).CompleteProfileScreenContainer,
  [ScreenName.KEST_STORE_SCREEN]: async () => (await import("./store/KestStoreContainer")).KestStoreContainer,
  [ScreenName.LIGHT_BOX_FREEZE_STREAK]: async () =>
    (await import("./store/FreezeStreakLightBoxContainer")).FreezeStreakLightBoxContainer,
  [ScreenName.LEARN_COIN_SCREEN]: async () =>
    (await import("./coin-guide/LearnCoinLightBoxContainer")).LearnCoinLightBoxContainer,
  [ScreenName.HOW_TO_USE_COIN]: async () =>
    (await import("./coin-guide/HowToUseCoinScreenContainer")).HowToUseCoinScreenContainer,
  [ScreenName.HOW_TO_GET_COIN]: async () =>
    (await import("./coin-guide/HowToGetCoinScreenContainer")).HowToGetCoinScreenContainer,
};
