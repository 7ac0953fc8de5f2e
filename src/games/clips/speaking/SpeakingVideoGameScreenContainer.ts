import { ProgressGameType } from "@/core/enums/ProgressGameType";
import type { DialogLine } from "@/state/video/VideoRecord";
import { defineClipGame } from "../frame/defineClipGame";
import { ObservableClipQuestionScreen } from "../frame/ObservableClipQuestionScreen";
import { ClipSpeakingDelegate } from "./ClipSpeakingDelegate";
import { ClipSpeakingView } from "./ClipSpeakingView";

export const SpeakingVideoGameScreenContainer = defineClipGame({
  type: ProgressGameType.SHADOW,
  Model: ObservableClipQuestionScreen<DialogLine>,
  Delegate: ClipSpeakingDelegate,
  View: ClipSpeakingView,
});
