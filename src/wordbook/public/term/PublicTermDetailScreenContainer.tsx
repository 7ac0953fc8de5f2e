/*
 * Connects the page of one library word to its model, helpers and top bar, and leaves the drawing
 * to PublicTermDetailScreen. The passed list and index become the model, which the view and the
 * menu button share, so both deal with the same term after leafing. The wordList goes from the
 * passed props straight to the page.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { createTermSpeaker } from "@/state/speech/createTermSpeaker";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { getLibraryLanguages } from "../words/getLibraryLanguages";
import type { ObservablePublicVocabulary } from "../words/ObservablePublicVocabulary";
import type { PublicWordList } from "../words/openPublicTerm";
import { PublicWordFactory } from "../words/PublicWordFactory";
import { ObservablePublicTermDetailScreen } from "./ObservablePublicTermDetailScreen";
import { PublicTermDetailScreen } from "./PublicTermDetailScreen";

interface Params {
  vocabularyList: readonly ObservablePublicVocabulary[];
  /** The place of the term to show first. */
  index: number;
  /**
   * Comes from the opener, so that adding a word here and there goes through one object.
   */
  wordList: PublicWordList;
}

const name = ScreenName.PUBLIC_TERM_DETAIL_SCREEN;

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.PUBLIC_TERM_DETAIL_SCREEN]: Params;
  }
}

export const PublicTermDetailScreenContainer = defineScreen({
  name,
  topBarID: "PUBLIC_VOCABULARY_DETAIL_TOP_BAR",
  factory: PublicWordFactory<Params>,
  model: ({ passedProps: { vocabularyList, index } }) =>
    new ObservablePublicTermDetailScreen(vocabularyList, index),
  // Both helpers are made from the same screenFactory; the menu serves the top bar, the speaker
  // the page.
  delegate: ({ props, screenFactory }) => ({
    menu: screenFactory.createPublicVocabularyActionMenuDelegate(),
    speaker: createTermSpeaker(props, screenFactory),
  }),
  topBar: ({ navigatorDelegate, observableScreen, screenDelegate }) => {
    // Asks the model at each press, so the menu opens for the term now shown and not for the one
    // shown first. If the index points at no term, the press does nothing.
    const showMenu = () => {
      if (observableScreen.vocabulary) screenDelegate.menu.show(observableScreen.vocabulary);
    };
    const menu = new ObservableTopBarButton({
      testID: "ACTION_BTN",
      icon: "more-vertical",
      label: strings.Action,
      onPress: showMenu,
    });
    const back = createBackButton(() => navigatorDelegate.dismissScreen());
    return new ObservableTitleTopBar({ left: back, right: menu });
  },
  // The languages are worked out from the root store here, which keeps the page free of it.
  view: ({ passedProps, observableScreen, screenDelegate, rootStore }) => (
    <PublicTermDetailScreen
      observableScreen={observableScreen}
      wordList={passedProps.wordList}
      speaker={screenDelegate.speaker}
      languages={getLibraryLanguages(rootStore)}
    />
  ),
});
