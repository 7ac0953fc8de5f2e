/*
 * Loads a list in pages by sending a fetch action over the event bus and writing the answer into
 * the shared list state. `start` replaces the list and asks for offset 0, `fetch` continues from
 * the number of terms held, and both go through `fetchPage`. The current `list` object marks which
 * answers still count, so a late answer for a replaced or cleared list changes nothing.
 */
import { runInAction } from "mobx";
import type { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ActivityState } from "@/core/enums/ActivityState";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { once } from "@/core/events/once";
import { mergeList } from "@/core/utils/mergeList";
import { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import type { ObservableVocabularyListState } from "./ObservableVocabularyListState";

interface PageActions {
  fetch: ActionType;
  succeeded: ActionType;
  failed: ActionType;
}

interface PageAnswer {
  vocabularyList: readonly SavedTerm[];
  noMore: boolean;
  totalCount?: number;
}

/** Lists terms page by page into the state of a screen. A new list takes the place of the one before. */
export class TermPages<List extends object> {
  private list: List | undefined;

  constructor(
    private readonly eventBus: EventBus,
    private readonly state: ObservableVocabularyListState,
    private readonly actions: PageActions,
  ) {}

  /** What is shown stays until the first page has arrived. */
  start(list: List): void {
    // Set before the request, because answers are compared with this field by identity. An equal
    // but newly made object counts as another list.
    this.list = list;
    this.fetchPage(list, 0);
  }

  /** The next page, when there is one and none is on its way. */
  fetch(): void {
    // After an error the state is ERROR, not INACTIVE, so scrolling on does not repeat the
    // request; `start` does. If 40 terms were loaded and 3 have left, the next offset is 37.
    const { noMore, fetchState, vocabularyList } = this.state;
    // Terms that left the list no longer count for its pages either.
    if (this.list && !noMore && fetchState.get() === ActivityState.INACTIVE)
      this.fetchPage(this.list, vocabularyList?.size ?? 0);
  }

  clear(): void {
    // With no list, an answer still on its way matches nothing and is dropped.
    this.list = undefined;
    runInAction(() => {
      this.state.vocabularyList = null;
      this.state.noMore = false;
      this.state.totalCount = 0;
      this.state.isRefreshing.set(false);
      this.state.fetchState.set(ActivityState.INACTIVE);
    });
  }

  private fetchPage(list: List, offset: number): void {
    const { fetch, succeeded, failed } = this.actions;
    // Comes before the request is sent, so that an answer arriving at once is not overwritten with
    // ACTIVE.
    runInAction(() => this.state.fetchState.set(ActivityState.ACTIVE));
    this.eventBus.pubsub(
      createAction(fetch, { list, offset }),
      group(
        once(succeeded, (page: PageAnswer) => {
          if (list === this.list) this.takePage(page, offset);
        }),
        once(failed, () => {
          if (list === this.list) this.end(ActivityState.ERROR);
        }),
      ),
    );
  }

  private takePage({ vocabularyList, noMore, totalCount }: PageAnswer, offset: number): void {
    const { state } = this;
    // Each answer brings new models, so the selection is carried over by id. After a refresh only
    // terms on the new first page can keep it, since the older models are dropped.
    const selected = new Set(state.isSelectionModeOn.get() ? state.selectedVocabularyIds : []);
    const terms = vocabularyList.map((term) => {
      const model = new ObservableVocabulary(term);
      runInAction(() => model.isSelected.set(selected.has(term.vocabularyId)));
      return [term.vocabularyId, model] as const;
    });
    // One action, so observers see the rows, the count and the end of loading together.
    runInAction(() => {
      // Offset 0 merges into nothing and thereby replaces the old list; a later page is added to
      // what is shown.
      const shown = mergeList(offset === 0 ? null : state.vocabularyList, terms);
      state.vocabularyList = shown;
      state.totalCount = totalCount ?? shown.size;
      state.noMore = noMore;
      this.end(ActivityState.INACTIVE);
    });
  }

  private end(result: ActivityState): void {
    runInAction(() => {
      this.state.isRefreshing.set(false);
      this.state.fetchState.set(result);
    });
  }
}
