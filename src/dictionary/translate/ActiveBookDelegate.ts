import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { baseConstants } from "@/core/config/baseConstants";
import { CategorySortType } from "@/core/enums/CategorySortType";
import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import type { RootStores } from "@/core/store/RootStores";
import { compareText } from "@/core/text/compareText";
import { DefinitionExtraFieldParser } from "@/database/extra-fields/DefinitionExtraFieldParser";
import { convertVocabularyToWordAdded } from "@/state/terms/convertVocabularyToWordAdded";
import { getActiveBook } from "@/state/user/getActiveBook";
import { saveActiveBook } from "@/state/user/saveActiveBook";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import type { ObservableActiveBookState } from "./ObservableActiveBookState";

interface Book {
  categoryName: string;
  categoryImage?: string | null;
}

const MAX_BOOKS = 2000;
const parser = new DefinitionExtraFieldParser();

/** Lets the learner choose where words are saved, and knows which ones are there already. */
export class ActiveBookDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly stores: Pick<RootStores, "setStore" | "userStore">,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly state: ObservableActiveBookState,
  ) {}

  /** Takes the named word book, the one used last or the first, in this order. */
  readonly prepareAndSearch = (name?: string): void => {
    runInAction(() => {
      this.state.wbSelected = name ?? this.stores.userStore.currentUser?.activeBook ?? "";
    });
    if (name) void saveActiveBook(this.eventBus, name);
    const setId = this.stores.setStore.currentSetId;
    if (setId === undefined) {
      this.keepLastBook();
      return;
    }
    const filterCondition = { setId, vocabularyStatus: VocabularyStatus.ACTIVE };
    const sortType = CategorySortType.SORT_BY_NAME_ASC;
    this.eventBus
      .request(ActionType.MY_LIBRARY__FETCH_CATEGORY, { filterCondition, sortType, limit: MAX_BOOKS })
      .then(
        ({ categoryList }) => this.finishGetAllWbs(categoryList, name),
        () => this.keepLastBook(),
      );
  };

  readonly openSelectActiveBook = (): void => {
    this.navigatorDelegate.showLightBox(
      ScreenName.WORD_BOOK_SELECT_CONTAINER,
      {
        selectedCategoryName: this.state.wbSelected,
        selectCategory: (name: string) => {
          this.navigatorDelegate.dismissLightBox();
          if (name) this.prepareAndSearch(name);
        },
        createCategory: () => this.showCreateWordbookMenu(true),
      },
      SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES,
    );
  };

  /** The new word book becomes the chosen one. */
  readonly showCreateWordbookMenu = (isFromLightBox = false): void => {
    const passedProps = { finishCreateWb: (name: string) => this.prepareAndSearch(name) };
    if (isFromLightBox) {
      this.navigatorDelegate.dismissLightBox();
      this.navigatorDelegate.showModal(ScreenName.ADD_WORDBOOK_CONTAINER, { ...passedProps, onClose() {} });
    } else {
      this.navigatorDelegate.push(ScreenName.ADD_WORDBOOK_CONTAINER, passedProps);
    }
  };

  /** Whether the term is in the word book with this meaning. */
  readonly checkAdded = (text: string, definition: string): boolean =>
    this.state.wordCheckAdded.some(
      (word) =>
        compareText(word.text, text) &&
        word.definitions.some((saved) => compareText(parser.parse(saved).plainMeaning, definition)),
    );

  /** Notes what was just saved, without reading the whole word book again. */
  readonly addSaved = (text: string, meaning: string): void => {
    const { wordCheckAdded } = this.state;
    const known = wordCheckAdded.find((word) => compareText(word.text, text));
    const definitions = [...new Set([...(known?.definitions ?? []), meaning.normalize("NFC")])];
    const others = wordCheckAdded.filter((word) => word !== known);
    runInAction(() => {
      this.state.wordCheckAdded = [{ text: text.normalize("NFC"), definitions }, ...others];
    });
  };

  readonly loadWordAddedData = (): void => {
    const { wbSelected, wordCheckAdded } = this.state;
    const setId = this.stores.setStore.currentSetId;
    if (setId === undefined) return;
    const categoryNames = [wbSelected || baseConstants.nameCateDefault];
    this.eventBus.request(ActionType.VOCABULARY__ALL_FETCH, { setId, categoryNames }).then(
      ({ vocabularyList }) => {
        if (wbSelected !== this.state.wbSelected) return;
        if (wordCheckAdded !== this.state.wordCheckAdded) {
          // The answer may be older than what was saved meanwhile.
          this.loadWordAddedData();
          return;
        }
        runInAction(() => {
          this.state.wordCheckAdded = convertVocabularyToWordAdded(vocabularyList);
        });
      },
      // Saved words are only left unmarked.
      () => {},
    );
  };

  /** Where the word books are not known, the one of last time serves all the same. */
  private keepLastBook(): void {
    runInAction(() => {
      this.state.wbSelected ||= baseConstants.nameCateDefault;
    });
    this.loadWordAddedData();
  }

  private finishGetAllWbs(books: readonly Book[], name?: string): void {
    const { state } = this;
    // The word book used last may belong to another language.
    const active = getActiveBook(books, state.wbSelected);
    runInAction(() => {
      state.wbs = books.map(({ categoryName }) => categoryName);
      if (name === undefined) state.wbSelected = active?.categoryName ?? baseConstants.nameCateDefault;
      const chosen = books.find(({ categoryName }) => categoryName === state.wbSelected);
      state.wbImage = chosen?.categoryImage ?? "";
    });
    if (active && !this.stores.userStore.currentUser?.activeBook && !name)
      void saveActiveBook(this.eventBus, active.categoryName);
    this.loadWordAddedData();
  }
}
