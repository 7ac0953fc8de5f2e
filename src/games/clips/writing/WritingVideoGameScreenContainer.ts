/*
 * Binds the question model, the delegate and `WritingView` to the writing game's screen name.
 * Model and delegate share `ClipWritingQuestion`, so the view receives what the delegate makes of
 * each line.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineClipGame } from "../frame/defineClipGame";
import { ObservableClipQuestionScreen } from "../frame/ObservableClipQuestionScreen";
import { type ClipWritingQuestion, WritingVideoGameScreenDelegate } from "./WritingVideoGameScreenDelegate";
import { WritingView } from "./WritingView";

export const WritingVideoGameScreenContainer = defineClipGame({
  name: ScreenName.WRITING_VIDEO_GAME_SCREEN,
  Model: ObservableClipQuestionScreen<ClipWritingQuestion>,
  Delegate: WritingVideoGameScreenDelegate,
  View: WritingView,
  isTyped: true,
});
