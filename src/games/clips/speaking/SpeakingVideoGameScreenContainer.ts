/*
 * Ties the spoken-clip model, its delegate and the view together under the name of the speaking
 * screen, leaving the opening and wiring to the shared clip-game definition.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { DialogLine } from "@/state/video/VideoRecord";
import { defineClipGame } from "../frame/defineClipGame";
import { ObservableSpokenClipScreen } from "../frame/ObservableSpokenClipScreen";
import { SpeakingVideoGameScreenDelegate } from "./SpeakingVideoGameScreenDelegate";
import { SpeakingView } from "./SpeakingView";

export const SpeakingVideoGameScreenContainer = defineClipGame({
  name: ScreenName.SPEAKING_VIDEO_GAME_SCREEN,
  Model: ObservableSpokenClipScreen<DialogLine>,
  Delegate: SpeakingVideoGameScreenDelegate,
  View: SpeakingView,
});
