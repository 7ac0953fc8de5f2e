import { ActionType } from "@/core/actions/ActionType";
import { ObservableCategory } from "@/state/terms/ObservableCategory";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { BookListDelegate, type BookRecord } from "./BookListDelegate";
import type { ObservableCategoryListState } from "./ObservableCategoryListState";

/** Lists the learner's clip books, each of which is a set of its own. */
export class ClipBookListDelegate extends BookListDelegate {
  constructor(screen: ScreenTools, state: ObservableCategoryListState) {
    super(screen, state, ActionType.MANAGE__FETCH_CLIP_BOOK);
  }

  protected toModel(book: BookRecord): ObservableCategory {
    return new ObservableCategory(book);
  }
}
