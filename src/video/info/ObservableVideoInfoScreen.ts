import { computed, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { VideoRecord } from "@/state/video/VideoRecord";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { CutClip } from "../clip-book/CutClip";
import type { ClipProgress } from "../progress/ClipProgress";
import { ObservableVideoInfoListState } from "./ObservableVideoInfoListState";
import type { VideoInfoParams } from "./VideoInfoParams";

export class ObservableVideoInfoScreen extends ObservableScreen {
  @observableRef accessor video: ObservableVideoSet | null;
  @observableRef accessor clipDetail: VideoRecord | null = null;
  @observable accessor fetchState = ActivityState.ACTIVE;
  /** Those that the learner has cut from the video, the latest first. */
  @observableRef accessor clips: readonly CutClip[] = [];
  /** Null while it is not known, which is not the same as nothing played. */
  @observableRef accessor clipProgress: readonly ClipProgress[] | null = null;
  readonly videoListState: ObservableVideoInfoListState;

  constructor(params: VideoInfoParams) {
    super();
    this.video = params.video;
    this.videoListState = new ObservableVideoInfoListState(params);
  }

  /** A link gives no more than the id. */
  @computed get isKnown(): boolean {
    return Boolean(this.clipDetail || this.video?.title);
  }

  /** A play list is shown whole, so that the learner sees where in it they are. */
  @computed get listedVideos(): readonly ObservableVideoSet[] {
    const { videoList, isPlayList } = this.videoListState;
    return isPlayList ? videoList : videoList.filter(({ videoId }) => videoId !== this.video?.videoId);
  }
}
