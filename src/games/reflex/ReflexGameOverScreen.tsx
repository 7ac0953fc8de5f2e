import { ScreenName } from "@/core/enums/ScreenName";
import { defineScoreBox } from "../boxes/game-over/defineScoreBox";

/** Ends the game at its first mistake. */
export const ReflexGameOverScreenContainer = defineScoreBox(ScreenName.REFLEX_GAME_OVER_SCREEN);
