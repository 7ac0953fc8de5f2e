import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableTranslationListState } from "../../terms/dictionary/ObservableTranslationListState";
import type { PublicSet } from "../sagas/libraryAnswers";
import type { ObservablePublicVocabulary } from "../words/ObservablePublicVocabulary";
import { LibraryListType } from "./LibraryListType";
import { ObservablePublicListState } from "./ObservablePublicListState";

/** A search in the public library and by machine translation. */
export class ObservableLibraryScreen extends ObservableScreen {
  @observable accessor searchInput = "";
  /** Of the lists that are shown. */
  @observable accessor searchedText = "";
  /** The ready-made word books until something is searched. */
  @observable accessor listType = LibraryListType.PREMADE_SET_LIST;
  @observable accessor shouldFocusSearchInput = false;
  /** Of all ready-made word books; null while it is not known. */
  readonly publicSetCount = observable.box<number | null>(null);
  readonly publicSetListState = new ObservablePublicListState<PublicSet>(({ id }) => id);
  readonly publicVocabularyListState = new ObservablePublicListState<ObservablePublicVocabulary>(
    ({ vocabularyId }) => vocabularyId,
  );
  readonly translationListState = new ObservableTranslationListState();

  /** The words of all rows. */
  get terms(): string[] {
    return [
      ...(this.translationListState.translations ?? []).map(({ sourceText }) => sourceText),
      ...(this.publicVocabularyListState.items ?? []).map(({ vocabularyTerm }) => vocabularyTerm),
    ];
  }

  get numOfSets(): number {
    return this.publicSetListState.items?.length ?? 0;
  }

  get numOfTranslationsAndVocabulary(): number {
    const { translationListState, publicVocabularyListState } = this;
    return (translationListState.translations?.length ?? 0) + (publicVocabularyListState.items?.length ?? 0);
  }
}
