import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createVideoListStyles } from "../views/createVideoListStyles";
import { ObservableWordHuntScreen } from "./ObservableWordHuntScreen";
import { WordHuntScreen } from "./WordHuntScreen";
import { WordHuntScreenDelegate } from "./WordHuntScreenDelegate";

export const WordHuntScreenContainer = defineScreen({
  name: ScreenName.WORD_HUNT_SCREEN,
  styles: createVideoListStyles(ScreenName.WORD_HUNT_SCREEN),
  title: "wordHunt",
  model: ({ componentId, passedProps }) => new ObservableWordHuntScreen(passedProps.text ?? "", componentId),
  delegate: ({ props, eventBus, navigatorDelegate, observableScreen }) =>
    new WordHuntScreenDelegate(observableScreen, props.rootStore.wordHuntStore, eventBus, navigatorDelegate),
  onMount: ({ screenDelegate }) => screenDelegate.search(),
  view: WordHuntScreen,
});
