/*
 * Sets up the shared strategy screen for reviews with cards, giving it the screen's name, the
 * owner, the strategies to offer and the delegate class for the settings.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { SpacedRepetitionSettingsDelegate } from "@/exercises/settings/SpacedRepetitionSettingsDelegate";
import { defineStrategyScreen } from "../strategy/defineStrategyScreen";
import { cardStrategies } from "../strategy/strategies";

export const SpacedRepetitionReviewSettingContainer = defineStrategyScreen({
  name: ScreenName.SPACED_REPETITION_SETTINGS_REVIEW_SCREEN,
  owner: "SPACED_REPETITION",
  strategies: cardStrategies,
  SettingsDelegate: SpacedRepetitionSettingsDelegate,
});
