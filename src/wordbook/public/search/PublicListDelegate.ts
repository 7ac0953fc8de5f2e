import { runInAction } from "mobx";
import type { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ActivityState } from "@/core/enums/ActivityState";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { once } from "@/core/events/once";
import type { LibrarySearch } from "../sagas/PublicLibrarySaga";
import type { LibraryLanguages } from "../words/toPublicVocabulary";
import type { ObservablePublicListState } from "./ObservablePublicListState";

interface Source<Item, Answer> {
  request: ActionType;
  succeeded: ActionType;
  failed: ActionType;
  read(answer: Answer, languages: LibraryLanguages): readonly Item[];
}

interface Search {
  text: string;
  languages: LibraryLanguages;
  /** Null when there is nothing more. */
  nextOffset: number | null;
}

const PAGE_SIZE = 30;

/** Searches the public library page by page. A new search takes the place of the one before. */
export class PublicListDelegate<Item, Answer extends { nextOffset: number | null }> {
  private search: Search | undefined;

  constructor(
    private readonly eventBus: EventBus,
    private readonly getLanguages: () => LibraryLanguages,
    private readonly state: ObservablePublicListState<Item>,
    private readonly source: Source<Item, Answer>,
  ) {}

  /** Does nothing when the same is already shown or on its way. */
  prepareAndSearch(text: string): void {
    const { learning, meaning } = this.getLanguages();
    const { search } = this;
    const isSame =
      text === search?.text && learning === search.languages.learning && meaning === search.languages.meaning;
    if (isSame && this.state.searchState !== ActivityState.ERROR) return;
    runInAction(() => {
      this.state.list = null;
    });
    this.start(text);
  }

  /** What is shown stays until the answer has arrived. */
  refresh(text: string): void {
    runInAction(() => {
      this.state.isRefreshing = true;
    });
    this.start(text);
  }

  /** The next page, when there is one and none is on its way. */
  readonly fetch = (): void => {
    if (this.search && !this.state.noMore && this.state.searchState === ActivityState.INACTIVE)
      this.fetchPage(this.search);
  };

  private start(text: string): void {
    this.search = { text, languages: this.getLanguages(), nextOffset: 0 };
    this.fetchPage(this.search);
  }

  private fetchPage(search: Search): void {
    const { text: searchTerm, languages, nextOffset: offset } = search;
    if (offset === null) return;
    const { request, succeeded, failed, read } = this.source;
    const languageCodePair = `${languages.learning}-${languages.meaning}`;
    const query: LibrarySearch = { languageCodePair, searchTerm, offset, limit: PAGE_SIZE };
    runInAction(() => {
      this.state.searchState = ActivityState.ACTIVE;
    });
    this.eventBus.pubsub(
      createAction(request, query),
      group(
        once(succeeded, (answer: Answer) => {
          if (search !== this.search) return;
          search.nextOffset = answer.nextOffset;
          const shown = offset === 0 ? [] : (this.state.list ?? []);
          runInAction(() => {
            this.state.list = [...shown, ...read(answer, languages)];
            this.state.noMore = answer.nextOffset === null;
          });
          this.end(ActivityState.INACTIVE);
        }),
        once(failed, () => {
          if (search === this.search) this.end(ActivityState.ERROR);
        }),
      ),
    );
  }

  private end(searchState: ActivityState): void {
    runInAction(() => {
      this.state.searchState = searchState;
      this.state.isRefreshing = false;
    });
  }
}
