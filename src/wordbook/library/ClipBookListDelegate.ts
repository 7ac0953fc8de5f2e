import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import { ObservableCategory } from "@/state/terms/ObservableCategory";
import { BookListDelegate, type BookRecord } from "./BookListDelegate";
import type { ObservableCategoryListState } from "./ObservableCategoryListState";

/** Lists the learner's clip books, each of which is a set of its own. */
export class ClipBookListDelegate extends BookListDelegate {
  constructor(eventBus: EventBus, setStore: ObservableSetStore, state: ObservableCategoryListState) {
    super(eventBus, setStore, state, ActionType.MANAGE__FETCH_CLIP_BOOK);
  }

  protected toModel(book: BookRecord): ObservableCategory {
    return new ObservableCategory(book);
  }
}
