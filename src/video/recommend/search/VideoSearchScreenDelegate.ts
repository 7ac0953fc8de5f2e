import { action, runInAction } from "mobx";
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
    const { videoList, searchedText, filterParams } = this.model;
    videoList.clear();
    void videoList.start<number>(async ({ cursor: first = 1 }) => {
      for (let page = first; ; page++) {
        const hits = await searchHostVideos(searchedText, page);
        const found = await filterHits(hits, filterParams);
        const noMore = hits.length === 0;
        if (found.length > 0 || noMore || page - first + 1 >= PATIENCE)
          return {
            items: found.map((hit) => convertToObservableVideosSearch(hit)),
            noMore,
            cursor: page + 1,
          };
      }
    });
  }
}
