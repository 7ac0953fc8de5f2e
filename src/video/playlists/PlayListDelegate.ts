import { computed, observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { SetStatus } from "@/core/enums/SetStatus";
import { SetType } from "@/core/enums/SetType";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableSet } from "@/state/set/ObservableSet";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { readVideoFacts } from "@/state/video/readVideoFacts";

const getTime = ({ createdAt }: ObservableSet) => createdAt?.getTime() ?? 0;

/** Knows the learner's playlists, and what stands in them. */
export class PlayListDelegate {
  /** By list, then by video. A list that could not be read is missing. */
  private readonly videos = observable.map<string, ReadonlyMap<string, SavedTerm>>(undefined, {
    deep: false,
  });

  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "sets">,
  ) {}

  /** The newest first. */
  @computed get playLists(): readonly ObservableSet[] {
    return [...this.setStore.sets.values()]
      .filter(({ setType, setStatus }) => setType === SetType.PLAY_LIST && setStatus === SetStatus.ACTIVE)
      .sort((first, second) => getTime(second) - getTime(first));
  }

  /** Undefined until they are loaded. */
  getVideos(setId: string): ReadonlyMap<string, SavedTerm> | undefined {
    return this.videos.get(setId);
  }

  readonly loadVideosForPlayLists = (): void => {
    for (const { setId } of this.playLists) void this.loadVideosForPlayList(setId);
  };

  /** A list that cannot be read is shown as before. */
  async loadVideosForPlayList(setId: string): Promise<void> {
    const found = await this.eventBus
      .request(ActionType.VIDEO__PLAY_LIST_FETCH, { setId })
      .catch(() => undefined);
    if (!found) return;
    const videos = new Map(
      found.vocabularyList.map((term) => [readVideoFacts(term.vocabularyText).videoId, term] as const),
    );
    runInAction(() => this.videos.set(setId, videos));
  }
}
