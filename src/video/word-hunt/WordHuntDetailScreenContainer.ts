import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { VideoDetailDelegate } from "../catalogue/VideoDetailDelegate";
import { createVideoListStyles } from "../views/createVideoListStyles";
import { ObservableWordHuntDetailScreen } from "./ObservableWordHuntDetailScreen";
import { WordHuntDetailScreen } from "./WordHuntDetailScreen";
import { WordHuntDetailScreenDelegate } from "./WordHuntDetailScreenDelegate";
import "./WordHuntParams";

export const WordHuntDetailScreenContainer = defineScreen({
  name: ScreenName.WORD_HUNT_DETAIL_SCREEN,
  styles: createVideoListStyles(ScreenName.WORD_HUNT_DETAIL_SCREEN),
  title: ({ passedProps }) => passedProps.hit.title,
  model: ({ componentId, passedProps: { text, hit } }) =>
    new ObservableWordHuntDetailScreen(text, hit.hits, componentId),
  delegate: ({ props, passedProps, eventBus, navigatorDelegate, observableScreen }) => {
    const { networkStore, downloadStore } = props.rootStore;
    return new WordHuntDetailScreenDelegate(
      observableScreen,
      passedProps.hit,
      eventBus,
      navigatorDelegate,
      new VideoDetailDelegate(eventBus, networkStore, downloadStore),
      downloadStore,
      props.getLinkYt,
    );
  },
  onMount: ({ screenDelegate }) => screenDelegate.load(),
  onDisappear: ({ observableScreen }) => observableScreen.player.pause(),
  onUnmount: ({ observableScreen }) => observableScreen.player.pause(),
  view: WordHuntDetailScreen,
});
