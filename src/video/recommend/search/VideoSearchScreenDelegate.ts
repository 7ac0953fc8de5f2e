/*
 * Drives a video search screen: typed text leads to completions, and a submitted text either opens
 * a pasted YouTube video or fills a paged list of hits. The observable screen holds the shared
 * state, and the delegate changes it inside MobX actions. A search or a saved filter ends in
 * `restart`, which reads the searched text and the filter from the screen, so both have to be
 * stored before it is called. Each page of hits then passes through `filterHits`, and the subtitle
 * tracks fetched on the way are kept by video id, so that the badges can use them too.
 */
import { action, observable, observableRef, runInAction } from "mobx";
import { env } from "@/core/config/env";
import { ScreenName } from "@/core/enums/ScreenName";
import { SubType } from "@/core/enums/SubType";
import { createRequest } from "@/core/request/createRequest";
import { httpClient } from "@/core/request/httpClient";
import { constants } from "@/core/tables/constants";
import { fetchSuggestions } from "@/dictionary/translate/fetchSuggestions";
import { ObservableSuggestItem } from "@/state/content/ObservableSuggestItem";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { PagedList } from "@/ui-framework/lists/PagedList";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { convertToObservableVideosSearch, receiveHits } from "../../catalogue/receiveHits";
import { type SubtitleTrack, VideoApi } from "../../catalogue/VideoApi";
import { parseHostVideo } from "../../links/parseHostVideo";
import { findTrack } from "../../subtitles/chooseTracks";
import { ANY_LANGUAGE, createSubtitleFilter, type SubtitleFilter } from "../filter/SubtitleFilter";

/** Searches the videos of the whole world. An empty page is the last one; the first has the number 1. */
async function searchHostVideos(text: string, page: number) {
  const request = createRequest("get", env.OUTSIDE_URL, "/search-videos", {
    query: { q: text, page },
    hasTimeLimit: true,
  });
  // The body is typed as unknown on purpose: `receiveHits` gives the hits their shape, and callers
  // rely on `videoId` and `seconds` from there.
  return receiveHits((await httpClient.request<{ videosSearch?: unknown }>(request)).data.videosSearch);
}

const MINUTE = 60;
const ALL_TYPES = Object.values(SubType).length;

/** Those that fit. The host knows no filter, so each video is looked at. */
async function filterHits<Hit extends { videoId: string; seconds: number }>(
  hits: readonly Hit[],
  { langSub, typeSub, typeDuration }: SubtitleFilter,
  getTracks: (videoId: string) => Promise<readonly SubtitleTrack[]>,
): Promise<readonly Hit[]> {
  const row = constants.durList.find(({ id }) => id === typeDuration);
  // A row without `arr`, or no row for the id, gives an empty array, so the defaults let every
  // length from 0 seconds up pass. With an `arr` of [5, 10] the bounds are 300 and 600 seconds,
  // and both ends still fit.
  const [from = 0, to = Number.POSITIVE_INFINITY]: readonly number[] = row && "arr" in row ? row.arr : [];
  const fitting = hits.filter(({ seconds }) => seconds >= from * MINUTE && seconds <= to * MINUTE);
  // With any language and as many types chosen as `SubType` has values, the tracks can't change
  // the result, so none are requested. This also keeps videos that have no tracks at all, which
  // the check below would drop.
  if (langSub === ANY_LANGUAGE && typeSub.length === ALL_TYPES) return fitting;
  // Language and type have to match on the same track. A video with an automatic track in the
  // wanted language and a `tovi` track in another one doesn't fit when only `tovi` is chosen.
  const isWanted = (track: SubtitleTrack) =>
    (langSub === ANY_LANGUAGE || findTrack([track], langSub) !== undefined) &&
    typeSub.includes(track.auto ? SubType.youtube : SubType.tovi);
  // `Promise.all` keeps the order of `fitting`, which is why the index below finds the right
  // tracks. One failing request rejects the whole page.
  const tracks = await Promise.all(fitting.map(({ videoId }) => getTracks(videoId)));
  return fitting.filter((_, index) => tracks[index]?.some(isWanted));
}

export class ObservableVideoSearchScreen extends ObservableScreen {
  @observable accessor searchInput = "";
  /**
   * Held by reference: MobX notices a new filter object, but not a change inside the present one,
   * so a filter has to be replaced as a whole.
   */
  @observableRef accessor filterParams: SubtitleFilter = createSubtitleFilter();
  /** Completions of what is being typed. */
  @observableRef accessor suggestList: readonly ObservableSuggestItem[] = [];
  /** What the list below was searched for; empty before the first search. */
  @observable accessor searchedText = "";
  /**
   * Items are told apart by their video id.
   */
  readonly videoList = new PagedList<ObservableVideoSet>(({ videoId }) => videoId);
  /** The ids of the hits that have subtitles in the language that is learned. */
  readonly subtitled = observable.set<string>();
}

/** How many pages without anything that fits the filter are passed over at once. */
const PATIENCE = 3;

/** Searches the videos of the whole world, or opens the one whose link was pasted. */
export class VideoSearchScreenDelegate {
  /** By video: the filter and the badge ask for the same. */
  private readonly tracks = new Map<string, readonly SubtitleTrack[]>();

  constructor(private readonly screen: OpenScreen<object, ObservableVideoSearchScreen>) {}

  /**
   * Stores the text before anything else, because the answer for the completions is compared with
   * it later. Blank text and recognized links get no completions, and the old ones are cleared at
   * once.
   */
  readonly onChangeText = action((text: string): void => {
    const { observableScreen } = this.screen;
    observableScreen.searchInput = text;
    if (!text.trim() || parseHostVideo(text.trim())) {
      observableScreen.suggestList = [];
      return;
    }
    void fetchSuggestions(this.screen, text).then(
      action((texts) => {
        // An answer counts only while its text is still the input: after "ca" has grown to "cat",
        // the completions for "ca" are dropped. The `Set` removes repeated lines, and a missing
        // answer leaves the present list as it is.
        const { searchInput, searchedText } = observableScreen;
        // Completions that come after the search would hide its hits.
        if (texts && searchInput === text && searchedText !== text.trim())
          observableScreen.suggestList = [...new Set(texts)].map(
            (line) => new ObservableSuggestItem(undefined, line),
          );
      }),
    );
  });

  readonly search = (): void => this.searchText(this.screen.observableScreen.searchInput);

  /**
   * Takes the text as an argument, so it can search for something other than the input, which it
   * then overwrites with the trimmed text. Blank text does nothing and leaves the earlier hits in
   * place.
   */
  readonly searchText = (text: string): void => {
    const { navigatorDelegate, observableScreen } = this.screen;
    const wanted = text.trim();
    if (!wanted) return;
    const pasted = parseHostVideo(wanted);
    // Only YouTube links open a video directly. A link that `parseHostVideo` assigns to another
    // host is searched for as plain text.
    if (pasted?.host === "youtube") {
      navigatorDelegate.push(ScreenName.VIDEO_DETAIL_SCREEN, { videoId: pasted.id });
      return;
    }
    // One action, so observers see the three changes together. It has to come before `restart`,
    // which reads `searchedText` from the screen.
    runInAction(() => {
      observableScreen.searchInput = wanted;
      observableScreen.searchedText = wanted;
      observableScreen.suggestList = [];
    });
    this.restart();
  };

  readonly openVideo = (video: ObservableVideoSet): void =>
    this.screen.navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, { video });

  /**
   * The filter screen gets a copy of the current values and hands its result back through
   * `saveSetting`. `saveFilter` is an arrow function so that it keeps its `this` when called from
   * there.
   */
  readonly openFilter = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.VIDEO_FILTER_SETTING_SCREEN, {
      ...this.screen.observableScreen.filterParams,
      langTarget: this.language,
      saveSetting: this.saveFilter,
    });

  readonly pasteLink = (): void => this.screen.navigatorDelegate.push(ScreenName.VIDEO_SUGGEST_SCREEN);

  readonly goBack = (): void => this.screen.navigatorDelegate.dismissScreen();

  private readonly saveFilter = (filter: SubtitleFilter): void => {
    const { observableScreen } = this.screen;
    runInAction(() => {
      observableScreen.filterParams = filter;
    });
    // Before the first search there is nothing to repeat, so the filter is only stored and takes
    // effect with the next search.
    if (observableScreen.searchedText) this.restart();
  };

  private get language(): string {
    // Without a current set, or without a language in it, English is assumed.
    return this.screen.rootStore.setStore.currentSet?.learningLanguageCode ?? "en";
  }

  private readonly getTracks = async (videoId: string): Promise<readonly SubtitleTrack[]> => {
    // Only a finished answer is stored. A failed request throws before the next line, so a later
    // call asks again, and two calls that overlap for the same video may both send a request.
    const tracks = this.tracks.get(videoId) ?? (await VideoApi.getTracks(videoId));
    this.tracks.set(videoId, tracks);
    return tracks;
  };

  /** The hits don't wait for their badges, and do without them where the server fails. */
  private async markSubtitled(videoId: string): Promise<void> {
    // A failure counts as no tracks here, so the badge is merely missing. In `filterHits` the same
    // failure isn't caught and rejects the page.
    const tracks = await this.getTracks(videoId).catch(() => []);
    if (findTrack(tracks, this.language))
      runInAction(() => this.screen.observableScreen.subtitled.add(videoId));
  }

  private restart(): void {
    // Read once per search, so every page of this list uses the same text and filter, even if the
    // screen changes in the meantime.
    const { videoList, searchedText, filterParams } = this.screen.observableScreen;
    videoList.clear();
    void videoList.start<number>(async ({ cursor: first = 1 }) => {
      // Goes on to further pages while nothing fits, up to `PATIENCE` in one call. Starting at
      // page 1 without any match, it looks at pages 1, 2 and 3 and then returns no items, `noMore`
      // false and the cursor 4. An empty list of items therefore doesn't mean the end; only a page
      // without hits before filtering does.
      for (let page = first; ; page++) {
        const hits = await searchHostVideos(searchedText, page);
        const found = await filterHits(hits, filterParams, this.getTracks);
        const noMore = hits.length === 0;
        if (found.length > 0 || noMore || page - first + 1 >= PATIENCE)
          return {
            items: found.map((hit) => convertToObservableVideosSearch(hit)),
            noMore,
            cursor: page + 1,
            // Asks for the badges of the hits that passed. If the filter needed their tracks,
            // these are in the map already and no second request is made.
            onListed: () => {
              for (const { videoId } of found) void this.markSubtitled(videoId);
            },
          };
      }
    });
  }
}
