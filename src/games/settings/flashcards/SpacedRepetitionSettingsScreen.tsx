/*
 * Defines the settings screen for reviews with cards in the current set. Shared helpers make the
 * rows for interval, priority, limit, buttons and strategy, while the two switches for reading
 * aloud are written out here. The form shows the rows and collects changes, which the delegate
 * stores when the settings are saved.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { SpacedRepetitionSettingsDelegate } from "@/exercises/settings/SpacedRepetitionSettingsDelegate";
import { defineSettingsScreen } from "../form/defineSettingsScreen";
import { SettingsForm } from "../form/SettingsForm";
import { gameSettingStrings } from "../gameSettingStrings";
import { getSettingsTitle } from "../getSettingsTitle";
import { createLimitRow, createReviewRows, createStrategyRow } from "../review/createReviewRows";
import { cardStrategies, openStrategies } from "../strategy/openStrategies";

/** The current set's settings for reviews with cards. */
export const SpacedRepetitionSettingsScreenContainer = defineSettingsScreen({
  name: ScreenName.SPACED_REPETITION_SETTINGS_SCREEN,
  topBarId: "SPACED_REPETITION_SETTINGS_TOP_BAR",
  // The title is derived from the name of the review screen, not from that of this settings
  // screen.
  getTitle: () => getSettingsTitle(ScreenName.SPACED_REPETITION_SCREEN),
  // No record keeper is put around the delegate here, so it has to do both the reading and the
  // saving.
  createKeeper: (eventBus, { setStore }) => new SpacedRepetitionSettingsDelegate(eventBus, setStore),
  view: (open) => {
    // The helper only supplies the rows; their order on the screen is set by the sections below,
    // where the interval stands apart from the practice rows.
    const { interval, priority, buttons } = createReviewRows(open);
    // This must be the name under which the strategy screen for cards is defined, as the strategy
    // row is given this function to open it.
    const openReviewStyles = openStrategies(ScreenName.SPACED_REPETITION_SETTINGS_REVIEW_SCREEN, open);
    return (
      <SettingsForm
        {...open}
        testID="SPACED_REPETITION_SETTINGS_SCREEN"
        sections={[
          { header: strings.SPACED_REPETITION_FACTORS, rows: [interval] },
          {
            header: gameSettingStrings.practice,
            rows: [
              createStrategyRow(open, cardStrategies, openReviewStyles),
              priority,
              createLimitRow(),
              buttons,
              { field: "autoplayAudio", testID: "AUTOPLAY_AUDIO_BTN", text: gameSettingStrings.readAloud },
              {
                field: "autoplayAudioBefore",
                testID: "AUTOPLAY_AUDIO_BEFORE_BTN",
                text: gameSettingStrings.readBefore,
              },
            ],
          },
        ]}
      />
    );
  },
});
