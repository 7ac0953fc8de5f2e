import { type Game, gameTable, isOffered } from "@/state/games/gameTable";
import type { FeatureSettings } from "@/state/set/getFeatureSettings";

/** The games that the learner has not switched off. */
export const getOfferedGames = (features: FeatureSettings): readonly Game[] =>
  gameTable.filter((game) => isOffered(game, features));
