import { ScreenName } from "@/core/enums/ScreenName";
import { gameScreenStyles } from "@/exercises/play/gameScreenStyles";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ClipBookDelegate } from "@/video/clip-book/ClipBookDelegate";
import "./CutClipParams";
import { CutClipScreen } from "./CutClipScreen";
import { CutClipScreenDelegate } from "./CutClipScreenDelegate";
import { ObservableCutClipScreen } from "./ObservableCutClipScreen";

export const CutClipScreenContainer = defineScreen({
  name: ScreenName.CUT_CLIP_SCREEN,
  styles: gameScreenStyles.screen,
  model: ({ componentId, passedProps }) => new ObservableCutClipScreen(componentId, passedProps.videoDetail),
  delegate: ({ props, passedProps, eventBus, screenFactory, navigatorDelegate, observableScreen }) => {
    const { setStore, userStore, downloadStore } = props.rootStore;
    return new CutClipScreenDelegate(
      observableScreen,
      passedProps,
      navigatorDelegate,
      screenFactory.createDialogDelegate(gameScreenStyles.lightBoxes),
      new ClipBookDelegate(eventBus, setStore, userStore),
      downloadStore,
      props.getLinkYt,
    );
  },
  onMount: ({ screenDelegate }) => screenDelegate.load(),
  onDisappear: ({ observableScreen }) => observableScreen.player.pause(),
  view: CutClipScreen,
});
