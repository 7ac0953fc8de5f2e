/*
 * Puts together the settings screen for what the games of a set have in common. There are two ways
 * of saving. The game sections and the interval row are built from the open form, whose keeper
 * stores a record of the current set. The rows about the note publish an action at each change and
 * read the value back from the global store. The last rows change nothing and lead to other
 * screens.
 */
import { observer } from "mobx-react-lite";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ScreenName } from "@/core/enums/ScreenName";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { GameCommonSettingsDelegate } from "@/exercises/settings/GameCommonSettingsDelegate";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { SwitchRow } from "@/ui-framework/controls/SwitchRow";
import { createRecordKeeper } from "../form/createRecordKeeper";
import { defineSettingsScreen } from "../form/defineSettingsScreen";
import type { GameSettingsScreenDelegate, OpenSettings } from "../form/GameSettingsScreenDelegate";
import { SettingsForm } from "../form/SettingsForm";
import { gameSettingStrings } from "../gameSettingStrings";
import { createReviewRows } from "../review/createReviewRows";
import { createGameSections } from "./createGameSections";

/**
 * The rows only push other screens, so they ask for the navigator and nothing else of the open
 * form.
 */
type Props = Pick<OpenSettings<object>, "navigatorDelegate">;

/** The ways to the settings of all games and of single ones. */
function MoreRows({ navigatorDelegate }: Props) {
  return (
    <>
      <SectionRow
        showArrow
        testID="FEATURE_MANAGEMENT_BTN"
        leftText={gameSettingStrings.chooseGames}
        onPress={() => navigatorDelegate.push(ScreenName.FEATURE_MANAGEMENT_SCREEN)}
      />
      <SectionRow
        showArrow
        testID="MIX_GAME_SETTINGS_BTN"
        leftText={gameSettingStrings.mixGame}
        onPress={() => navigatorDelegate.push(ScreenName.MIX_GAME_SETTINGS_SCREEN)}
      />
    </>
  );
}

/**
 * Here 0 means that the note is never closed by itself, and getName gives it a text of its own.
 * The others are seconds: 5 is put into the text for seconds.
 */
const times = [0, 3, 5, 10];

const getName = (time: number): string =>
  time === 0 ? gameSettingStrings.closeNever : formatString(gameSettingStrings.seconds, time);

interface NoteRowsProps extends Pick<OpenSettings<object>, "eventBus" | "rootStore"> {
  screenDelegate: Pick<GameSettingsScreenDelegate<object>, "showMenu">;
}

/** What games show after an answer. The device keeps it for all sets, as soon as it is changed. */
const NoteRows = observer(function NoteRows(props: NoteRowsProps) {
  const { screenDelegate, eventBus, rootStore } = props;
  // Until something is stored, the note is off and its time is 0, which is shown as never closing.
  // The component is an observer, so it renders again when the store changes and needs no state of
  // its own.
  const { isShowAfter = false, timeShowAfter = 0 } = rootStore.globalVarStore.dataStorage;
  // Each call publishes just the field that was changed. Switching the note off says nothing about
  // its time.
  const save = (change: { isShowAfter: boolean } | { timeShowAfter: number }) =>
    eventBus.publish(createAction(ActionType.SAVE_GLOBAL_DATA_STORAGE, change));
  // The row for the time is there only while the note is switched on, as the time has no meaning
  // without it.
  return (
    <>
      <SwitchRow
        testID="SHOW_AFTER_BTN"
        leftText={gameSettingStrings.showNote}
        description={gameSettingStrings.showNoteDesc}
        value={isShowAfter}
        onChange={(value) => save({ isShowAfter: value })}
      />
      {isShowAfter ? (
        <SectionRow
          testID="TIME_SHOW_AFTER_BTN"
          leftText={gameSettingStrings.closeNote}
          rightText={getName(timeShowAfter)}
          showArrow
          onPress={() =>
            screenDelegate.showMenu({
              name: gameSettingStrings.closeNote,
              choices: times.map((time) => [time, getName(time)]),
              selected: timeShowAfter,
              getChoiceId: (time) => `SELECT_TIME_SHOW_AFTER_BTN_${time}`,
              // Saved at once when a time is picked, without waiting for the form.
              onSelect: (time) => save({ timeShowAfter: time }),
            })
          }
        />
      ) : null}
    </>
  );
});

/** Writing may have an interval of its own, and flashcards always do. */
const describeInterval = ({ rootStore }: Pick<OpenSettings<object>, "rootStore">): string =>
  rootStore.setStore.currentSet?.writingInitialInterval
    ? gameSettingStrings.intervalOfSpeaking
    : gameSettingStrings.intervalOfWriting;

const limits = [5, 10, 15, 20, 30];

/** What all games of the current set have in common. */
export const GameCommonSettingsScreenContainer = defineSettingsScreen({
  name: ScreenName.GAME_COMMON_SETTINGS_SCREEN,
  topBarId: "GAME_COMMON_SETTINGS_TOP_BAR",
  // A function, so the text is read when the title is asked for and not when the module loads.
  getTitle: () => gameSettingStrings.practiceSettings,
  // The store of the set is handed over twice: to the keeper, and to the delegate for the settings
  // that are kept in it.
  createKeeper: (eventBus, { setStore }) =>
    createRecordKeeper(
      eventBus,
      setStore,
      SetExtraDataName.SET_GAME_COMMON_SETTINGS,
      new GameCommonSettingsDelegate(setStore),
    ),
  // Only the first game section gets the intro, on a copy, so the section that createGameSections
  // returned stays as it was. Of the review rows only the interval is used. Its description comes
  // after the spread and so replaces one the row may bring. It is the text for speaking when the
  // set has a writing interval of its own, and the text for writing when that is missing or 0.
  view: (open) => (
    <SettingsForm
      {...open}
      testID="GAME_COMMON_SETTINGS_SCREEN"
      sections={[
        ...createGameSections(open, limits).map((section, index) =>
          index === 0 ? { ...section, intro: gameSettingStrings.forAllGames } : section,
        ),
        { rows: [], children: <NoteRows {...open} /> },
        {
          header: strings.SPACED_REPETITION_FACTORS,
          rows: [{ ...createReviewRows(open).interval, description: describeInterval(open) }],
        },
        { header: gameSettingStrings.moreSettings, rows: [], children: <MoreRows {...open} /> },
      ]}
    />
  ),
});
