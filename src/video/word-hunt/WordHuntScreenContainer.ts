/*
 * Puts together the search page from its model, delegate and view, and starts a search on
 * mounting.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableWordHuntScreen } from "./ObservableWordHuntScreen";
import { WordHuntScreen } from "./WordHuntScreen";
import { WordHuntScreenDelegate } from "./WordHuntScreenDelegate";

export const WordHuntScreenContainer = defineScreen({
  name: ScreenName.WORD_HUNT_SCREEN,
  kind: "page",
  title: () => strings.wordHunt,
  model: ({ passedProps }) => new ObservableWordHuntScreen(passedProps.text ?? ""),
  // The store comes from the root store, so the results live outside the model, which is made anew
  // from the passed props.
  delegate: ({ eventBus, navigatorDelegate, observableScreen, rootStore }) =>
    new WordHuntScreenDelegate(observableScreen, rootStore.wordHuntStore, eventBus, navigatorDelegate),
  onMount: ({ screenDelegate }) => screenDelegate.search(),
  view: WordHuntScreen,
});
