/*
 * Defines the form for cards that are read aloud, in two sections: how cards are chosen and
 * reviewed, then what is read and how long the pauses are. The review rows come from helpers, and
 * the rest are described in place. FlashcardListeningSettingsDelegate serves as the keeper
 * directly, since it can both read and save these settings.
 */
import { get } from "@/core/config/remoteSettings";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { defineSettingsScreen } from "../form/defineSettingsScreen";
import { SettingsForm } from "../form/SettingsForm";
import { gameSettingStrings } from "../gameSettingStrings";
import { getSettingsTitle } from "../getSettingsTitle";
import { createLimitRow, createReviewRows, createStrategyRow } from "../review/createReviewRows";
import { listeningStrategies, openStrategies } from "../strategy/openStrategies";
import { FlashcardListeningSettingsDelegate } from "./FlashcardListeningSettingsDelegate";

/**
 * In seconds; 0 stands for no pause. The delegate's default of 2 has to stay in this list to be
 * shown as one of the choices.
 */
const breakTimes = [0, 1, 2, 3, 5, 10];

/** The current set's settings for cards that are read aloud. */
export const FlashcardListeningSettingsScreenContainer = defineSettingsScreen({
  name: ScreenName.FLASHCARD_LISTENING_SETTINGS_SCREEN,
  topBarId: "FLASHCARD_LISTENING_SETTINGS_TOP_BAR",
  // Takes the name of the game's own screen, not of this settings screen, because the title names
  // the game being set up.
  getTitle: () => getSettingsTitle(ScreenName.FLASHCARD_LISTENING_SCREEN),
  createKeeper: (eventBus, { setStore }) => new FlashcardListeningSettingsDelegate(eventBus, setStore),
  view: (open) => {
    // The two rows are taken apart because the limit row goes between them in the first section.
    const { priority, buttons } = createReviewRows(open);
    // Only prepared here: the strategy row receives it and decides when to use it. It names the
    // listening review screen, which has to match the listening strategies given to the same row.
    const openReviewStyles = openStrategies(ScreenName.FLASHCARD_LISTENING_SETTINGS_REVIEW_SCREEN, open);
    return (
      <SettingsForm
        {...open}
        testID="FLASHCARD_LISTENING_SETTINGS_SCREEN"
        sections={[
          {
            header: gameSettingStrings.practice,
            rows: [
              createStrategyRow(open, listeningStrategies, openReviewStyles),
              priority,
              createLimitRow(get("maxWordFCListening") || 20),
              buttons,
            ],
          },
          {
            rows: [
              {
                field: "autoplayAudioBefore",
                testID: "AUTOPLAY_AUDIO_BEFORE_BTN",
                text: gameSettingStrings.readBefore,
              },
              { field: "autoplayAudio", testID: "AUTOPLAY_AUDIO_BTN", text: gameSettingStrings.readAloud },
              {
                field: "autoplayDefinition",
                testID: "AUTO_DEFINITION_BTN",
                text: gameSettingStrings.readMeaning,
              },
              { field: "autoplayExample", testID: "AUTO_EXAMPLE_BTN", text: gameSettingStrings.readExample },
              {
                field: "breakTime",
                testID: "BREAK_TIME_BTN",
                text: gameSettingStrings.pause,
                choices: breakTimes.map((time) => [
                  time,
                  formatString(time === 1 ? gameSettingStrings.second : gameSettingStrings.seconds, time),
                ]),
                // The id holds the number and not the text, so a pause of 5 gives
                // SELECT_BREAK_TIME_BTN_5 in any language. In the texts above, only 1 takes the
                // singular; 0 is worded like the larger numbers.
                getChoiceId: (time) => `SELECT_BREAK_TIME_BTN_${time}`,
              },
            ],
          },
        ]}
      />
    );
  },
});
