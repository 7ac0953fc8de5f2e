/*
 * Sets up the screen that shows one term in detail. The model is built from the passed term, list
 * and index; the delegates are then built around that model, and the top bar, the hooks and the
 * view all work through them. So whatever leafing or a saved edit changes on the model is what the
 * view gets to read.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getMeaningLanguage } from "@/state/set/getMeaningLanguage";
import { createTermSpeaker } from "@/state/speech/createTermSpeaker";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { loadWhileLeafing } from "./loadWhileLeafing";
import { ObservableTermDetailScreen } from "./ObservableTermDetailScreen";
import { TermDetailScreen } from "./TermDetailScreen";
import { type TermDetailParams, TermDetailScreenFactory } from "./TermDetailScreenFactory";

/**
 * Merged into the shared interface, so that code typed by ScreenParams knows what has to be passed
 * under this screen name.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.TERM_DETAIL_SCREEN]: TermDetailParams;
  }
}

export const TermDetailScreenContainer = defineScreen({
  name: ScreenName.TERM_DETAIL_SCREEN,
  topBarID: "TERM_DETAIL_TOP_BAR",
  factory: TermDetailScreenFactory,
  // The index must be the place of the term in the list, as leafing counts from it: with index 3
  // of 5 terms, the next one is at 4, and there hasNext turns false.
  model: ({ passedProps: { vocabulary, vocabularyList, index } }) =>
    new ObservableTermDetailScreen(vocabulary, vocabularyList, index),
  delegate: ({ props, passedProps, screenFactory, observableScreen }) => ({
    term: screenFactory.createScreenDelegate(observableScreen, passedProps.onBack),
    speaker: createTermSpeaker(props, screenFactory),
  }),
  topBar: ({ screenDelegate }) => {
    // showMenu and back are arrow function fields of the delegate, so they keep their `this` when
    // they are handed over bare, as here.
    const menu = new ObservableTopBarButton({
      testID: "ACTION_BTN",
      icon: "more-vertical",
      label: strings.wordCardSettings,
      onPress: screenDelegate.term.showMenu,
    });
    return new ObservableTitleTopBar({ left: createBackButton(screenDelegate.term.back), right: menu });
  },
  onMount: ({ observer, passedProps, observableScreen, screenDelegate }) => {
    // Starts the live updates. Without this call a saved edit would not replace the term that is
    // shown.
    screenDelegate.term.setup();
    if (passedProps.loadMore) loadWhileLeafing(observer, observableScreen, passedProps.loadMore);
  },
  // Takes the same way as the back button of the top bar, so a passed onBack gets the terms
  // whichever way the learner leaves.
  onBack: ({ screenDelegate }) => {
    screenDelegate.term.back();
    return true;
  },
  // Without a current set the learning language is an empty string. A missing hiddenControlButton
  // counts as false, so callers need to pass it only to hide the controls.
  view: ({ passedProps, observableScreen, screenDelegate, rootStore }) => (
    <TermDetailScreen
      observableScreen={observableScreen}
      screenDelegate={screenDelegate.term}
      speaker={screenDelegate.speaker}
      languages={{
        learning: rootStore.setStore.currentSet?.learningLanguageCode ?? "",
        meaning: getMeaningLanguage(rootStore),
      }}
      hiddenControlButton={passedProps.hiddenControlButton === true}
    />
  ),
});
