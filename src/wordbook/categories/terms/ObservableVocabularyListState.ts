import { computed, observable } from "mobx";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { PagedList } from "@/ui-framework/lists/PagedList";
import type { TermStatus } from "../menus/VocabularyBulkEditDelegate";

export interface TermSource {
  /** What its terms were searched by. */
  textSearch: string;
  fetchFrom(
    offset: number,
  ): Promise<{ vocabularyList: readonly SavedTerm[]; noMore: boolean; totalCount?: number }>;
  /** Of all pages at once. */
  fetchStates(): Promise<{ states: readonly TermStatus[] }>;
}

/** A list of the learner's terms, as one screen shows it. */
export class ObservableVocabularyListState extends PagedList<ObservableVocabulary> {
  readonly isSelectionModeOn = observable.box(false);
  /** The status of every selected term, by id. It also holds terms whose page has not been loaded. */
  readonly selection = observable.map<string, VocabularyStatus>({}, { deep: false });
  readonly shouldShowRefreshNotice = observable.box(false);
  /** What the listed terms were searched by. The learner may have typed on since. */
  @observable accessor textSearch = "";
  source: TermSource | undefined;

  constructor() {
    super(({ vocabularyId }) => vocabularyId);
  }

  /** By id. */
  get vocabularyList() {
    return this.byKey;
  }

  get terms(): readonly ObservableVocabulary[] {
    return this.items ?? [];
  }

  /** As one value, so that no term is drawn with the text of another search. */
  @computed get found() {
    return { terms: this.terms, textSearch: this.textSearch };
  }

  get selectedTerms(): TermStatus[] {
    return [...this.selection].map(([vocabularyId, vocabularyStatus]) => ({
      vocabularyId,
      vocabularyStatus,
    }));
  }

  get numOfVocabularySelected(): number {
    return this.selection.size;
  }

  listTerms(source: TermSource): void {
    this.source = source;
    void this.start(async ({ listed }) => {
      const { vocabularyList, noMore, totalCount } = await source.fetchFrom(listed);
      return {
        items: vocabularyList.map((term) => new ObservableVocabulary(term)),
        noMore,
        totalCount,
        onListed: () => {
          this.textSearch = source.textSearch;
        },
      };
    });
  }
}
