import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { coverImages } from "../../coverImages";

export class ObservableAddWordBookScreen extends ObservableScreen {
  @observable accessor categoryName = "";
  /** A built-in cover by its id, or the address of a picture. */
  @observable accessor categoryImage = coverImages[0]?.id ?? "";
  @observable accessor isSaving = false;

  constructor(componentId: string) {
    super(componentId, ScreenName.ADD_WORDBOOK_CONTAINER);
  }
}
