import { type Game, gameTable } from "@/exercises/gameTable";
import type { FeatureSettings } from "@/state/set/getFeatureSettings";

/** The games that the learner has not switched off. */
export const getOfferedGames = (features: FeatureSettings): readonly Game[] =>
  gameTable.filter(({ feature }) => !feature || features[feature]);
