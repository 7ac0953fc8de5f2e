/*
 * Defines the screen on which the writing settings of the current set are changed. The keeper made
 * by createKeeper holds the values, and the view describes the form as sections of rows that name
 * a field of those settings. Interval, priority, feedback buttons and limit come from helpers
 * under ../review, while the other rows are written out here. The keyboard row is no setting but a
 * link, so it is passed as children below the rows.
 */
import { observer } from "mobx-react-lite";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { defineSettingsScreen } from "../form/defineSettingsScreen";
import type { OpenSettings } from "../form/GameSettingsScreenDelegate";
import { SettingsForm } from "../form/SettingsForm";
import { gameSettingStrings } from "../gameSettingStrings";
import { getSettingsTitle } from "../getSettingsTitle";
import { createLimitRow, createReviewRows } from "../review/createReviewRows";
import { WritingSettingsDelegate } from "./WritingSettingsDelegate";

/**
 * Just the two members the row uses, which lets the view spread the whole open object into it.
 */
type Props = Pick<OpenSettings<object>, "rootStore" | "navigatorDelegate">;

/** Only Chinese needs a keyboard that many learners don't have yet. */
const KeyboardHelpRow = observer(function KeyboardHelpRow(props: Props) {
  const { rootStore, navigatorDelegate } = props;
  // Returning null keeps the section as it is for other languages; "zh-CN" passes the test, "ja"
  // doesn't.
  if (!rootStore.setStore.existingCurrentSet.learningLanguageCode.startsWith("zh")) return null;
  return (
    <SectionRow
      testID="CHARACTER_KEYBOARD_BTN"
      leftText={gameSettingStrings.chineseKeyboard}
      showArrow
      onPress={() => navigatorDelegate.showLightBox(ScreenName.LIGHT_BOX_CHARACTER_KEYBOARD_SCREEN, {})}
    />
  );
});

/** The current set's settings for reviews in writing. */
export const WritingSettingsScreenContainer = defineSettingsScreen({
  name: ScreenName.WRITING_SETTINGS_SCREEN,
  topBarId: "WRITING_SETTINGS_TOP_BAR",
  // A function, so the title is worked out when asked for and not while the module loads. It is
  // built from the writing screen's name, not from this settings screen's.
  getTitle: () => getSettingsTitle(ScreenName.WRITING_SCREEN),
  createKeeper: (eventBus, { setStore }) => new WritingSettingsDelegate(eventBus, setStore),
  view: (open) => {
    // The helper returns the rows one by one, so that they can be placed in different sections.
    // Below, testID is written after the spread and therefore wins over an id the row may bring
    // along; put before it, it could be overwritten.
    const { interval, priority, buttons } = createReviewRows(open);
    return (
      <SettingsForm
        {...open}
        testID="WRITING_SETTINGS_SCREEN"
        sections={[
          {
            header: strings.SPACED_REPETITION_FACTORS,
            rows: [{ ...interval, testID: "INTERVAL_INTERVAL_BTN" }],
          },
          {
            header: gameSettingStrings.practice,
            rows: [
              priority,
              { ...createLimitRow(), testID: "LIMITL_BTN" },
              { ...buttons, testID: "FEEDBACK_BUTTONSL_BTN" },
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
