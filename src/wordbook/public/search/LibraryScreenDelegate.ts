/*
 * Holds the state of a public library search and the delegate that drives it. A text from the
 * field, an example or the screen parameters goes through `search`, which stores it, picks the
 * list to show and starts the searches for word books, words and translations. Their results land
 * in list states inside the model, which the view observes. `start` must run once after
 * construction, since it begins the first search and follows changes of the current set.
 */
import { observable, runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { createTermSpeaker } from "@/state/speech/createTermSpeaker";
import type { TermSpeaker } from "@/state/speech/TermSpeaker";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { SetSelectionMenuDelegate } from "@/ui-framework/delegates/SetSelectionMenuDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableTranslationListState } from "../../terms/dictionary/ObservableTranslationListState";
import { TranslationListDelegate } from "../../terms/dictionary/TranslationListDelegate";
import type { PublicSet } from "../sagas/libraryAnswers";
import { AddedWords } from "../words/AddedWords";
import { AddPublicWordDelegate } from "../words/AddPublicWordDelegate";
import type { WordEditor } from "../words/FoundWordMenuDelegate";
import type { ObservablePublicVocabulary } from "../words/ObservablePublicVocabulary";
import { openPublicTerm } from "../words/openPublicTerm";
import { PublicVocabularyActionMenuDelegate } from "../words/PublicVocabularyActionMenuDelegate";
import { TranslationActionMenuDelegate } from "../words/TranslationActionMenuDelegate";
import { ObservablePublicListState } from "./PublicListDelegate";
import { PublicSetListDelegate } from "./PublicSetListDelegate";
import { PublicVocabularyListDelegate, type WordForm } from "./PublicVocabularyListDelegate";

export enum LibraryListType {
  /**
   * Shown while nothing is searched. It shares publicSetListState with PUBLIC_SET_LIST, and the
   * searched text decides which books are in there.
   */
  PREMADE_SET_LIST = "PREMADE_SET_LIST",
  PUBLIC_SET_LIST = "PUBLIC_SET_LIST",
  TRANSLATION_AND_PUBLIC_VOCABULARY_LIST = "TRANSLATION_AND_PUBLIC_VOCABULARY_LIST",
}

/** A search in the public library and by machine translation. */
export class ObservableLibraryScreen extends ObservableScreen {
  /**
   * What stands in the field, spaces included. It runs ahead of searchedText while the learner
   * types and has not submitted yet.
   */
  @observable accessor searchInput = "";
  /** Of the lists that are shown. */
  @observable accessor searchedText = "";
  /** The ready-made word books until something is searched. */
  @observable accessor listType = LibraryListType.PREMADE_SET_LIST;
  /**
   * A wish of the delegate that the view fulfils; it has to be set back to false before the next
   * one can be noticed.
   */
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
    // Translations come first, then words from the library. Lists that are not loaded yet count as
    // empty, and a word found in both stands here twice.
    return [
      ...(this.translationListState.translations ?? []).map(({ sourceText }) => sourceText),
      ...(this.publicVocabularyListState.items ?? []).map(({ vocabularyTerm }) => vocabularyTerm),
    ];
  }

  get numOfSets(): number {
    return this.publicSetListState.items?.length ?? 0;
  }

  /**
   * Counts loaded rows only: 2 translations and a first page of 30 words give 32, and the number
   * grows as more pages arrive.
   */
  get numOfTranslationsAndVocabulary(): number {
    const { translationListState, publicVocabularyListState } = this;
    return (translationListState.translations?.length ?? 0) + (publicVocabularyListState.items?.length ?? 0);
  }
}

const { PREMADE_SET_LIST, TRANSLATION_AND_PUBLIC_VOCABULARY_LIST } = LibraryListType;

export interface SearchParams {
  /** What to search for at once. */
  text?: string;
}

export interface SearchKind {
  wordForm: WordForm;
  /** In which a translation is changed before it is added. */
  translationEditor: WordEditor;
}

/** Finds words and word books in the public library, and copies them into the learner's own. */
export class LibraryScreenDelegate {
  readonly addedWords: AddedWords;
  readonly speaker: TermSpeaker;
  readonly menu: PublicVocabularyActionMenuDelegate;
  readonly translationMenu: TranslationActionMenuDelegate;
  private readonly model: ObservableLibraryScreen;
  private readonly publicSetListDelegate: PublicSetListDelegate;
  private readonly publicVocabularyListDelegate: PublicVocabularyListDelegate;
  private readonly translationListDelegate: TranslationListDelegate;
  private readonly addWordDelegate: AddPublicWordDelegate;
  /**
   * The text last sent to translation, kept so that the same text is not translated again without
   * need.
   */
  private translated: string | undefined;

  constructor(
    private readonly screen: OpenScreen<SearchParams, ObservableLibraryScreen>,
    { wordForm, translationEditor }: SearchKind,
  ) {
    // The list delegates get their own part of the model to fill, so nothing has to be copied from
    // them afterwards.
    const { eventBus, rootStore, observableScreen: model } = screen;
    this.model = model;
    this.addedWords = new AddedWords(eventBus, rootStore.setStore);
    this.speaker = createTermSpeaker(screen);
    this.menu = new PublicVocabularyActionMenuDelegate(screen);
    this.translationMenu = new TranslationActionMenuDelegate(screen, translationEditor);
    this.publicSetListDelegate = new PublicSetListDelegate(
      screen,
      model.publicSetListState,
      model.publicSetCount,
    );
    this.publicVocabularyListDelegate = new PublicVocabularyListDelegate(
      screen,
      model.publicVocabularyListState,
      wordForm,
    );
    this.translationListDelegate = new TranslationListDelegate(screen, model.translationListState);
    this.addWordDelegate = new AddPublicWordDelegate(screen);
  }

  start(): void {
    const { observer, passedProps, rootStore } = this.screen;
    // Passed as a function, so that the words are read from the model anew whenever rows have
    // changed.
    this.addedWords.autoCheckExist(observer, () => this.model.terms);
    // Another set can mean other languages, so the same text has to be searched again.
    observer.reaction(
      () => rootStore.setStore.currentSetId,
      () => {
        // It was in other languages.
        this.translated = undefined;
        this.prepareAndSearch();
      },
    );
    // Without a text from the caller this searches for "", which brings up the ready-made word
    // books.
    this.search(passedProps.text ?? "");
  }

  readonly chooseSet = (): void => new SetSelectionMenuDelegate(this.screen).showActiveSetsForSetSelection();

  /**
   * Typing only updates the field; the search waits for onSubmitEditing. Emptying the field is the
   * exception and acts at once.
   */
  readonly onChangeInput = (text: string): void => {
    runInAction(() => {
      this.model.searchInput = text;
    });
    // An emptied field leads back to where the search began.
    if (!text) this.clearSearchInput();
  };

  readonly onSubmitEditing = (): void => this.search(this.model.searchInput);

  /**
   * Stores the text and shows the fitting list. For " cat " the field keeps the spaces,
   * searchedText becomes "cat", and the ready-made books give way to the words. A learner who is
   * already on the tab with found word books stays there. Blank text always leads back to the
   * ready-made books.
   */
  readonly search = (text: string): void => {
    const searched = text.trim();
    const { listType } = this.model;
    // One action, so that observers never see the new text together with the old list type.
    runInAction(() => {
      this.model.searchInput = text;
      this.model.searchedText = searched;
      if (!searched) this.model.listType = PREMADE_SET_LIST;
      else if (listType === PREMADE_SET_LIST) this.model.listType = TRANSLATION_AND_PUBLIC_VOCABULARY_LIST;
    });
    // Has to follow the action, because it takes the text from searchedText.
    this.prepareAndSearch();
  };

  readonly clearSearchInput = (): void => this.search("");

  readonly focusSearchInput = (): void =>
    runInAction(() => {
      this.model.shouldFocusSearchInput = true;
    });

  /**
   * Only switches the tab. Both lists were already searched, so nothing is fetched here.
   */
  readonly setListType = (type: LibraryListType): void => {
    runInAction(() => {
      this.model.listType = type;
    });
  };

  /** Both lists are searched, so that each tab can say how much it holds. */
  readonly prepareAndSearch = (): void => {
    // Word books are searched even for empty text, which stands for the ready-made ones. Words and
    // translations need a text; without one their earlier results stay in the model unseen.
    // Searching "cat", clearing the field and searching "cat" again therefore shows the kept
    // translations without asking for them anew.
    const { searchedText: text } = this.model;
    this.publicSetListDelegate.prepareAndSearch(text);
    if (!text) return;
    this.publicVocabularyListDelegate.prepareAndSearch(text);
    if (text !== this.translated) this.translate(text);
  };

  /**
   * Reloads the word books and, when there is a text, the words and translations too, whichever
   * tab is open. Unlike prepareAndSearch it translates again even if the text is unchanged.
   */
  readonly refreshCurrentList = (): void => {
    const { searchedText: text, publicSetListState, publicVocabularyListState } = this.model;
    void publicSetListState.reload();
    if (!text) return;
    void publicVocabularyListState.reload();
    this.translate(text);
  };

  readonly showSetDetailModal = (publicSet: PublicSet): void =>
    this.screen.navigatorDelegate.push(ScreenName.PUBLIC_SET_LIBRARY_DETAIL_SCREEN, { publicSet });

  /**
   * Hands over the loaded words along with the chosen one, and this delegate for the actions on
   * them.
   */
  readonly showTermDetail = (vocabulary: ObservablePublicVocabulary): void =>
    openPublicTerm(
      vocabulary,
      this.model.publicVocabularyListState.items ?? [],
      this,
      this.screen.navigatorDelegate,
    );

  readonly addVocabulary = ({ publicVocabulary }: ObservablePublicVocabulary): void =>
    this.addWordDelegate.add(publicVocabulary);

  readonly addTranslation: AddPublicWordDelegate["addTranslation"] = (translation) =>
    this.addWordDelegate.addTranslation(translation);

  /**
   * Remembers the text before the answer is there, so a repeated search does not start a second
   * translation meanwhile. The old rows are cleared first, or they would stand under the new text
   * until the answer comes.
   */
  private translate(text: string): void {
    this.translated = text;
    this.translationListDelegate.clearTranslations();
    void this.translationListDelegate.translateBidirection(text);
  }
}
