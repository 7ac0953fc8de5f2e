import { ScreenName } from "@/core/enums/ScreenName";
import { SuggestTextDelegate } from "@/dictionary/translate/SuggestTextDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { ObservableVideoSearchScreen } from "./ObservableVideoSearchScreen";
import { VideoSearchScreen } from "./VideoSearchScreen";
import { VideoSearchScreenDelegate } from "./VideoSearchScreenDelegate";

export const VideoSearchScreenContainer = defineScreen({
  name: ScreenName.VIDEO_SEARCH_SETTING_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.VIDEO_SEARCH_SETTING_SCREEN, {
    testID: "THEME_TOP_BAR",
    visible: false,
  }),
  model: ({ componentId }) => new ObservableVideoSearchScreen(componentId),
  delegate: ({ props, eventBus, navigatorDelegate, observableScreen }) => {
    const { setStore } = props.rootStore;
    const suggestTextDelegate = new SuggestTextDelegate(eventBus, setStore);
    return new VideoSearchScreenDelegate(observableScreen, setStore, navigatorDelegate, suggestTextDelegate);
  },
  view: VideoSearchScreen,
});
