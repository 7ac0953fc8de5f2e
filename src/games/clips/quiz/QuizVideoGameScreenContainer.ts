import { ScreenName } from "@/core/enums/ScreenName";
import { defineClipGame } from "../frame/defineClipGame";
import { ClipQuizDelegate } from "./ClipQuizDelegate";
import { ClipQuizView } from "./ClipQuizView";
import { ObservableClipQuizScreen } from "./ObservableClipQuizScreen";

export const QuizVideoGameScreenContainer = defineClipGame({
  name: ScreenName.QUIZ_VIDEO_GAME,
  Model: ObservableClipQuizScreen,
  Delegate: ClipQuizDelegate,
  View: ClipQuizView,
});
