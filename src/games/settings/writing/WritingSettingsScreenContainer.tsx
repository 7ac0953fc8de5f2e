/*
 * Defines the settings screen for writing reviews from shared parts: a keeper for the values,
 * review rows from helpers, and KeyboardHelpRow as the link at the end. The table of ids is passed
 * into the row helpers, so the rows come back with their test ids and are placed in the sections
 * unchanged. Rows with a field name say which setting of the keeper they edit.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { WritingSettingsDelegate } from "@/exercises/settings/WritingSettingsDelegate";
import { defineSettingsScreen } from "../form/defineSettingsScreen";
import { SettingsForm } from "../form/SettingsForm";
import { gameSettingStrings } from "../gameSettingStrings";
import { createLimitRow } from "../review/createLimitRow";
import { createReviewRows } from "../review/createReviewRows";
import { reviewSettingIds } from "../review/reviewSettingIds";
import { KeyboardHelpRow } from "./KeyboardHelpRow";

/** Three of them are spelt as on no other screen. */
const ids = {
  ...reviewSettingIds,
  LIMIT_BTN: "LIMITL_BTN",
  INITIAL_INTERVAL_BTN: "INTERVAL_INTERVAL_BTN",
  FEEDBACK_BUTTONS_BTN: "FEEDBACK_BUTTONSL_BTN",
};

/** The current set's settings for reviews in writing. */
export const WritingSettingsScreenContainer = defineSettingsScreen({
  name: ScreenName.WRITING_SETTINGS_SCREEN,
  topBarId: "WRITING_SETTINGS_TOP_BAR",
  // Looked up on the call, not while the module loads.
  getTitle: () => strings.Settings,
  // The delegate works on the current set, which it reaches through the setStore handed over here.
  createKeeper: (eventBus, { setStore }) => new WritingSettingsDelegate(eventBus, setStore),
  view: (open) => {
    // The ids must be the merged table: its three own entries come after the spread of
    // reviewSettingIds and so replace the shared ones. LIMIT_BTN, for example, yields
    // "LIMITL_BTN". The limit row has a helper of its own and gets just that one id.
    const { interval, priority, buttons } = createReviewRows(open, ids);
    return (
      <SettingsForm
        {...open}
        testID="WRITING_SETTINGS_SCREEN"
        sections={[
          { header: strings.SPACED_REPETITION_FACTORS, rows: [interval] },
          {
            header: gameSettingStrings.practice,
            rows: [
              priority,
              createLimitRow(ids.LIMIT_BTN),
              buttons,
              { field: "autoplayAudio", testID: "AUTOPLAY_AUDIO_BTN", text: gameSettingStrings.readAloud },
              {
                field: "autoShowKeyboard",
                testID: "AUTO_SHOW_KEYBOARD_BTN",
                text: strings.Auto_Show_Keyboard,
                description: strings.Auto_Show_Keyboard_desc,
              },
              {
                field: "highlightOnError",
                testID: "HIGHLIGHT_ON_ERROR_BTN",
                text: strings.Highlight_On_Error,
                description: strings.Highlight_On_Error_desc,
              },
            ],
            children: <KeyboardHelpRow {...open} />,
          },
        ]}
      />
    );
  },
});
