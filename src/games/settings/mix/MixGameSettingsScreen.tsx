/*
 * Defines the settings form of the mixed game, which brings together two kinds of storage. The
 * usual game settings belong to the current set and are saved as one record when the screen is
 * left. The kinds of questions are kept in the global data storage instead: their row publishes an
 * action itself, so they bypass the keeper and the form's save.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ScreenName } from "@/core/enums/ScreenName";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { joinTexts } from "@/core/strings/joinTexts";
import { strings } from "@/core/strings/strings";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { createGameSections } from "../common/createGameSections";
import { createRecordKeeper } from "../form/createRecordKeeper";
import { defineSettingsScreen } from "../form/defineSettingsScreen";
import type { OpenSettings } from "../form/GameSettingsScreenDelegate";
import { SettingsForm } from "../form/SettingsForm";
import { getSettingsTitle } from "../getSettingsTitle";
import { ChooseGame } from "./ChooseGame";
import { dataMixGame, getMixedGames } from "./getMixedGames";
import { MixGameSettingsDelegate } from "./MixGameSettingsDelegate";

/**
 * Just the parts of an open screen that the row uses. It takes no settings from the form, hence
 * the plain object type.
 */
type Props = Pick<OpenSettings<object>, "observableScreen" | "eventBus" | "rootStore">;

/** The kinds of questions. The device keeps them for all sets, as soon as they are chosen. */
const MixedGamesRow = observer(function MixedGamesRow({ observableScreen, eventBus, rootStore }: Props) {
  const [visible, setVisible] = useState(false);
  // Read while an observer renders, so the row follows the storage if that is observable, and a
  // saved selection then appears in the description without further code here.
  const selected = getMixedGames(rootStore.globalVarStore.dataStorage);
  // Filtering the full table gives the names in the table's order, not in the order in which the
  // games were ticked. An id that the table lacks adds no name.
  const names = dataMixGame.filter(({ id }) => selected.includes(id)).map(({ getName }) => getName());
  return (
    <>
      <SectionRow
        testID="CHOOSE_GAMES_BTN"
        leftText={strings.Choose_games}
        description={joinTexts(names)}
        showArrow
        onPress={() => setVisible(true)}
      />
      <ChooseGame
        screenLayout={observableScreen.screenLayout}
        visible={visible}
        selectGame={selected}
        onSave={(selectMixGame) => {
          // Published on each closing of the page, with the complete list of ids and not just the
          // change. Leaving the settings screen afterwards has no part in storing it.
          eventBus.publish(createAction(ActionType.SAVE_GLOBAL_DATA_STORAGE, { selectMixGame }));
          setVisible(false);
        }}
      />
    </>
  );
});

/** Each word is asked in several ways: five make a play long enough. */
const limits = [2, 3, 4, 5];

/** The current set's settings for the mixed game. */
export const MixGameSettingsScreenContainer = defineSettingsScreen({
  name: ScreenName.MIX_GAME_SETTINGS_SCREEN,
  topBarId: "FLASHCARD_LISTENING_SETTINGS_TOP_BAR",
  getTitle: () => getSettingsTitle(ScreenName.MIX_GAME_SCREEN),
  // The delegate here only reads, filling gaps with defaults; writing is added by
  // createRecordKeeper, which stores the whole record.
  createKeeper: (eventBus, { setStore }) =>
    createRecordKeeper(
      eventBus,
      setStore,
      SetExtraDataName.SET_MIX_GAME_SETTINGS,
      new MixGameSettingsDelegate(setStore),
    ),
  // The first section has no rows of its own because its content is not a field of the settings;
  // the sections of the common game settings follow it.
  view: (open) => (
    <SettingsForm
      {...open}
      testID="FLASHCARD_LISTENING_SETTINGS_SCREEN"
      sections={[{ rows: [], children: <MixedGamesRow {...open} /> }, ...createGameSections(open, limits)]}
    />
  ),
});
