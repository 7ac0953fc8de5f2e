/*
 * Turns typing, submitting and filter changes into catalogue searches. They all end in `restart`,
 * which clears the list when nothing is asked for, searches by topic when topics are chosen, and
 * otherwise searches the whole catalogue. The results go into the `videoList` of the screen model,
 * which the video delegate is given at construction. `start` has to run once for filter changes to
 * be noticed, and `stop` has to run at the end to drop a waiting search.
 */
import { action, observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { constants } from "@/core/tables/constants";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import type { ObservableGoCategory } from "@/state/video/ObservableGoCategory";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { VideoQuery } from "../../catalogue/VideoApi";
import { ObservableVideoFilter } from "../filter/ObservableVideoFilter";
import { GoVideoDelegate } from "../lists/GoVideoDelegate";

interface HomeSearchParams {
  /** The topics to offer. */
  categories: readonly ObservableGoCategory[];
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.HOME_SEARCH_SCREEN]: HomeSearchParams;
  }
}

export class ObservableHomeSearchScreen extends ObservableScreen {
  @observable accessor text = "";
  @observable accessor isFilterOpen = false;
  readonly filter = new ObservableVideoFilter();
  readonly videoList = new ObservableGoVideoListState();

  /** Nothing has been asked for yet. */
  get isEmpty(): boolean {
    return !this.text.trim() && this.filter.isEmpty;
  }
}

/**
 * In milliseconds, as `setTimeout` takes it.
 */
const TYPING_PAUSE = 300;

/** Searches the catalogue while the learner types and chooses. */
export class SearchScreenDelegate {
  private readonly goVideoDelegate: GoVideoDelegate;
  /**
   * At most one search waits at a time: whoever sets a new timer clears the old one first.
   */
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(private readonly screen: OpenScreen<HomeSearchParams, ObservableHomeSearchScreen>) {
    const { eventBus, observableScreen, rootStore } = screen;
    this.goVideoDelegate = new GoVideoDelegate(eventBus, rootStore.setStore, observableScreen.videoList);
  }

  readonly start = (): void => {
    const { observableScreen, observer } = this.screen;
    // A changed filter searches at once, without the typing pause.
    observer.reaction(() => observableScreen.filter.options, this.restart);
  };

  readonly stop = (): void => clearTimeout(this.timer);

  readonly goBack = (): void => this.screen.navigatorDelegate.dismissScreen();

  /**
   * Each key stroke starts the pause anew. With strokes at 0 and 200 ms the first timer is
   * cleared, and one search runs at about 500 ms with the whole text.
   */
  readonly onChangeText = action((text: string): void => {
    this.screen.observableScreen.text = text;
    clearTimeout(this.timer);
    this.timer = setTimeout(this.restart, TYPING_PAUSE);
  });

  /** Searches for what is typed and chosen now. */
  readonly restart = (): void => {
    const { observableScreen } = this.screen;
    // Submitting or changing a filter during the pause searches right away; without this line the
    // waiting timer would run the same search a second time.
    clearTimeout(this.timer);
    if (observableScreen.isEmpty) this.goVideoDelegate.reset();
    else if (observableScreen.filter.categories.length > 0) this.searchMovieByEachCategory();
    else this.fetchSearchKestAtc();
  };

  /** Counts the hits of each chosen topic, and lists those of one: without `catId`, of the one with the most. */
  readonly searchMovieByEachCategory = (catId?: string): void => {
    // The list is reset before the load, so that the new search does not add to the hits of the
    // last one.
    this.goVideoDelegate.reset(catId);
    this.load(this.screen.observableScreen.filter.options);
  };

  /** In the whole catalogue. */
  private fetchSearchKestAtc(): void {
    this.goVideoDelegate.reset();
    // `categories` must follow the spread, so that the empty list replaces the one from the
    // filter.
    this.load({ ...this.screen.observableScreen.filter.options, categories: [] });
  }

  readonly toggleFilter = action((): void => {
    const { observableScreen } = this.screen;
    observableScreen.isFilterOpen = !observableScreen.isFilterOpen;
  });

  /**
   * Passes on the topics that this screen was opened with, in their given order.
   */
  readonly openAllCategories = (): void => {
    const { navigatorDelegate, passedProps } = this.screen;
    navigatorDelegate.push(ScreenName.CATEGORY_ALL_SCREEN, { categories: passedProps.categories });
  };

  readonly openPopup = (video: ObservableGoVideo): void =>
    this.screen.navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, {
      video: convertToObservableVideoDetail(video),
    });

  /**
   * Shared by both kinds of search. The text is read and trimmed at this moment, so " whale " is
   * searched as "whale", and a search by filters alone has no words.
   */
  private load(options: VideoQuery): void {
    this.goVideoDelegate.searchVideo({
      text: this.screen.observableScreen.text.trim(),
      options,
      number: constants.NUMBER_GET_FIRST_ITEM,
    });
  }
}
