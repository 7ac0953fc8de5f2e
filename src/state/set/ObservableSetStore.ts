import { computed, observable, observableRef } from "mobx";
import { SetStatus } from "@/core/enums/SetStatus";
import { SetType } from "@/core/enums/SetType";
import { ObservableStore } from "@/core/store/ObservableStore";
import { assertExists } from "@/core/utils/assertExists";
import { PLAY_LIST_NAMES } from "@/database/models/playListNames";
import type { ObservableSet } from "./ObservableSet";

export interface VideoGameProgress {
  videoId: string;
  cutClipId: string;
  /** By game. */
  progress: Record<string, unknown>;
}

export class ObservableSetStore extends ObservableStore {
  /** Every known set of the learner, of any kind and status. */
  readonly sets = observable.map<string, ObservableSet>(undefined, { deep: false });
  @observable accessor currentSetId: string | undefined;
  /** Of the clip that is being played. */
  @observableRef accessor videoGameProgress: VideoGameProgress | undefined;

  @computed get currentSet(): ObservableSet | undefined {
    return this.currentSetId === undefined ? undefined : this.sets.get(this.currentSetId);
  }

  /** For code that runs only while a set is selected. */
  get existingCurrentSet(): ObservableSet {
    return assertExists(this.currentSet, "No set is selected");
  }

  get existingCurrentSetId(): string {
    return assertExists(this.currentSetId, "No set is selected");
  }

  /** The sets that can be learned from, by id. */
  @computed get existingActiveSetList(): ReadonlyMap<string, ObservableSet> {
    return new Map(
      [...this.sets].filter(
        ([, { setType, setStatus, setName }]) =>
          setType === SetType.LANGUAGE &&
          setStatus === SetStatus.ACTIVE &&
          !PLAY_LIST_NAMES.includes(setName),
      ),
    );
  }

  /** The set of watched videos. */
  @computed get watched(): ObservableSet | undefined {
    return this.findList(SetType.WATCHED_LIST);
  }

  @computed get favorite(): ObservableSet | undefined {
    return this.findList(SetType.FAVOURITE_LIST, "Favorite Video");
  }

  /** The set of favourite video collections. */
  @computed get favoriteCourse(): ObservableSet | undefined {
    return this.findList(SetType.FAVOURITE_COURSE_LIST, "Favorite Course");
  }

  override reset(other: ObservableSetStore): void {
    this.sets.replace(other.sets);
    this.currentSetId = other.currentSetId;
    this.videoGameProgress = other.videoGameProgress;
  }

  /** The oldest lists have no kind, and are known by their name. */
  private findList(type: SetType, name?: string): ObservableSet | undefined {
    const lists = [...this.sets.values()].filter(({ setStatus }) => setStatus !== SetStatus.DELETED);
    return (
      lists.find(({ setType }) => setType === type) ??
      lists.find(({ setType, setName }) => !setType && setName === name)
    );
  }
}
