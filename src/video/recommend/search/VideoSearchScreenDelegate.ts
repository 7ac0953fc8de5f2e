import { action, runInAction } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import type { SuggestTextDelegate } from "@/dictionary/translate/SuggestTextDelegate";
import { ObservableSuggestItem } from "@/state/content/ObservableSuggestItem";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import { convertToObservableVideosSearch } from "@/state/video/convertToObservableVideosSearch";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import "../../detail/VideoDetailParams";
import { parseHostVideo } from "../../links/parseHostVideo";
import type { SubtitleFilter } from "../filter/SubtitleFilter";
import "../filter/VideoFilterParams";
import { filterHits } from "./filterHits";
import type { ObservableVideoSearchScreen } from "./ObservableVideoSearchScreen";
import { searchHostVideos } from "./searchHostVideos";

/** How many pages without anything that fits the filter are passed over at once. */
const PATIENCE = 3;

/** Searches the videos of the whole world, or opens the one whose link was pasted. */
export class VideoSearchScreenDelegate {
  private page = 0;
  /** Counts the requests: only the newest answer still belongs to the list. */
  private round = 0;

  constructor(
    private readonly model: ObservableVideoSearchScreen,
    private readonly setStore: Pick<ObservableSetStore, "currentSet">,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly suggestTextDelegate: Pick<SuggestTextDelegate, "searchSuggestAction">,
  ) {}

  readonly onChangeText = action((text: string): void => {
    this.model.searchInput = text;
    if (!text.trim() || parseHostVideo(text.trim())) {
      this.model.suggestList = [];
      return;
    }
    this.suggestTextDelegate.searchSuggestAction(text, {
      onSuccess: action((texts) => {
        const { searchInput, searchedText } = this.model;
        // Completions that come after the search would hide its hits.
        if (searchInput === text && searchedText !== text.trim())
          this.model.suggestList = [...new Set(texts)].map(
            (line) => new ObservableSuggestItem(undefined, line),
          );
      }),
    });
  });

  readonly search = (): void => this.searchText(this.model.searchInput);

  readonly searchText = (text: string): void => {
    const wanted = text.trim();
    if (!wanted) return;
    const pasted = parseHostVideo(wanted);
    if (pasted?.host === "youtube") {
      this.navigatorDelegate.push(ScreenName.VIDEO_DETAIL_SCREEN, { videoId: pasted.id });
      return;
    }
    runInAction(() => {
      this.model.searchInput = wanted;
      this.model.searchedText = wanted;
      this.model.suggestList = [];
    });
    this.restart();
  };

  readonly loadMore = (): void => {
    const { noMore, searchState, videoList } = this.model;
    if (videoList && !noMore && searchState === ActivityState.INACTIVE) void this.load();
  };

  readonly retry = (): void => void this.load();

  readonly openVideo = (video: ObservableVideoSet): void =>
    this.navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, { video });

  readonly openFilter = (): void =>
    this.navigatorDelegate.push(ScreenName.VIDEO_FILTER_SETTING_SCREEN, {
      ...this.model.filterParams,
      langTarget: this.setStore.currentSet?.learningLanguageCode ?? "en",
      saveSetting: this.saveFilter,
    });

  readonly goBack = (): void => this.navigatorDelegate.dismissScreen();

  private readonly saveFilter = (filter: SubtitleFilter): void => {
    runInAction(() => {
      this.model.filterParams = filter;
    });
    if (this.model.searchedText) this.restart();
  };

  private restart(): void {
    this.page = 0;
    runInAction(() => {
      this.model.videoList = null;
      this.model.noMore = false;
    });
    void this.load();
  }

  private async load(): Promise<void> {
    this.round += 1;
    const { round, model } = this;
    const { searchedText, filterParams } = model;
    const isCurrent = () => round === this.round;
    runInAction(() => {
      model.searchState = ActivityState.ACTIVE;
    });
    try {
      for (let tries = 1; ; tries++) {
        const hits = await searchHostVideos(searchedText, this.page + 1);
        const found = await filterHits(hits, filterParams);
        if (!isCurrent()) return;
        this.page += 1;
        if (found.length === 0 && hits.length > 0 && tries < PATIENCE) continue;
        runInAction(() => {
          const known = new Map((model.videoList ?? []).map((video) => [video.videoId, video]));
          for (const hit of found) known.set(hit.videoId, convertToObservableVideosSearch(hit));
          model.videoList = [...known.values()];
          model.noMore = hits.length === 0;
          model.searchState = ActivityState.INACTIVE;
        });
        return;
      }
    } catch {
      if (isCurrent())
        runInAction(() => {
          model.searchState = ActivityState.ERROR;
        });
    }
  }
}
