import { computed, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { FoundImage } from "./ImageSearchSaga";

export class ObservableImageSelectorScreen extends ObservableScreen {
  @observable accessor input: string;
  @observable accessor searchState = ActivityState.INACTIVE;
  /** Null before the first search. */
  @observableRef accessor images: readonly FoundImage[] | null = null;
  @observable accessor noMore = false;
  @observable accessor isRefreshing = false;
  @observableRef accessor selectedIds: ReadonlySet<number> = new Set();

  constructor(componentId: string, input = "") {
    super(componentId, ScreenName.IMAGE_SELECTOR_SCREEN);
    this.input = input;
  }

  @computed get selectedImages(): readonly FoundImage[] {
    return (this.images ?? []).filter(({ id }) => this.selectedIds.has(id));
  }
}
