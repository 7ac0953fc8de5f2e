/*
 * Holds what the video list screen observes: the list itself and the two ways of playing it.
 */
import { observable } from "mobx";
import { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableVideoListScreen extends ObservableScreen {
  /**
   * With `deep: false` MobX tracks which sets are in the map, but does not make the sets
   * themselves observable.
   */
  readonly videoListState = new ObservableGoVideoListState(
    observable.map<string, ObservableVideoSet>(undefined, { deep: false }),
  );
  @observable accessor isPlayListLoop = false;
  @observable accessor isPlayListShuffle = false;
}
