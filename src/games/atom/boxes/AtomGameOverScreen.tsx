import { ScreenName } from "@/core/enums/ScreenName";
import { defineScoreBox } from "../../boxes/game-over/defineScoreBox";

/** Ends the game when its moves have run out. */
export const AtomGameOverScreenContainer = defineScoreBox(ScreenName.ATOM_GAME_OVER_SCREEN);
