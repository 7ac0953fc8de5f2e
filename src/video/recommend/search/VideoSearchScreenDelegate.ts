import { action, runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { SuggestTextDelegate } from "@/dictionary/translate/SuggestTextDelegate";
import { ObservableSuggestItem } from "@/state/content/ObservableSuggestItem";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { convertToObservableVideosSearch } from "../../browsing/lists/convertToObservableVideosSearch";
import { type SubtitleTrack, VideoApi } from "../../catalogue/VideoApi";
import { findTrack } from "../../subtitles/findTrack";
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
  /** By video: the filter and the badge ask for the same. */
  private readonly tracks = new Map<string, readonly SubtitleTrack[]>();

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
      langTarget: this.language,
      saveSetting: this.saveFilter,
    });

  readonly pasteLink = (): void => this.navigatorDelegate.push(ScreenName.VIDEO_SUGGEST_SCREEN);

  readonly goBack = (): void => this.navigatorDelegate.dismissScreen();

  private readonly saveFilter = (filter: SubtitleFilter): void => {
    runInAction(() => {
      this.model.filterParams = filter;
    });
    if (this.model.searchedText) this.restart();
  };

  private get language(): string {
    return this.setStore.currentSet?.learningLanguageCode ?? "en";
  }

  private readonly getTracks = async (videoId: string): Promise<readonly SubtitleTrack[]> => {
    const tracks = this.tracks.get(videoId) ?? (await VideoApi.getTracks(videoId));
    this.tracks.set(videoId, tracks);
    return tracks;
  };

  /** The hits don't wait for their badges, and do without them where the server fails. */
  private async markSubtitled(videoId: string): Promise<void> {
    const tracks = await this.getTracks(videoId).catch(() => []);
    if (findTrack(tracks, this.language)) runInAction(() => this.model.subtitled.add(videoId));
  }

  private restart(): void {
    const { videoList, searchedText, filterParams } = this.model;
    videoList.clear();
    void videoList.start<number>(async ({ cursor: first = 1 }) => {
      for (let page = first; ; page++) {
        const hits = await searchHostVideos(searchedText, page);
        const found = await filterHits(hits, filterParams, this.getTracks);
        const noMore = hits.length === 0;
        if (found.length > 0 || noMore || page - first + 1 >= PATIENCE)
          return {
            items: found.map((hit) => convertToObservableVideosSearch(hit)),
            noMore,
            cursor: page + 1,
            onListed: () => {
              for (const { videoId } of found) void this.markSubtitled(videoId);
            },
          };
      }
    });
  }
}
