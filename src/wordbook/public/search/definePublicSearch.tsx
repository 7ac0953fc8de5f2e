import type { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen, type ScreenOptionSets } from "@/ui-framework/containers/defineScreen";
import type { ParamsOf } from "@/ui-framework/containers/ScreenParams";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { PrimaryScreenStyle } from "@/ui-framework/styles/PrimaryScreenStyle";
import { createBackButton } from "@/ui-framework/topBar/createBackButton";
import { TranslationListDelegate } from "../../terms/dictionary/TranslationListDelegate";
import { createSpeaker } from "../../terms/speech/createSpeaker";
import { publicStrings } from "../publicStrings";
import { AddedWords } from "../words/AddedWords";
import { PublicWordFactory } from "../words/PublicWordFactory";
import { createPublicSetList, createPublicVocabularyList } from "./createPublicLists";
import { ObservablePublicSearchScreen } from "./ObservablePublicSearchScreen";
import type { PublicSearchIds } from "./PublicSearchIds";
import { PublicSearchScreen } from "./PublicSearchScreen";
import { PublicSearchScreenDelegate } from "./PublicSearchScreenDelegate";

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
  /** The word book that gets the found words; the usual one when it is empty. */
  categoryName: string;
  /** Whether the tabs say how much was found. */
  showsCounts: boolean;
}

/** Makes a screen that searches the public library. */
export const definePublicSearch = <Name extends SearchName>({
  name,
  ids,
  styles,
  categoryName,
  showsCounts,
}: Kind<Name>) =>
  defineScreen({
    name,
    styles,
    factory: PublicWordFactory<ParamsOf<Name>>,
    model: ({ componentId }) => new ObservablePublicSearchScreen(componentId, name),
    delegate: ({ props, eventBus, screenFactory, observableScreen, navigatorDelegate }) => {
      const { rootStore } = props;
      const { publicSetListState, publicVocabularyListState, translationListState } = observableScreen;
      return {
        search: new PublicSearchScreenDelegate(
          observableScreen,
          rootStore.setStore,
          createPublicSetList(eventBus, rootStore, publicSetListState),
          createPublicVocabularyList(eventBus, rootStore, publicVocabularyListState, categoryName),
          new TranslationListDelegate(eventBus, rootStore, translationListState),
          new AddedWords(eventBus),
          screenFactory.createAddPublicWordDelegate(),
          navigatorDelegate,
        ),
        menu: screenFactory.createPublicWordMenuDelegate(),
        sets: screenFactory.createSetSelectionMenuDelegate(PrimaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
        speaker: createSpeaker(props, eventBus, screenFactory),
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
      const back = createBackButton(() => navigatorDelegate.dismissScreen());
      return new ObservableTitleTopBar(publicStrings.title, back, sets);
    },
    onMount: ({ observer, screenDelegate, passedProps }) =>
      screenDelegate.search.start(observer, passedProps.text),
    view: ({ props, themeStore, observableScreen, screenDelegate }) => (
      <PublicSearchScreen
        ids={ids}
        theme={themeStore.theme}
        observableScreen={observableScreen}
        screenDelegate={screenDelegate.search}
        menu={screenDelegate.menu}
        speaker={screenDelegate.speaker}
        learningLanguageCode={props.rootStore.setStore.currentSet?.learningLanguageCode ?? ""}
        showsCounts={showsCounts}
        chooseSet={() => screenDelegate.sets.showActiveSetsForSetSelection()}
      />
    ),
  });
