/*
 * Describes the choice of the English level to defineChoiceScreen: the current level, the rows of
 * the level table and the way from a choice back to settings.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { strings } from "@/core/strings/strings";
import { levels } from "@/core/tables/levels";
import { defineChoiceScreen } from "../choice/defineChoiceScreen";

export const LevelSettingScreenContainer = defineChoiceScreen({
  name: ScreenName.LEVEL_SCREEN,
  getTitle: () => strings.English_level,
  testID: "LEVEL_SETTING_SCREEN",
  topBarId: "TOP_BAR",
  getCurrent: ({ userStore }) => userStore.settings.level,
  getChoices: () => levels.map(({ id, displayName }) => ({ value: id, text: displayName })),
  // Gets the id that getChoices put in value, not the display name.
  toSettings: (level) => ({ [UserExtraDataName.USER_LEVEL]: level }),
});
