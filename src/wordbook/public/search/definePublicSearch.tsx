import type { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { WordStoreSettingsDelegate } from "@/state/settings/WordStoreSettingsDelegate";
import { createTermSpeaker } from "@/state/speech/createTermSpeaker";
import { defineScreen, type ScreenOptionSets } from "@/ui-framework/containers/defineScreen";
import type { ParamsOf } from "@/ui-framework/containers/ScreenParams";
import { createShowLink } from "@/ui-framework/links/createShowLink";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { PrimaryScreenStyle } from "@/ui-framework/styles/PrimaryScreenStyle";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { TranslationListDelegate } from "../../terms/dictionary/TranslationListDelegate";
import { publicStrings } from "../publicStrings";
import { AddedWords } from "../words/AddedWords";
import type { WordEditor } from "../words/FoundWordMenuDelegate";
import { PublicWordFactory } from "../words/PublicWordFactory";
import { LibraryScreenDelegate } from "./LibraryScreenDelegate";
import { ObservableLibraryScreen } from "./ObservableLibraryScreen";
import type { PublicSearchIds } from "./PublicSearchIds";
import { PublicSearchScreen, type SearchTexts } from "./PublicSearchScreen";
import { PublicSetListDelegate } from "./PublicSetListDelegate";
import { PublicVocabularyListDelegate, type WordForm } from "./PublicVocabularyListDelegate";

interface Params {
  /** What to search for at once. */
  text?: string;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.DISCOVER_SCREEN]: Params;
    [ScreenName.LIBRARY_SCREEN]: Params;
  }
}

type SearchName = ScreenName.DISCOVER_SCREEN | ScreenName.LIBRARY_SCREEN;

interface Kind<Name> {
  name: Name;
  ids: PublicSearchIds;
  styles: ScreenOptionSets;
  /** Explains how to search here. */
  tips: ScreenName.DISCOVER_FAQ_SCREEN | ScreenName.LIBRARY_FAQ_SCREEN;
  wordForm: WordForm;
  /** In which a translation is changed before it is added. */
  translationEditor: WordEditor;
  getTexts(): SearchTexts;
  /** Whether the tabs say how much was found. */
  showsCounts: boolean;
}

/** Makes a screen that searches the public library. */
export const definePublicSearch = <Name extends SearchName>({
  name,
  ids,
  styles,
  tips,
  wordForm,
  translationEditor,
  getTexts,
  showsCounts,
}: Kind<Name>) =>
  defineScreen({
    name,
    styles,
    factory: PublicWordFactory<ParamsOf<Name>>,
    model: ({ componentId }) => new ObservableLibraryScreen(componentId, name),
    delegate: ({ props, eventBus, screenFactory, observableScreen, navigatorDelegate }) => {
      const { rootStore } = props;
      const { publicSetListState, publicVocabularyListState, translationListState } = observableScreen;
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
        sets: screenFactory.createSetSelectionMenuDelegate(PrimaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
        speaker: createTermSpeaker(props, eventBus, screenFactory),
      };
    },
    topBar: ({ navigatorDelegate, screenDelegate }) => {
      const sets = new ObservableTopBarButton(
        ids.SHOW_SET_SELECTION_MENU_BTN,
        null,
        null,
        () => screenDelegate.sets.showActiveSetsForSetSelection(),
        { light: "globe", dark: "globe" },
      );
      sets.label = publicStrings.chooseLanguage;
      const tip = new ObservableTopBarButton(ids.TIP_BTN, null, null, () => navigatorDelegate.push(tips), {
        light: "help-circle",
        dark: "help-circle",
      });
      tip.label = strings.searchTips;
      const back = createBackButton(() => navigatorDelegate.dismissScreen());
      return new ObservableTitleTopBar(publicStrings.title, back, [tip, sets]);
    },
    onMount: ({ observer, screenDelegate, passedProps }) =>
      screenDelegate.search.start(observer, passedProps.text),
    view: ({ props, observableScreen, screenDelegate, navigatorDelegate }) => (
      <PublicSearchScreen
        ids={ids}
        observableScreen={observableScreen}
        screenDelegate={screenDelegate.search}
        menu={screenDelegate.menu}
        translationMenu={screenDelegate.translationMenu}
        showLink={createShowLink(navigatorDelegate)}
        texts={getTexts()}
        speaker={screenDelegate.speaker}
        learningLanguageCode={props.rootStore.setStore.currentSet?.learningLanguageCode ?? ""}
        wordStoreSetting={new WordStoreSettingsDelegate(props.rootStore.userStore).getCurrentSettings()}
        showsCounts={showsCounts}
        chooseSet={() => screenDelegate.sets.showActiveSetsForSetSelection()}
      />
    ),
  });
