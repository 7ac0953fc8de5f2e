import { action } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { VocabularySortType } from "@/core/enums/VocabularySortType";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { convertToObservableGoVideo } from "@/state/video/convertToObservableGoVideo";
import { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import type { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import { readVideoFacts } from "@/state/video/readVideoFacts";
import type { Page } from "@/ui-framework/lists/PagedList";
import type { VideoPage, VideoQuery } from "../../catalogue/VideoApi";
import { GoVideoListType } from "../GoVideoListType";
import { convertVocabularyToVideoSearch } from "./convertVocabularyToVideoSearch";

const HOST_ID_LENGTH = 11;

/** A saved video as the lists of the catalogue show it. */
export function convertVocabularyToVideoGo(vocabulary: SavedTerm): ObservableGoVideo {
  const facts = readVideoFacts(vocabulary.vocabularyText);
  return new ObservableGoVideo({
    _id: facts.videoId,
    title: facts.title,
    description: facts.description,
    image: facts.image,
    backdrop: facts.image,
    difficulty: facts.difficulty,
    difficultyDescription: facts.difficultyDescription,
    primaryCategory: facts.primaryCategory,
    topics: facts.topics.map((topic) => Number.parseInt(topic, 10)),
    duration: facts.duration,
    popularityWeight: 0,
    createdAt: vocabulary.createdAt ?? new Date(),
    updatedAt: vocabulary.updatedAt ?? new Date(),
    video: { file: "", host: false, yt: facts.videoId.length === HOST_ID_LENGTH ? facts.videoId : "" },
  });
}

interface ListQuery {
  /** The category, for a list of one. */
  id?: string;
  number?: number;
  options?: VideoQuery;
}

interface CategoryResult extends Omit<VideoPage, "hasNextPage"> {
  catId: string;
}

const toPage = ({ total, lastCursor, hasNextPage, list }: VideoPage): Page<ObservableGoVideo, string> => ({
  items: list.map((video) => convertToObservableGoVideo(video)),
  noMore: !hasNextPage || list.length === 0,
  cursor: lastCursor,
  totalCount: total,
});

/** Lists videos of the catalogue, or those that the learner keeps. What is shown stays until the new ones are there. */
export class GoVideoDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "watched" | "favorite">,
    readonly state: ObservableGoVideoListState,
  ) {}

  fetch(type: GoVideoListType, { id = "", number, options }: ListQuery = {}): void {
    const { eventBus } = this;
    if (type === GoVideoListType.RECENTLY)
      this.listPages((lastCursor) =>
        eventBus.request(ActionType.GO_VIDEO__RECENTLY_FETCH, { lastCursor, number, options }),
      );
    else if (type === GoVideoListType.CATEGORY_ID)
      this.listPages((lastCursor) =>
        eventBus.request(ActionType.GO_VIDEO__BY_CATEGORY_FETCH, { lastCursor, number, options, id }),
      );
    else if (type === GoVideoListType.HIGH_LIGHT) this.loadHighLightVideoData();
    else if (type === GoVideoListType.WATCHED) this.loadIsWatchedData();
    else this.loadSaved(this.setStore.favorite?.setId);
  }

  /** With categories among the options, the one with the most hits is listed; `reset` chooses another. */
  searchVideo({ text, options = {}, number }: ListQuery & { text: string }): void {
    void this.state.start<string>(async ({ cursor: after = "", listed }) => {
      const { catId } = this.state;
      const { data } = await this.eventBus.request(ActionType.GO_VIDEO__SEARCH, {
        text,
        options: catId ? { ...options, categories: [catId] } : options,
        number,
        after,
      });
      return "list" in data ? toPage(data) : this.toCategoryPage(data, listed);
    });
  }

  /** `done` runs when they are listed. */
  loadIsWatchedData(done?: () => void): void {
    this.loadSaved(this.setStore.watched?.setId, done);
  }

  /** Those of the videos that one of the learner's lists holds. */
  getVideosByIdsBySetId(ids: readonly string[], setId: string): Promise<readonly SavedTerm[]> {
    return this.eventBus.request(ActionType.VIDEO__ALL_VOCABULARY_FETCH, { ids, setId });
  }

  loadPlayList(setId: string): void {
    this.listSaved(
      async () => (await this.eventBus.request(ActionType.VIDEO__PLAY_LIST_FETCH, { setId })).vocabularyList,
    );
  }

  /** Empties the list for another one. `catId` chooses among the categories of a search. */
  @action reset(catId = ""): void {
    const { state } = this;
    state.clear();
    state.catId = catId;
    if (!catId) state.categoriesFilterLayout = [];
  }

  private listPages(fetchAfter: (lastCursor: string) => Promise<{ data: VideoPage }>): void {
    void this.state.start<string>(async ({ cursor = "" }) => toPage((await fetchAfter(cursor)).data));
  }

  private loadHighLightVideoData(): void {
    void this.state.start(async () => {
      const { data: highLightVideos } = (await this.eventBus.request(ActionType.GO_VIDEO__HIGH_LIGHT_FETCH))
        .data;
      return {
        items: highLightVideos.map((video) => convertToObservableGoVideo(video)),
        noMore: true,
        onListed: () =>
          this.eventBus.publish(createAction(ActionType.SAVE_GLOBAL_DATA_STORAGE, { highLightVideos })),
      };
    });
  }

  /** A list in which the learner has never kept anything has no set. */
  private loadSaved(setId: string | undefined, done?: () => void): void {
    const sortType = VocabularySortType.SORT_BY_UPDATE_TIME_DESC;
    this.listSaved(
      async () =>
        setId === undefined
          ? []
          : (await this.eventBus.request(ActionType.VIDEO__ALL_FETCH, { setId, sortType })).vocabularyList,
      done,
    );
  }

  private listSaved(fetchTerms: () => Promise<readonly SavedTerm[]>, done?: () => void): void {
    void this.state.start(async () => {
      const terms = await fetchTerms();
      return {
        items: terms.map(convertVocabularyToVideoGo),
        noMore: true,
        onListed: () => {
          this.state.videoInfoList?.replace(
            terms.map(convertVocabularyToVideoSearch).map((video) => [video.videoId, video]),
          );
          done?.();
        },
      };
    });
  }

  private toCategoryPage(
    results: readonly CategoryResult[],
    listed: number,
  ): Page<ObservableGoVideo, string> {
    const { state } = this;
    const sorted = [...results].sort((a, b) => b.total - a.total);
    const { catId = "", total = 0, lastCursor = "", list = [] } = sorted[0] ?? {};
    return {
      ...toPage({ total, lastCursor, list, hasNextPage: list.length > 0 && listed + list.length < total }),
      onListed: () => {
        if (state.catId) return;
        state.catId = catId;
        state.categoriesFilterLayout = sorted.map((result) => ({ catId: result.catId, total: result.total }));
      },
    };
  }
}
