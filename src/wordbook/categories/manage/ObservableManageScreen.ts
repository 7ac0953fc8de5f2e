/*
 * Holds what can change while the book list is open: status, sort order, scroll flag and the state
 * of the list. Writing an observable field redraws the observers that read it.
 */
import { observable } from "mobx";
import { CategorySortType } from "@/core/enums/CategorySortType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableCategoryListState } from "../../library/ObservableCategoryListState";

export class ObservableManageScreen extends ObservableScreen {
  readonly categoryListState: ObservableCategoryListState;
  @observable accessor selectedVocabularyStatus: VocabularyStatus;
  @observable accessor selectedSortType = CategorySortType.SORT_BY_CREATION_TIME_DESC;
  /** The title on the picture has left the screen. */
  @observable accessor isScrolled = false;

  /**
   * The kind of book is readonly, because categoryListState is created for it and would not follow
   * a change.
   */
  constructor(
    readonly isClipBank = false,
    vocabularyStatus = VocabularyStatus.ACTIVE,
  ) {
    super();
    this.selectedVocabularyStatus = vocabularyStatus;
    this.categoryListState = new ObservableCategoryListState(isClipBank);
  }
}
