import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { PrimaryScreenStyle } from "@/ui-framework/styles/PrimaryScreenStyle";
import "./MaterialParams";
import { paint } from "@/ui-framework/styles/paint";
import { MaterialScreen } from "./MaterialScreen";
import { MaterialScreenDelegate } from "./MaterialScreenDelegate";
import { MaterialScreenIds } from "./MaterialScreenIds";
import { MaterialTab, ObservableMaterialScreen } from "./ObservableMaterialScreen";

const ground = { layout: { componentBackgroundColor: paint.white } };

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
  delegate: ({ props, eventBus, observer, screenFactory, navigatorDelegate, observableScreen }) =>
    new MaterialScreenDelegate(eventBus, observer, observableScreen, props.rootStore, navigatorDelegate, () =>
      screenFactory.createRootScreenDelegate().mergeBottomTabsOptions({ currentTabIndex: 1 }),
    ),
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  onAppear: ({ screenDelegate }) => screenDelegate.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.onDisappear(),
  view: MaterialScreen,
});
