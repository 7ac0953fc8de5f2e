import { ProgressGameType } from "@/core/enums/ProgressGameType";
import { defineClipGame } from "../frame/defineClipGame";
import { ClipQuizDelegate } from "./ClipQuizDelegate";
import { ClipQuizView } from "./ClipQuizView";
import { ObservableClipQuizScreen } from "./ObservableClipQuizScreen";

export const QuizVideoGameScreenContainer = defineClipGame({
  type: ProgressGameType.QUIZ,
  Model: ObservableClipQuizScreen,
  Delegate: ClipQuizDelegate,
  View: ClipQuizView,
});
