/*
 * Maps screen names to functions that import a screen's module when called and pick its container
 * from it. Building the table calls none of them, so listing a screen here does not load it. A
 * later call for the same screen gets the module that is already loaded, as dynamic imports are
 * cached.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

/** The settings of games and reviews. */
export const gameSettingScreens: ScreenContainerTable = {
  [ScreenName.GAME_SETTINGS_SCREEN]: async () =>
    (await import("./global/GameSettingsScreen")).GameSettingsScreenContainer,
  [ScreenName.GAME_COMMON_SETTINGS_SCREEN]: async () =>
    (await import("./common/GameCommonSettingsScreen")).GameCommonSettingsScreenContainer,
  [ScreenName.GAME_DETAIL_SETTINGS_SCREEN]: async () =>
    (await import("./detail/GameDetailSettingsScreen")).GameDetailSettingsScreenContainer,
  [ScreenName.FEATURE_MANAGEMENT_SCREEN]: async () =>
    (await import("./features/FeatureManagementScreen")).FeatureManagementScreenContainer,
  [ScreenName.MIX_GAME_SETTINGS_SCREEN]: async () =>
    (await import("./mix/MixGameSettingsScreen")).MixGameSettingsScreenContainer,
  [ScreenName.SPACED_REPETITION_SETTINGS_SCREEN]: async () =>
    (await import("./flashcards/SpacedRepetitionSettingsScreen")).SpacedRepetitionSettingsScreenContainer,
  // Shares its module with the listening review screen below, so loading either one brings in the
  // code of both.
  [ScreenName.SPACED_REPETITION_SETTINGS_REVIEW_SCREEN]: async () =>
    (await import("./strategy/strategyScreens")).SpacedRepetitionReviewSettingContainer,
  [ScreenName.FLASHCARD_LISTENING_SETTINGS_SCREEN]: async () =>
    (await import("./listening/FlashcardListeningSettingsScreen")).FlashcardListeningSettingsScreenContainer,
  [ScreenName.FLASHCARD_LISTENING_SETTINGS_REVIEW_SCREEN]: async () =>
    (await import("./strategy/strategyScreens")).FlashcardListeningReviewSettingContainer,
  [ScreenName.WRITING_SETTINGS_SCREEN]: async () =>
    (await import("./writing/WritingSettingsScreen")).WritingSettingsScreenContainer,
  // This one is a light box with help and stores nothing itself, but it is loaded in the same way
  // as the forms.
  [ScreenName.LIGHT_BOX_CHARACTER_KEYBOARD_SCREEN]: async () =>
    (await import("./keyboard/ZuvazKeyboardLightBoxScreen")).ZuvazKeyboardLightBoxScreenContainer,
};
