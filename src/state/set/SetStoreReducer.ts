/*
 * Turns the payloads of actions into changes of the set store. Sets that were fetched, downloaded
 * or added all take one path, which updates a known set or makes a new one, while the answer to an
 * edit touches only a set that the store already has. The progress in a clip is one value,
 * replaced whole by a fetch, a local save or a fitting answer to that save.
 */
import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import type { ObservableRemoteConfigStore } from "@/core/store/ObservableRemoteConfigStore";
import { type Handlers, StoreReducer } from "@/core/store/StoreReducer";
import { ObservableSet, type SetRecord } from "./ObservableSet";
import type { ObservableSetStore, VideoGameProgress } from "./ObservableSetStore";

export class SetStoreReducer extends StoreReducer {
  constructor(
    private readonly setStore: ObservableSetStore,
    private readonly remoteConfigStore: ObservableRemoteConfigStore,
  ) {
    super();
  }

  /**
   * Adds and updates, but removes nothing: a set that the list lacks stays in the store.
   */
  private readonly takeAll = ({
    setList,
  }: PayloadOf<ActionType.SET__DOWNLOAD_INCOMPATIBLE_SETS_SUCCEEDED>) => {
    for (const set of setList) this.take(set);
  };

  private readonly takeProgress = ({ videoId, cutClipId, progress }: VideoGameProgress) => {
    this.setStore.videoGameProgress = { videoId, cutClipId, progress };
  };

  /**
   * Must stay below the two fields above: fields are set in order, and this table reads both of
   * them while it is built.
   */
  protected override readonly handlers: Handlers = {
    [ActionType.SET__FETCH_ALL_SUCCEEDED]: this.takeAll,
    [ActionType.SET__FETCH_SUCCEEDED]: this.takeAll,
    [ActionType.SET__DOWNLOAD_SETS_SUCCEEDED]: this.takeAll,
    [ActionType.SET__DOWNLOAD_INCOMPATIBLE_SETS_SUCCEEDED]: this.takeAll,
    [ActionType.PLAYLIST__FETCH_ALL_SUCCEEDED]: this.takeAll,
    [ActionType.SET__ADD_SUCCEEDED]: ({ set }) => this.take(set),
    // The answer may carry only what was edited.
    [ActionType.SET__EDIT_SUCCEEDED]: ({ set }) => this.setStore.sets.get(set.setId)?.update(set),
    [ActionType.SET__SELECT]: ({ setId }) => {
      this.setStore.currentSetId = setId;
    },
    [ActionType.VIDEO_GAME__PROGRESS_FETCH_SUCCEEDED]: this.takeProgress,
    [ActionType.VIDEO_GAME__PROGRESS_FETCH_FAILED]: this.takeProgress,
    // At once: the server may be out of reach for days.
    [ActionType.VIDEO_GAME__PROGRESS_SAVE]: ({ cutClipId = "", ...played }) =>
      this.takeProgress({ ...played, cutClipId }),
    // By now the learner may be at another clip.
    [ActionType.VIDEO_GAME__PROGRESS_SAVE_SUCCEEDED]: (sent) => {
      const open = this.setStore.videoGameProgress;
      // Both ids have to match, as one video can have several clips. With no progress in the
      // store, nothing matches and the answer is dropped.
      if (open?.videoId === sent.videoId && open.cutClipId === sent.cutClipId) this.takeProgress(sent);
    },
  };

  /** Views hold the sets that they show, so a known one is updated in place. */
  private take(set: SetRecord): void {
    const known = this.setStore.sets.get(set.setId);
    if (known) known.update(set);
    else this.setStore.sets.set(set.setId, new ObservableSet(this.remoteConfigStore, set));
  }
}
