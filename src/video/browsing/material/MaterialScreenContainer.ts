import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { PrimaryScreenStyle } from "@/ui-framework/styles/PrimaryScreenStyle";
import { ExploreScreenDelegate } from "../explore/ExploreScreenDelegate";
import { HomeScreenDelegate } from "../home/HomeScreenDelegate";
import "./MaterialParams";
import { MaterialScreen } from "./MaterialScreen";
import { MaterialScreenDelegate } from "./MaterialScreenDelegate";
import { MaterialScreenIds } from "./MaterialScreenIds";
import { MaterialTab, ObservableMaterialScreen } from "./ObservableMaterialScreen";

const ground = { layout: { componentBackgroundColor: config.styles.white } };

export const MaterialScreenContainer = defineScreen({
  name: ScreenName.MATERIAL_SCREEN,
  styles: createScreenStyles(PrimaryScreenStyle, ScreenName.MATERIAL_SCREEN, {
    testID: MaterialScreenIds.TOP_BAR,
    visible: false,
    light: ground,
    dark: ground,
  }),
  model: ({ componentId, passedProps }) =>
    new ObservableMaterialScreen(
      componentId,
      passedProps.screenNameGo === ScreenName.EXPLORE_SCREEN ? MaterialTab.READ : MaterialTab.WATCH,
    ),
  delegate: ({ props, eventBus, observer, navigatorDelegate, observableScreen }) => {
    const { rootStore } = props;
    const { home, explore } = observableScreen;
    return new MaterialScreenDelegate(
      observableScreen,
      rootStore.networkStore,
      observer,
      new HomeScreenDelegate(eventBus, observer, home, rootStore, navigatorDelegate),
      new ExploreScreenDelegate(eventBus, observer, explore, rootStore, navigatorDelegate),
    );
  },
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  onAppear: ({ screenDelegate }) => screenDelegate.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.onDisappear(),
  view: MaterialScreen,
});
