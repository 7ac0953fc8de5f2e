/*
 * Keeps the observable state of one public library search: the typed text, the text the results
 * belong to, the kind of list shown, and the rows found. The counts are derived from the rows, so
 * they need no updating of their own.
 */
import { observable } from "mobx";
import { LibraryListType } from "@/core/enums/LibraryListType";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableTranslationListState } from "../../terms/dictionary/ObservableTranslationListState";
import type { ObservablePublicVocabulary } from "../words/ObservablePublicVocabulary";
import type { PublicSet } from "./createPublicLists";
import { ObservablePublicListState } from "./ObservablePublicListState";

/** A search in the public library and by machine translation. */
export class ObservablePublicSearchScreen extends ObservableScreen {
  /**
   * Changes with typing, so it can differ from searchedText.
   */
  @observable accessor searchInput = "";
  /** Of the lists that are shown. */
  @observable accessor searchedText = "";
  /** The ready-made word books until something is searched. */
  @observable accessor listType = LibraryListType.PREMADE_SET_LIST;
  /**
   * The function tells which field identifies a row.
   */
  readonly publicSetListState = new ObservablePublicListState<PublicSet>(({ id }) => id);
  readonly publicVocabularyListState = new ObservablePublicListState<ObservablePublicVocabulary>(
    ({ vocabularyId }) => vocabularyId,
  );
  readonly translationListState = new ObservableTranslationListState();

  get numOfSets(): number {
    return this.publicSetListState.items?.length ?? 0;
  }

  /**
   * Lists not loaded yet count as 0, and only loaded rows are counted: 3 translations and no words
   * yet give 3.
   */
  get numOfTranslationsAndVocabulary(): number {
    const { translationListState, publicVocabularyListState } = this;
    return (translationListState.translations?.length ?? 0) + (publicVocabularyListState.items?.length ?? 0);
  }
}
