import { action } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { Observer } from "@/core/observer/Observer";
import { constants } from "@/core/tables/constants";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { VideoQuery } from "../../catalogue/VideoApi";
import type { GoVideoDelegate } from "../lists/GoVideoDelegate";
import type { HomeSearchParams } from "./HomeSearchParams";
import type { ObservableHomeSearchScreen } from "./ObservableHomeSearchScreen";

const TYPING_PAUSE = 300;

/** Searches the catalogue while the learner types and chooses. */
export class SearchScreenDelegate {
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly model: ObservableHomeSearchScreen,
    private readonly params: HomeSearchParams,
    private readonly observer: Observer,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly goVideoDelegate: GoVideoDelegate,
  ) {}

  readonly start = (): void => {
    this.observer.reaction(() => this.model.filter.options, this.restart);
  };

  readonly stop = (): void => clearTimeout(this.timer);

  readonly goBack = (): void => this.navigatorDelegate.dismissScreen();

  readonly onChangeText = action((text: string): void => {
    this.model.text = text;
    clearTimeout(this.timer);
    this.timer = setTimeout(this.restart, TYPING_PAUSE);
  });

  /** Searches for what is typed and chosen now. */
  readonly restart = (): void => {
    clearTimeout(this.timer);
    if (this.model.isEmpty) this.goVideoDelegate.reset();
    else if (this.model.filter.categories.length > 0) this.searchMovieByEachCategory();
    else this.fetchSearchKestAtc();
  };

  /** Counts the hits of each chosen topic, and lists those of one: without `catId`, of the one with the most. */
  readonly searchMovieByEachCategory = (catId?: string): void => {
    this.goVideoDelegate.reset(catId);
    this.load(this.model.filter.options);
  };

  /** In the whole catalogue. */
  private fetchSearchKestAtc(): void {
    this.goVideoDelegate.reset();
    this.load({ ...this.model.filter.options, categories: [] });
  }

  readonly toggleFilter = action((): void => {
    this.model.isFilterOpen = !this.model.isFilterOpen;
  });

  readonly openAllCategories = (): void =>
    this.navigatorDelegate.push(ScreenName.CATEGORY_ALL_SCREEN, { categories: this.params.categories });

  readonly openPopup = (video: ObservableGoVideo): void =>
    this.navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, {
      video: convertToObservableVideoDetail(video),
    });

  private load(options: VideoQuery): void {
    this.goVideoDelegate.searchVideo({
      text: this.model.text.trim(),
      options,
      number: constants.NUMBER_GET_FIRST_ITEM,
    });
  }
}
