/*
 * Assembles the video search screen from its model, delegate and view.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { SuggestTextDelegate } from "@/dictionary/translate/SuggestTextDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableVideoSearchScreen } from "./ObservableVideoSearchScreen";
import { VideoSearchScreen } from "./VideoSearchScreen";
import { VideoSearchScreenDelegate } from "./VideoSearchScreenDelegate";

export const VideoSearchScreenContainer = defineScreen({
  name: ScreenName.VIDEO_SEARCH_SETTING_SCREEN,
  model: () => new ObservableVideoSearchScreen(),
  // Takes the opened screen apart and gives the delegate just the pieces it needs. The suggestion
  // delegate is made here and passed in, and both work on the same setStore.
  delegate: ({ eventBus, navigatorDelegate, observableScreen, rootStore }) => {
    const { setStore } = rootStore;
    const suggestTextDelegate = new SuggestTextDelegate(eventBus, setStore);
    return new VideoSearchScreenDelegate(observableScreen, setStore, navigatorDelegate, suggestTextDelegate);
  },
  view: VideoSearchScreen,
});
