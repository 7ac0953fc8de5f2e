import { action } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { Observer } from "@/core/observer/Observer";
import { constants } from "@/core/tables/constants";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { GoVideoDelegate } from "../lists/GoVideoDelegate";
import type { GoVideoListParams } from "./GoVideoListParams";
import type { ObservableGoVideoListScreen } from "./ObservableGoVideoListScreen";

/** Lists the videos of a category, the most watched first. */
export class GoVideoListScreenDelegate {
  constructor(
    private readonly model: ObservableGoVideoListScreen,
    private readonly params: GoVideoListParams,
    private readonly observer: Observer,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly goVideoDelegate: GoVideoDelegate,
  ) {}

  readonly start = (): void => {
    this.observer.reaction(() => this.model.filter.options, this.reload);
    this.reload();
  };

  private readonly reload = (): void => {
    this.goVideoDelegate.reset();
    const { type, genre } = this.params;
    this.goVideoDelegate.fetch(type, {
      id: genre,
      number: constants.NUMBER_GET_FIRST_ITEM,
      options: { ...this.model.filter.options, sort: "popularityWeight", order: -1 },
    });
  };

  readonly toggleFilter = action((): void => {
    this.model.isFilterOpen = !this.model.isFilterOpen;
  });

  readonly openVideo = (video: ObservableGoVideo): void =>
    this.navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, {
      video: convertToObservableVideoDetail(video),
    });
}
