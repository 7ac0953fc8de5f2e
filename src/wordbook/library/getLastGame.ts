import { ScreenName } from "@/core/enums/ScreenName";
import { type Game, gameTable, getGame } from "@/state/games/gameTable";

/** By the name that games store. Flashcards, for who has not played yet. */
export const getLastGame = (screenName?: string): Game =>
  gameTable.find((game) => game.mode && game.screenName === screenName) ??
  getGame(ScreenName.SPACED_REPETITION_SCREEN);
