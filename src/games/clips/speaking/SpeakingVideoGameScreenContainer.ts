import { ScreenName } from "@/core/enums/ScreenName";
import type { DialogLine } from "@/state/video/VideoRecord";
import { defineClipGame } from "../frame/defineClipGame";
import { ObservableClipQuestionScreen } from "../frame/ObservableClipQuestionScreen";
import { ClipSpeakingDelegate } from "./ClipSpeakingDelegate";
import { ClipSpeakingView } from "./ClipSpeakingView";

export const SpeakingVideoGameScreenContainer = defineClipGame({
  name: ScreenName.SPEAKING_VIDEO_GAME_SCREEN,
  Model: ObservableClipQuestionScreen<DialogLine>,
  Delegate: ClipSpeakingDelegate,
  View: ClipSpeakingView,
});
