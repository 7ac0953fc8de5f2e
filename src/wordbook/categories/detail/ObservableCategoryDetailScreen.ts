/*
 * Holds what a screen about one category shows and lets change: the word list, the chosen filter
 * and order, the search text and the place of words put away. It only stores these values and
 * fetches nothing itself. The observable fields are replaced as a whole and tell their observers,
 * while the list state and the category stay the same objects as long as the screen lives.
 */
import { observable } from "mobx";
import { VocabularySortType } from "@/core/enums/VocabularySortType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { PutAwayFilter } from "../../library/findPutAwayWords";
import { ObservableVocabularyListState } from "../terms/ObservableVocabularyListState";
import type { VocabularyFilter } from "../terms/vocabularyFilters";

export class ObservableCategoryDetailScreen extends ObservableScreen {
  readonly vocabularyListState = new ObservableVocabularyListState();
  /**
   * Has no value of its own here: the constructor sets it from `filter`, which is ACTIVE when left
   * out.
   */
  @observable accessor selectedVocabularyFilter: VocabularyFilter;
  @observable accessor selectedSortType = VocabularySortType.SORT_BY_CREATION_TIME_DESC;
  @observable accessor textSearch = "";
  /** Where the words are when none is being learned. Undefined: there are none. Null: not known yet. */
  @observable accessor putAwayFilter: PutAwayFilter | undefined | null = null;

  constructor(
    readonly category: ObservableCategory,
    readonly isClipBank = false,
    filter: VocabularyFilter = VocabularyStatus.ACTIVE,
  ) {
    super();
    this.selectedVocabularyFilter = filter;
  }
}
