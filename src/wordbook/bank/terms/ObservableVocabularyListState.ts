/*
 * Keeps a paged list of terms together with what the learner has selected in it. Each page is
 * fetched from the offset that the paged list gives, and its saved terms are wrapped in observable
 * models before they join the list. The selected ids are derived from these models, so there is no
 * second record of the selection to keep in step.
 */
import { action, computed, observable } from "mobx";
import { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { PagedList } from "@/ui-framework/lists/PagedList";

interface TermPage {
  vocabularyList: readonly SavedTerm[];
  noMore: boolean;
  totalCount?: number;
}

/** A list of the learner's terms, as one screen shows it. */
export class ObservableVocabularyListState extends PagedList<ObservableVocabulary> {
  readonly isSelectionModeOn = observable.box(false);
  readonly shouldShowRefreshNotice = observable.box(false);

  constructor() {
    super(({ vocabularyId }) => vocabularyId);
  }

  /** By id. */
  get vocabularyList() {
    return this.byKey;
  }

  /**
   * Before anything has been listed this is an empty list, so the selection can be worked out at
   * any time.
   */
  get terms(): readonly ObservableVocabulary[] {
    return this.items ?? [];
  }

  @computed get selectedVocabularyIds(): readonly string[] {
    return this.terms.filter(({ isSelected }) => isSelected.get()).map(({ vocabularyId }) => vocabularyId);
  }

  get numOfVocabularySelected(): number {
    return this.selectedVocabularyIds.length;
  }

  /** Lists saved terms. Those that the learner has selected stay so when they are read anew. */
  listTerms(fetchFrom: (offset: number) => Promise<TermPage>): void {
    void this.start(async ({ listed }) => {
      const { vocabularyList, noMore, totalCount } = await fetchFrom(listed);
      return { items: this.toModels(vocabularyList), noMore, totalCount };
    });
  }

  @action private toModels(terms: readonly SavedTerm[]): ObservableVocabulary[] {
    // Read after the fetch and while the old models are still listed, so what was ticked during
    // loading counts too. If a and b are selected and b and c arrive, b starts out selected and c
    // does not. Outside selection mode nothing is carried over.
    const selected = new Set(this.isSelectionModeOn.get() ? this.selectedVocabularyIds : []);
    return terms.map((term) => {
      const model = new ObservableVocabulary(term);
      model.isSelected.set(selected.has(term.vocabularyId));
      return model;
    });
  }
}
