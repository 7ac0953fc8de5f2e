import { observable, runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { Observer } from "@/core/observer/Observer";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableTranslationListState } from "../../terms/dictionary/ObservableTranslationListState";
import type { TranslationListDelegate } from "../../terms/dictionary/TranslationListDelegate";
import type { PublicSet } from "../sagas/libraryAnswers";
import type { AddedWords } from "../words/AddedWords";
import type { AddPublicWordDelegate } from "../words/AddPublicWordDelegate";
import type { ObservablePublicVocabulary } from "../words/ObservablePublicVocabulary";
import { openPublicTerm } from "../words/openPublicTerm";
import { LibraryListType } from "./LibraryListType";
import { ObservablePublicListState } from "./ObservablePublicListState";
import type { PublicSetListDelegate } from "./PublicSetListDelegate";
import type { PublicVocabularyListDelegate } from "./PublicVocabularyListDelegate";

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

const { PREMADE_SET_LIST, TRANSLATION_AND_PUBLIC_VOCABULARY_LIST } = LibraryListType;

/** Finds words and word books in the public library, and copies them into the learner's own. */
export class LibraryScreenDelegate {
  private translated: string | undefined;

  constructor(
    private readonly model: ObservableLibraryScreen,
    private readonly setStore: Pick<ObservableSetStore, "currentSetId">,
    private readonly publicSetListDelegate: PublicSetListDelegate,
    private readonly publicVocabularyListDelegate: PublicVocabularyListDelegate,
    private readonly translationListDelegate: TranslationListDelegate,
    readonly addedWords: AddedWords,
    private readonly addWordDelegate: AddPublicWordDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  start(observer: Observer, text = ""): void {
    this.addedWords.autoCheckExist(observer, () => this.model.terms);
    observer.reaction(
      () => this.setStore.currentSetId,
      () => {
        // It was in other languages.
        this.translated = undefined;
        this.prepareAndSearch();
      },
    );
    this.search(text);
  }

  readonly onChangeInput = (text: string): void => {
    runInAction(() => {
      this.model.searchInput = text;
    });
    // An emptied field leads back to where the search began.
    if (!text) this.clearSearchInput();
  };

  readonly onSubmitEditing = (): void => this.search(this.model.searchInput);

  readonly search = (text: string): void => {
    const searched = text.trim();
    const { listType } = this.model;
    runInAction(() => {
      this.model.searchInput = text;
      this.model.searchedText = searched;
      if (!searched) this.model.listType = PREMADE_SET_LIST;
      else if (listType === PREMADE_SET_LIST) this.model.listType = TRANSLATION_AND_PUBLIC_VOCABULARY_LIST;
    });
    this.prepareAndSearch();
  };

  readonly clearSearchInput = (): void => this.search("");

  readonly focusSearchInput = (): void =>
    runInAction(() => {
      this.model.shouldFocusSearchInput = true;
    });

  readonly setListType = (type: LibraryListType): void => {
    runInAction(() => {
      this.model.listType = type;
    });
  };

  /** Both lists are searched, so that each tab can say how much it holds. */
  readonly prepareAndSearch = (): void => {
    const { searchedText: text } = this.model;
    this.publicSetListDelegate.prepareAndSearch(text);
    if (!text) return;
    this.publicVocabularyListDelegate.prepareAndSearch(text);
    if (text !== this.translated) this.translate(text);
  };

  readonly refreshCurrentList = (): void => {
    const { searchedText: text, publicSetListState, publicVocabularyListState } = this.model;
    void publicSetListState.reload();
    if (!text) return;
    void publicVocabularyListState.reload();
    this.translate(text);
  };

  readonly showSetDetailModal = (publicSet: PublicSet): void =>
    this.navigatorDelegate.push(ScreenName.PUBLIC_SET_LIBRARY_DETAIL_SCREEN, { publicSet });

  readonly showTermDetail = (vocabulary: ObservablePublicVocabulary): void =>
    openPublicTerm(
      vocabulary,
      this.model.publicVocabularyListState.items ?? [],
      this,
      this.navigatorDelegate,
    );

  readonly addVocabulary = ({ publicVocabulary }: ObservablePublicVocabulary): void =>
    this.addWordDelegate.add(publicVocabulary);

  readonly addTranslation: AddPublicWordDelegate["addTranslation"] = (translation) =>
    this.addWordDelegate.addTranslation(translation);

  private translate(text: string): void {
    this.translated = text;
    this.translationListDelegate.clearTranslations();
    void this.translationListDelegate.translateBidirection(text);
  }
}
