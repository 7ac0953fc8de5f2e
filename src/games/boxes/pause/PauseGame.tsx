/*
 * Builds the pause light box registered under the PAUSE_GAME screen name.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { definePauseBox } from "./definePauseBox";

export const PauseGameContainer = definePauseBox(ScreenName.PAUSE_GAME);
