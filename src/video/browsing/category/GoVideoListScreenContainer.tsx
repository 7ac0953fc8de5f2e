import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { createBackButton } from "@/ui-framework/topBar/createBackButton";
import { createVideoListStyles } from "../../views/createVideoListStyles";
import { browsingStrings } from "../browsingStrings";
import { createFilterButton } from "../filter/createFilterButton";
import { VideoFilter } from "../filter/VideoFilter";
import { GoVideoDelegate } from "../lists/GoVideoDelegate";
import { VideoListView } from "../lists/VideoListView";
import "./GoVideoListParams";
import { GoVideoListScreenDelegate } from "./GoVideoListScreenDelegate";
import { ObservableGoVideoListScreen } from "./ObservableGoVideoListScreen";

export const GoVideoListScreenContainer = defineScreen({
  name: ScreenName.GO_VIDEO_LIST_SCREEN,
  styles: createVideoListStyles(ScreenName.GO_VIDEO_LIST_SCREEN),
  model: ({ componentId }) => new ObservableGoVideoListScreen(componentId),
  delegate: ({ props, passedProps, eventBus, observer, navigatorDelegate, observableScreen }) =>
    new GoVideoListScreenDelegate(
      observableScreen,
      passedProps,
      observer,
      navigatorDelegate,
      new GoVideoDelegate(eventBus, props.rootStore.setStore, observableScreen.videoList),
    ),
  topBar: ({ passedProps, navigatorDelegate, screenDelegate }) =>
    new ObservableTitleTopBar(
      passedProps.displayName,
      createBackButton(() => navigatorDelegate.dismissScreen()),
      createFilterButton(screenDelegate.toggleFilter),
    ),
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  view: ({ themeStore, observableScreen, screenDelegate }) => {
    const { theme } = themeStore;
    const { screenLayout, videoList, filter, isFilterOpen } = observableScreen;
    return (
      <Screen
        testID="GO_VIDEO_LIST_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: getPalette(theme).page }}
      >
        <VideoListView
          theme={theme}
          screenLayout={screenLayout}
          state={videoList}
          header={isFilterOpen ? <VideoFilter theme={theme} filter={filter} /> : undefined}
          emptyText={filter.isEmpty ? browsingStrings.noVideosHere : browsingStrings.noneFound}
          openPopup={screenDelegate.openVideo}
        />
      </Screen>
    );
  },
});
