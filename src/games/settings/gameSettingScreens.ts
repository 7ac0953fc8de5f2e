import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

/** The settings of games and reviews. */
export const gameSettingScreens: ScreenContainerTable = {
  [ScreenName.GAME_SETTINGS_SCREEN]: async () =>
    (await import("./global/GameSettingsScreenContainer")).GameSettingsScreenContainer,
  [ScreenName.GAME_COMMON_SETTINGS_SCREEN]: async () =>
    (await import("./common/GameCommonSettingsScreenContainer")).GameCommonSettingsScreenContainer,
  [ScreenName.GAME_DETAIL_SETTINGS_SCREEN]: async () =>
    (await import("./detail/GameDetailSettingsScreenContainer")).GameDetailSettingsScreenContainer,
  [ScreenName.FEATURE_MANAGEMENT_SCREEN]: async () =>
    (await import("./features/FeatureManagementScreenContainer")).FeatureManagementScreenContainer,
  [ScreenName.MIX_GAME_SETTINGS_SCREEN]: async () =>
    (await import("./mix/MixGameSettingsScreenContainer")).MixGameSettingsScreenContainer,
  [ScreenName.SPACED_REPETITION_SETTINGS_SCREEN]: async () =>
    (await import("./flashcards/SpacedRepetitionSettingsScreenContainer"))
      .SpacedRepetitionSettingsScreenContainer,
  [ScreenName.SPACED_REPETITION_SETTINGS_REVIEW_SCREEN]: async () =>
    (await import("./flashcards/SpacedRepetitionReviewSettingContainer"))
      .SpacedRepetitionReviewSettingContainer,
  [ScreenName.FLASHCARD_LISTENING_SETTINGS_SCREEN]: async () =>
    (await import("./listening/FlashcardListeningSettingsScreenContainer"))
      .FlashcardListeningSettingsScreenContainer,
  [ScreenName.FLASHCARD_LISTENING_SETTINGS_REVIEW_SCREEN]: async () =>
    (await import("./listening/FlashcardListeningReviewSettingContainer"))
      .FlashcardListeningReviewSettingContainer,
  [ScreenName.WRITING_SETTINGS_SCREEN]: async () =>
    (await import("./writing/WritingSettingsScreenContainer")).WritingSettingsScreenContainer,
  [ScreenName.LIGHT_BOX_CHARACTER_KEYBOARD_SCREEN]: async () =>
    (await import("./keyboard/ZuvazKeyboardLightBoxScreenContainer")).ZuvazKeyboardLightBoxScreenContainer,
};
