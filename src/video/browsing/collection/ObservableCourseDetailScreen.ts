import { computed, observable, observableRef } from "mobx";
import { baseConstants } from "@/core/config/baseConstants";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableGoCourse } from "@/state/video/ObservableGoCourse";
import { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { VideoRecord } from "@/state/video/VideoRecord";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { getViewStatus } from "../lists/getViewStatus";

export class ObservableCourseDetailScreen extends ObservableScreen {
  /** First what the opener knows of it, then all. */
  @observableRef accessor course: ObservableGoCourse;
  @observable accessor fetchState = ActivityState.ACTIVE;
  /** The term that keeps it among the learner's favourites. */
  @observable accessor vocabularyId: string | undefined;
  readonly watchedVideos = new ObservableGoVideoListState(
    observable.map<string, ObservableVideoSet>(undefined, { deep: false }),
  );

  constructor(componentId: string, course: ObservableGoCourse) {
    super(componentId, ScreenName.COURSE_DETAIL_SCREEN);
    this.course = course;
  }

  get isFavorited(): boolean {
    return this.vocabularyId !== undefined;
  }

  @computed get clips(): VideoRecord[] {
    return (this.course.units ?? []).flatMap(({ dialogs }) => dialogs);
  }

  @computed get watchedCount(): number {
    return this.clips.filter(({ _id }) => this.getStatus(_id) > 0).length;
  }

  /** Where the learner goes on: the first clip that they have not seen to its end. */
  @computed get nextClip(): VideoRecord | undefined {
    const { finish } = baseConstants.viewStatus;
    return this.clips.find(({ _id }) => this.getStatus(_id) !== finish) ?? this.clips[0];
  }

  getStatus(id: string): ReturnType<typeof getViewStatus> {
    return getViewStatus(this.watchedVideos.videoInfoList, id);
  }
}
