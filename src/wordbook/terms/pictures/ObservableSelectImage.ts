import { observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableSelectImage extends ObservableScreen {
  /** The text that pictures are looked for with. */
  @observable accessor term: string;
  /** The addresses of the pictures found so far. */
  @observableRef accessor photosFromStore: readonly string[] = [];
  @observable accessor searchState = ActivityState.ACTIVE;
  /** The last search brought nothing new. */
  @observable accessor stopLoadMore = false;

  constructor(componentId: string, term: string) {
    super(componentId, ScreenName.SELECT_IMAGE_POPUP);
    this.term = term;
  }
}
