import { observable, observableRef } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { CutClip } from "../cut/CutClip";

export class ObservableProgressGameScreen extends ObservableScreen {
  /** The learner has chosen what to play with. */
  @observable accessor isCutted: boolean;
  /** The clips that the learner has cut from the video, the latest first. */
  @observableRef accessor clips: readonly CutClip[] = [];

  constructor(componentId: string, isCutted = false) {
    super(componentId, ScreenName.PROGRESS_GAME_SCREEN);
    this.isCutted = isCutted;
  }
}
