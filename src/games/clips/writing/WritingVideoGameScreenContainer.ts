import { ScreenName } from "@/core/enums/ScreenName";
import { defineClipGame } from "../frame/defineClipGame";
import { ObservableClipQuestionScreen } from "../frame/ObservableClipQuestionScreen";
import { ClipWritingDelegate, type WritingQuestion } from "./ClipWritingDelegate";
import { ClipWritingView } from "./ClipWritingView";

export const WritingVideoGameScreenContainer = defineClipGame({
  name: ScreenName.WRITING_VIDEO_GAME_SCREEN,
  Model: ObservableClipQuestionScreen<WritingQuestion>,
  Delegate: ClipWritingDelegate,
  View: ClipWritingView,
});
