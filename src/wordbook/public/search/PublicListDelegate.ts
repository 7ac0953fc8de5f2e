import { ActivityState } from "@/core/enums/ActivityState";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { PagedList } from "@/ui-framework/lists/PagedList";
import type { LibrarySearch } from "../sagas/PublicLibrarySaga";
import { getLibraryLanguages } from "../words/getLibraryLanguages";
import type { LibraryLanguages } from "../words/toPublicVocabulary";

/** What a search in the public library has found so far. */
export class ObservablePublicListState<Item> extends PagedList<Item> {
  /** The text and the languages that were searched. */
  searched: string | undefined;
}

/** `nextOffset` is null behind the last page. */
type Search<Item> = (
  query: LibrarySearch,
  languages: LibraryLanguages,
) => Promise<{ items: readonly Item[]; nextOffset: number | null }>;

const PAGE_SIZE = 30;

/** Searches the public library. A new search takes the place of the one before. */
export class PublicListDelegate<Item> {
  constructor(
    protected readonly screen: ScreenTools,
    private readonly state: ObservablePublicListState<Item>,
    private readonly search: Search<Item>,
  ) {}

  protected get languageCodePair(): string {
    const { learning, meaning } = getLibraryLanguages(this.screen.rootStore);
    return `${learning}-${meaning}`;
  }

  /** Does nothing when the same is already shown or on its way. */
  prepareAndSearch(searchTerm: string): void {
    const { state, languageCodePair } = this;
    const languages = getLibraryLanguages(this.screen.rootStore);
    const searched = `${languageCodePair} ${searchTerm}`;
    if (searched === state.searched && state.fetchState !== ActivityState.ERROR) return;
    state.searched = searched;
    state.clear();
    void state.start<number>(async ({ cursor: offset = 0 }) => {
      const query = { languageCodePair, searchTerm, offset, limit: PAGE_SIZE };
      const { items, nextOffset } = await this.search(query, languages);
      return { items, noMore: nextOffset === null, cursor: nextOffset ?? undefined };
    });
  }
}
