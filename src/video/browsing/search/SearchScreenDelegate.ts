import { action } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { Observer } from "@/core/observer/Observer";
import { constants } from "@/core/tables/constants";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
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
    this.observer.reaction(() => this.model.filter.options, this.search);
  };

  readonly stop = (): void => clearTimeout(this.timer);

  readonly goBack = (): void => this.navigatorDelegate.dismissScreen();

  readonly onChangeText = action((text: string): void => {
    this.model.text = text;
    clearTimeout(this.timer);
    this.timer = setTimeout(this.search, TYPING_PAUSE);
  });

  readonly search = (): void => {
    clearTimeout(this.timer);
    this.goVideoDelegate.reset();
    if (!this.model.isEmpty) this.load();
  };

  /** Shows the hits of one of the chosen topics. */
  readonly showCategory = (id: string): void => {
    this.goVideoDelegate.reset(id);
    this.load();
  };

  readonly toggleFilter = action((): void => {
    this.model.isFilterOpen = !this.model.isFilterOpen;
  });

  readonly openAllCategories = (): void =>
    this.navigatorDelegate.push(ScreenName.CATEGORY_ALL_SCREEN, { categories: this.params.categories });

  readonly openPopup = (video: ObservableGoVideo): void =>
    this.navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, {
      video: convertToObservableVideoDetail(video),
    });

  private load(): void {
    const { text, filter } = this.model;
    this.goVideoDelegate.searchVideo({
      text: text.trim(),
      options: filter.options,
      number: constants.NUMBER_GET_FIRST_ITEM,
    });
  }
}
