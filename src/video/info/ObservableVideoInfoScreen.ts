import { computed, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { VideoRecord } from "@/state/video/VideoRecord";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { VideoStatistic } from "../catalogue/VideoStatistic";

export class ObservableVideoInfoScreen extends ObservableScreen {
  @observableRef accessor video: ObservableVideoSet | null;
  @observableRef accessor clipDetail: VideoRecord | null = null;
  @observable accessor fetchState = ActivityState.ACTIVE;
  @observableRef accessor statisticData: VideoStatistic["statisticData"] | null = null;
  @observableRef accessor moreLikeThis: readonly ObservableVideoSet[];

  constructor(
    componentId: string,
    video: ObservableVideoSet | null,
    moreLikeThis: readonly ObservableVideoSet[],
  ) {
    super(componentId, ScreenName.VIDEO_INFO_SCREEN);
    this.video = video;
    this.moreLikeThis = moreLikeThis;
  }

  get differentWords(): number {
    return this.statisticData?.statistic?.total ?? 0;
  }

  @computed get otherVideos(): readonly ObservableVideoSet[] {
    return this.moreLikeThis.filter(({ videoId }) => videoId !== this.video?.videoId);
  }
}
