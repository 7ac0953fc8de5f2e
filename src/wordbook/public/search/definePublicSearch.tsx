/*
 * Defines a screen that searches the public library, from a description of what sets one such
 * screen apart from another. The model holds the observable state, and the delegates are built
 * around it. On mounting, the search starts with the text that was passed in, if there is one. The
 * view and the top bar then work with the same group of delegates, so the menu for choosing a set
 * can be opened from either.
 */
import type { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { createTermSpeaker } from "@/state/speech/createTermSpeaker";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { ParamsOf } from "@/ui-framework/containers/ScreenParams";
import { SetSelectionMenuDelegate } from "@/ui-framework/delegates/SetSelectionMenuDelegate";
import { createShowLink } from "@/ui-framework/links/createShowLink";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { TranslationListDelegate } from "../../terms/dictionary/TranslationListDelegate";
import { publicStrings } from "../publicStrings";
import { AddedWords } from "../words/AddedWords";
import type { WordEditor } from "../words/FoundWordMenuDelegate";
import { PublicWordFactory } from "../words/PublicWordFactory";
import { LibraryScreenDelegate, ObservableLibraryScreen } from "./LibraryScreenDelegate";
import { PublicSearchScreen, type SearchTexts } from "./PublicSearchScreen";
import { PublicSetListDelegate } from "./PublicSetListDelegate";
import { PublicVocabularyListDelegate, type WordForm } from "./PublicVocabularyListDelegate";

interface Params {
  /** What to search for at once. */
  text?: string;
}

/**
 * Adds both screens to the shared `ScreenParams` by declaration merging. `ParamsOf` can then find
 * their params by name, and the `text` read on mounting has a type.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.DISCOVER_SCREEN]: Params;
    [ScreenName.LIBRARY_SCREEN]: Params;
  }
}

/**
 * Only these two names are accepted. A further search screen needs its name here and its params in
 * the declaration above.
 */
type SearchName = ScreenName.DISCOVER_SCREEN | ScreenName.LIBRARY_SCREEN;

/**
 * The name is a type parameter, so that the params are those of this very screen and not of either
 * one.
 */
interface Kind<Name> {
  name: Name;
  showsTabs: boolean;
  /** Explains how to search here. */
  tips: ScreenName.DISCOVER_FAQ_SCREEN | ScreenName.LIBRARY_FAQ_SCREEN;
  /**
   * Settles for the whole screen which request finds its words and how the answer is converted.
   */
  wordForm: WordForm;
  /** In which a translation is changed before it is added. */
  translationEditor: WordEditor;
  /**
   * A function, so that the texts are fetched when the view is drawn and not already when the
   * screen is defined.
   */
  getTexts(): SearchTexts;
  /** Whether the tabs say how much was found. */
  showsCounts: boolean;
}

/** Makes a screen that searches the public library. */
export const definePublicSearch = <Name extends SearchName>({
  name,
  showsTabs,
  tips,
  wordForm,
  translationEditor,
  getTexts,
  showsCounts,
}: Kind<Name>) =>
  defineScreen({
    name,
    topBarID: name.replace("SCREEN", "TOP_BAR"),
    options: { bottomTabs: { visible: showsTabs } },
    factory: PublicWordFactory<ParamsOf<Name>>,
    // Made by a function, so that each call gives a fresh state and two open screens do not share
    // their results.
    model: () => new ObservableLibraryScreen(),
    // The delegates get the states of the model that was made for this screen. What they write
    // there is what the view reads, so the two must come from the same `observableScreen`.
    delegate: ({ props, eventBus, screenFactory, observableScreen, navigatorDelegate, rootStore }) => {
      const { publicSetListState, publicVocabularyListState, translationListState } = observableScreen;
      // The names of these fields are what the top bar, the mount handler and the view use to
      // reach the delegates. Only `search` is started on mounting.
      return {
        search: new LibraryScreenDelegate(
          observableScreen,
          rootStore.setStore,
          new PublicSetListDelegate(eventBus, rootStore, publicSetListState, observableScreen.publicSetCount),
          new PublicVocabularyListDelegate(eventBus, rootStore, publicVocabularyListState, wordForm),
          new TranslationListDelegate(eventBus, rootStore, translationListState),
          new AddedWords(eventBus, rootStore.setStore),
          screenFactory.createAddPublicWordDelegate(),
          navigatorDelegate,
        ),
        menu: screenFactory.createPublicVocabularyActionMenuDelegate(),
        translationMenu: screenFactory.createTranslationActionMenuDelegate(translationEditor),
        sets: new SetSelectionMenuDelegate({ eventBus, rootStore, navigatorDelegate }),
        speaker: createTermSpeaker(props, screenFactory),
      };
    },
    // The top bar has the back button on the left, and on the right the tips followed by the
    // choice of a set.
    topBar: ({ navigatorDelegate, screenDelegate }) => {
      const sets = new ObservableTopBarButton({
        testID: "SHOW_SET_SELECTION_MENU_BTN",
        icon: "globe",
        label: publicStrings.chooseLanguage,
        // Wrapped in a function so that the method keeps its object and gets no arguments from the
        // button.
        onPress: () => screenDelegate.sets.showActiveSetsForSetSelection(),
      });
      const tip = new ObservableTopBarButton({
        testID: "TIP_BTN",
        icon: "help-circle",
        label: strings.searchTips,
        // `tips` is the help screen of this kind, so each search screen leads to its own
        // explanation.
        onPress: () => navigatorDelegate.push(tips),
      });
      const back = createBackButton(() => navigatorDelegate.dismissScreen());
      return new ObservableTitleTopBar({ title: publicStrings.title, left: back, right: [tip, sets] });
    },
    // `text` is undefined when the screen was opened without one; it is handed to `start` in that
    // case too.
    onMount: ({ observer, screenDelegate, passedProps }) =>
      screenDelegate.search.start(observer, passedProps.text),
    // The language code and the word settings are read from the stores each time this function
    // runs, so a newly drawn view gets the values of the current set. Without a set the code is
    // empty.
    view: ({ observableScreen, screenDelegate, navigatorDelegate, rootStore }) => (
      <PublicSearchScreen
        observableScreen={observableScreen}
        screenDelegate={screenDelegate.search}
        menu={screenDelegate.menu}
        translationMenu={screenDelegate.translationMenu}
        showLink={createShowLink(navigatorDelegate)}
        texts={getTexts()}
        speaker={screenDelegate.speaker}
        learningLanguageCode={rootStore.setStore.currentSet?.learningLanguageCode ?? ""}
        wordStoreSetting={rootStore.userStore.settings.wordStoreSettings}
        showsCounts={showsCounts}
        chooseSet={() => screenDelegate.sets.showActiveSetsForSetSelection()}
      />
    ),
  });
