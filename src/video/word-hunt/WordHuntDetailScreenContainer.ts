/*
 * Puts together the page for one found video: a model from the passed text and hit, a delegate
 * with the services it needs, and the view. Mounting starts the load; disappearing and unmounting
 * pause the player. The last import is there for its type declarations alone.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { LearningInfoDelegate } from "@/gamification/learning/LearningInfoDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { VideoDetailDelegate } from "../catalogue/VideoDetailDelegate";
import { WatchingTime } from "../player/WatchingTime";
import { ObservableWordHuntDetailScreen } from "./ObservableWordHuntDetailScreen";
import { WordHuntDetailScreen } from "./WordHuntDetailScreen";
import { WordHuntDetailScreenDelegate } from "./WordHuntDetailScreenDelegate";
import "./WordHuntParams";

export const WordHuntDetailScreenContainer = defineScreen({
  name: ScreenName.WORD_HUNT_DETAIL_SCREEN,
  kind: "page",
  title: ({ passedProps }) => passedProps.hit.title,
  // The model gets only the lines of the hit; the delegate below gets the hit itself.
  model: ({ passedProps: { text, hit } }) => new ObservableWordHuntDetailScreen(text, hit.hits),
  delegate: (screen) => {
    const { props, passedProps, eventBus, observer, screenFactory, navigatorDelegate, observableScreen } =
      screen;
    const { networkStore, downloadStore } = props.rootStore;
    const dialogDelegate = screenFactory.createDialogDelegate();
    const learningInfoDelegate = new LearningInfoDelegate(dialogDelegate, eventBus, props.rootStore);
    // Made for what its constructor sets up, as no reference is kept here. It must get the model's
    // own player, the one that is loaded and paused.
    new WatchingTime(observer, observableScreen.player, learningInfoDelegate);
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
  // Pauses here as well, so playback ends even if no disappearing came first.
  onUnmount: ({ observableScreen }) => observableScreen.player.pause(),
  view: WordHuntDetailScreen,
});
