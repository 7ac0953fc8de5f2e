/*
 * Puts the video page together from its parts: a model made from the passed params, a delegate
 * with the helpers it works with, and the view. The bare import of the params module brings in its
 * addition to ScreenParams, which ties this screen name to the type of its params.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { AddedWords } from "@/wordbook/public/words/AddedWords";
import { GoCategoryDelegate } from "../browsing/lists/GoCategoryDelegate";
import { VideoDetailDelegate } from "../catalogue/VideoDetailDelegate";
import { ClipBookDelegate } from "../clip-book/ClipBookDelegate";
import { createOfflineVideoDelegate } from "../offline/createOfflineVideoDelegate";
import { ObservableVideoInfoScreen } from "./ObservableVideoInfoScreen";
import "./VideoInfoParams";
import { VideoInfoScreen } from "./VideoInfoScreen";
import { VideoInfoScreenDelegate } from "./VideoInfoScreenDelegate";

export const VideoInfoScreenContainer = defineScreen({
  name: ScreenName.VIDEO_INFO_SCREEN,
  kind: "page",
  title: () => "",
  model: ({ passedProps }) => new ObservableVideoInfoScreen(passedProps),
  delegate: (screen) => {
    // The helpers made below are given the same event bus as the delegate, except the offline one,
    // which is built from the whole screen. The stores come from the one root store, so what they
    // hold is shared with other users of that store.
    const { props, eventBus, navigatorDelegate, observableScreen } = screen;
    const { networkStore, downloadStore, setStore, userStore, categoryStore } = props.rootStore;
    return new VideoInfoScreenDelegate(
      observableScreen,
      eventBus,
      navigatorDelegate,
      new VideoDetailDelegate(eventBus, networkStore, downloadStore),
      new ClipBookDelegate(eventBus, setStore, userStore),
      new GoCategoryDelegate(eventBus, categoryStore),
      createOfflineVideoDelegate(screen),
      new AddedWords(eventBus, setStore),
    );
  },
  onMount: ({ screenDelegate, observer }) => screenDelegate.start(observer),
  onAppear: ({ screenDelegate }) => screenDelegate.loadClips(),
  view: VideoInfoScreen,
});
