/*
 * Ties together the screen on which a clip is cut: its model starts from the video that was passed
 * in, and the view and the delegate work on that one model. Loading begins when the screen is
 * mounted.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ClipBookDelegate } from "@/video/clip-book/ClipBookDelegate";
import "./CutClipParams";
import { CutClipScreen } from "./CutClipScreen";
import { CutClipScreenDelegate } from "./CutClipScreenDelegate";
import { ObservableCutClipScreen } from "./ObservableCutClipScreen";

export const CutClipScreenContainer = defineScreen({
  name: ScreenName.CUT_CLIP_SCREEN,
  kind: "night",
  model: ({ passedProps }) => new ObservableCutClipScreen(passedProps.videoDetail),
  delegate: ({
    props,
    passedProps,
    eventBus,
    navigatorDelegate,
    observableScreen,
    dialogDelegate,
    rootStore,
  }) => {
    const { setStore, userStore, downloadStore } = rootStore;
    return new CutClipScreenDelegate(
      observableScreen,
      passedProps,
      navigatorDelegate,
      dialogDelegate,
      new ClipBookDelegate(eventBus, setStore, userStore),
      downloadStore,
      props.getLinkYt,
    );
  },
  onMount: ({ screenDelegate }) => screenDelegate.load(),
  // Leaving for another screen doesn't stop the player by itself, so it is paused here.
  onDisappear: ({ observableScreen }) => observableScreen.player.pause(),
  view: CutClipScreen,
});
