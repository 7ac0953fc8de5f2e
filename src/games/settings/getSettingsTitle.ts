import { formatString } from "@/core/strings/formatString";
import { type GameScreenName, getGame } from "@/state/games/gameTable";
import { gameSettingStrings } from "./gameSettingStrings";

/** Names the game that the settings are for. */
export const getSettingsTitle = (screenName: GameScreenName): string =>
  formatString(gameSettingStrings.settingsOf, getGame(screenName).getName());
