/*
 * Defines the screen on which the games of the current set are switched on or off. The table of
 * games supplies the rows and getFeatureSettings the values; the two meet in the feature name,
 * which serves as the field of a row. The record keeper combines that reading with the name under
 * which the set keeps the record.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { gameTable } from "@/state/games/gameTable";
import { type FeatureSettings, getFeatureSettings } from "@/state/set/getFeatureSettings";
import { createRecordKeeper } from "../form/createRecordKeeper";
import { defineSettingsScreen } from "../form/defineSettingsScreen";
import type { GameSettingRow } from "../form/GameSettingRow";
import { SettingsForm } from "../form/SettingsForm";
import { gameSettingStrings } from "../gameSettingStrings";

/** The hub spells this button its own way. */
const ids: { [Feature in keyof FeatureSettings]?: string } = {
  wordConstructorEnabled: "WORD_CONSTRUCTOR_BTN",
};

/**
 * A game without a feature has nothing to switch and gives no row. The test ID comes from the
 * table unless ids has one for the feature, as for wordConstructorEnabled.
 */
const createRows = (): GameSettingRow<FeatureSettings>[] =>
  gameTable.flatMap(({ feature, testID, getName, getDescription }) =>
    feature
      ? [{ field: feature, testID: ids[feature] ?? testID, text: getName(), description: getDescription() }]
      : [],
  );

/** Which games the current set offers. */
export const FeatureManagementScreenContainer = defineSettingsScreen({
  name: ScreenName.FEATURE_MANAGEMENT_SCREEN,
  topBarId: "FEATURE_MANAGEMENT_TOP_BAR",
  getTitle: () => gameSettingStrings.chooseGames,
  hasSaveButton: true,
  createKeeper: (eventBus, { setStore }) =>
    createRecordKeeper(eventBus, setStore, SetExtraDataName.SET_FEATURE_SETTINGS, {
      // The set is looked up at each call, so the values belong to the set that is current at that
      // moment, not to the one from when the keeper was made.
      getCurrentSettings: () => getFeatureSettings(setStore.currentSet),
    }),
  view: (open) => (
    <SettingsForm
      {...open}
      testID="FEATURE_MANAGEMENT_SCREEN"
      sections={[{ intro: gameSettingStrings.chooseGamesDesc, rows: createRows() }]}
    />
  ),
});
