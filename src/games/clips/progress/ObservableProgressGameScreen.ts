import { observable, observableRef } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { Clip } from "@/video/clip-book/Clip";
import type { CutClip } from "@/video/clip-book/CutClip";
import type { ProgressGameParams } from "./ProgressGameParams";

export class ObservableProgressGameScreen extends ObservableScreen {
  /** What the games are played with: a long video gives way to the clip that is cut for a game. */
  @observableRef accessor clip: Clip;
  /** What cutting is good for, before the cutting screen. */
  @observable accessor showPopup = false;
  /** Each game with its steps. */
  @observable accessor showMore = false;
  /** The learner has chosen what to play with. */
  @observable accessor isCut: boolean;
  /** The clips that the learner has cut from the video, the latest first. */
  @observableRef accessor clips: readonly CutClip[] = [];
  /** The games are shown without what the server knows of them. */
  @observable accessor hasFailed = false;

  constructor(params: ProgressGameParams) {
    super();
    const { videoId, video, videoDetail, source, cutClipId, isCut } = params;
    this.clip = { videoId, video, videoDetail, source, cutClipId };
    this.isCut = isCut;
  }
}
