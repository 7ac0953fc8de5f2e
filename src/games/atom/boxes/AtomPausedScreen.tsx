/*
 * Defines the shared pause box under the atom game's screen name.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { definePauseBox } from "../../boxes/pause/definePauseBox";

export const AtomPausedScreenContainer = definePauseBox(ScreenName.ATOM_PAUSED_SCREEN);
