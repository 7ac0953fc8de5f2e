/*
 * Maps screen names to async loaders that resolve to the container component for that screen. The
 * screen modules are reached through dynamic imports inside the loaders, so importing this table
 * does not evaluate them; that happens when a loader is first called. Later calls get the already
 * loaded module from the module cache. A failed import rejects the loader's promise, and nothing
 * here catches it, so the caller has to deal with it.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";
import { loadLibraryShelves } from "./library/addLibraryShelves";

export const wordbookScreens: ScreenContainerTable = {
  // Unlike the other entries, this loader waits for a second task besides the screen module, so
  // its container is not returned until the library shelves have loaded too.
  [ScreenName.MY_LIBRARY_SCREEN]: async () => {
    // Both operations start before either is awaited, so the wait is about that of the slower one:
    // 200 ms and 300 ms take roughly 300 ms, not 500. Only the module is destructured; the shelves
    // call matters for its completion, not its result. If either one rejects, the loader rejects
    // and no container is returned.
    const [screen] = await Promise.all([import("./library/MyLibraryScreen"), loadLibraryShelves()]);
    return screen.MyLibraryScreenContainer;
  },
  [ScreenName.MANAGE_SCREEN]: async () =>
    (await import("./categories/manage/ManageScreen")).ManageScreenContainer,
  [ScreenName.CATEGORY_DETAIL_SCREEN]: async () =>
    (await import("./categories/detail/CategoryDetailScreen")).CategoryDetailScreenContainer,
  [ScreenName.SEARCH_SCREEN]: async () =>
    (await import("./categories/search/SearchScreen")).SearchScreenContainer,
  [ScreenName.CATEGORY_SELECTOR_SCREEN]: async () =>
    (await import("./categories/selector/CategorySelectorScreen")).CategorySelectorScreenContainer,
  // Shares a module with CATEGORY_SELECTOR_SCREEN but picks a different export, so whichever of
  // the two opens second reuses the loaded module. Moving that file means changing both entries.
  [ScreenName.CATEGORIZE_SCREEN]: async () =>
    (await import("./categories/selector/CategorySelectorScreen")).CategorizeScreenContainer,
  [ScreenName.AUTO_ARCHIVE_SCREEN]: async () =>
    (await import("./categories/auto-archive/AutoArchiveScreen")).AutoArchiveScreenContainer,
  [ScreenName.IMAGE_SELECTOR_SCREEN]: async () =>
    (await import("./images/ImageSelectorScreen")).ImageSelectorScreenContainer,
  [ScreenName.ADD_SET_SCREEN]: async () => (await import("./sets/add/AddSetScreen")).AddSetScreenContainer,
  [ScreenName.EDIT_SET_SCREEN]: async () =>
    (await import("./sets/edit/EditSetScreen")).EditSetScreenContainer,
  [ScreenName.CREATE_FIRST_SET_SCREEN]: async () =>
    (await import("./sets/first/CreateFirstSetScreen")).CreateFirstSetScreenContainer,
  [ScreenName.SET_MANAGEMENT_SCREEN]: async () =>
    (await import("./sets/manage/SetManagementScreen")).SetManagementScreenContainer,
  [ScreenName.SELECT_LANGUAGE_SCREEN]: async () =>
    (await import("./sets/select/SelectLanguageScreen")).SelectLanguageScreenContainer,
  [ScreenName.ADD_VOCABULARY_SCREEN]: async () =>
    (await import("./terms/add/AddVocabularyScreen")).AddVocabularyScreenContainer,
  [ScreenName.EDIT_VOCABULARY_SCREEN]: async () =>
    (await import("./terms/edit-text/EditVocabularyScreen")).EditVocabularyScreenContainer,
  [ScreenName.EDIT_TERM_SCREEN]: async () =>
    (await import("./terms/edit-details/EditTermContainerScreen")).EditTermContainerScreenContainer,
  [ScreenName.TERM_DETAIL_SCREEN]: async () =>
    (await import("./terms/detail/TermDetailScreen")).TermDetailScreenContainer,
  [ScreenName.DICTIONARY_PICKER_SCREEN]: async () =>
    (await import("./terms/dictionary/DictionaryPickerScreen")).DictionaryPickerScreenContainer,
  [ScreenName.EXTRA_FIELDS_PICKER_SCREEN]: async () =>
    (await import("./terms/extra-fields/ExtraFieldsPickerScreen")).ExtraFieldsPickerScreenContainer,
  [ScreenName.SUGGESTIONS_PICKER_SCREEN]: async () =>
    (await import("./terms/suggestions/SuggestionsPickerScreen")).SuggestionsPickerScreenContainer,
  // Popups are registered in the same way as full screens, with a loader that resolves to a
  // container.
  [ScreenName.SELECT_IMAGE_POPUP]: async () =>
    (await import("./terms/pictures/SelectImage")).SelectImageContainer,
  [ScreenName.ADD_WORDBOOK_CONTAINER]: async () =>
    (await import("./boxes/add/AddWordBookScreen")).AddWordBookContainer,
  [ScreenName.WORD_BOOK_SELECT_CONTAINER]: async () =>
    (await import("./boxes/select/WordBookSelect")).WordBookSelectContainer,
  [ScreenName.LIGHT_BOX_REVIEW_HISTORY_CONTAINER]: async () =>
    (await import("./boxes/history/LightBoxReviewHistory")).LightBoxReviewHistoryContainer,
  [ScreenName.LIGHT_BOX_VOCABULARY_FILTER]: async () =>
    (await import("./boxes/filter/LightBoxVocabularyFilter")).LightBoxVocabularyFilterContainer,
  [ScreenName.DISCOVER_SCREEN]: async () =>
    (await import("./public/search/LibraryScreen")).DiscoverScreenContainer,
  // Comes from the same module as DISCOVER_SCREEN, with its own container export, so the two names
  // stay separate entries while the code is loaded once.
  [ScreenName.LIBRARY_SCREEN]: async () =>
    (await import("./public/search/LibraryScreen")).LibraryScreenContainer,
  [ScreenName.PUBLIC_SET_LIBRARY_DETAIL_SCREEN]: async () =>
    (await import("./public/set/PublicSetDetailScreen")).PublicSetDetailScreenContainer,
  [ScreenName.PUBLIC_TERM_DETAIL_SCREEN]: async () =>
    (await import("./public/term/PublicTermDetailScreen")).PublicTermDetailScreenContainer,
};
