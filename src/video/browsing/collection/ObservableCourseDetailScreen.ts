import { computed, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { ObservableGoCourse } from "@/state/video/ObservableGoCourse";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { VideoRecord } from "@/state/video/VideoRecord";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export type Unit = NonNullable<ObservableGoCourse["units"]>[number];

export class ObservableCourseDetailScreen extends ObservableScreen {
  /** First what the opener knows of it, then all. */
  @observableRef accessor course: ObservableGoCourse;
  @observable accessor fetchState = ActivityState.ACTIVE;
  /** The unit on show. */
  @observableRef accessor unit: Unit | undefined;
  /** What the learner has watched of the collection, by video. */
  readonly viewing = observable.map<string, ObservableVideoSet>(undefined, { deep: false });
  /** Of the term that keeps it among the learner's favourites, or has kept it. */
  @observable accessor vocabularyId: string | undefined;
  @observable accessor vocabularyStatus: VocabularyStatus | undefined;

  constructor(course: ObservableGoCourse) {
    super();
    this.course = course;
  }

  get isFavorited(): boolean {
    return this.vocabularyStatus === VocabularyStatus.ACTIVE;
  }

  /** Of all units, in order. */
  @computed get clips(): VideoRecord[] {
    return (this.course.units ?? []).flatMap(({ dialogs }) => dialogs);
  }
}
