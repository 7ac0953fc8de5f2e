import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableCategoryListState } from "../../library/ObservableCategoryListState";

export class ObservableSelectWordBookScreen extends ObservableScreen {
  readonly categoryListState = new ObservableCategoryListState();

  constructor(componentId: string) {
    super(componentId, ScreenName.WORD_BOOK_SELECT_CONTAINER);
  }
}
