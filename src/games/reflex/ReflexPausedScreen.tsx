/*
 * Builds the pause box of this game from the shared definition, given only its screen name.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { definePauseBox } from "../boxes/pause/definePauseBox";

export const ReflexPausedScreenContainer = definePauseBox(ScreenName.REFLEX_PAUSED_SCREEN);
