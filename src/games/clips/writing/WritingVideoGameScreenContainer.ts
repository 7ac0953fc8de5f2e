import { ProgressGameType } from "@/core/enums/ProgressGameType";
import { defineClipGame } from "../frame/defineClipGame";
import { ObservableClipQuestionScreen } from "../frame/ObservableClipQuestionScreen";
import { ClipWritingDelegate, type WritingQuestion } from "./ClipWritingDelegate";
import { ClipWritingView } from "./ClipWritingView";

export const WritingVideoGameScreenContainer = defineClipGame({
  type: ProgressGameType.WRITE,
  Model: ObservableClipQuestionScreen<WritingQuestion>,
  Delegate: ClipWritingDelegate,
  View: ClipWritingView,
});
