/*
 * Registers a light box under its screen name, with a model, a delegate, a first load and a view.
 * The delegate is put together here from the parts of the opened screen.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { AddVideoDelegate } from "@/dictionary/videos/AddVideoDelegate";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { AddPlayListDelegate } from "../../browsing/lists/AddPlayListDelegate";
import { PlayListDelegate } from "../PlayListDelegate";
import { ObservablePlayListAddScreen } from "./ObservablePlayListAddScreen";
import "./PlayListAddParams";
import { PlayListAddScreen } from "./PlayListAddScreen";
import { PlayListAddScreenDelegate } from "./PlayListAddScreenDelegate";

export const PlayListAddScreenContainer = defineLightBox({
  name: ScreenName.PLAY_LIST_ADD_SCREEN,
  model: () => new ObservablePlayListAddScreen(),
  delegate: ({ passedProps, eventBus, navigatorDelegate, observableScreen, rootStore }) => {
    // The delegate and both playlist helpers share this one set store, so they look at the same
    // lists.
    const { setStore, userStore } = rootStore;
    return new PlayListAddScreenDelegate(
      observableScreen,
      passedProps,
      setStore,
      navigatorDelegate,
      new AddVideoDelegate(eventBus),
      new AddPlayListDelegate(eventBus, setStore, userStore),
      new PlayListDelegate(eventBus, setStore),
    );
  },
  // Starts the loading without waiting, so the view can appear before any contents have come.
  onMount: ({ screenDelegate }) => screenDelegate.loadAllPlayList(),
  view: PlayListAddScreen,
});
