/*
 * Registers the material tab by joining its model, delegate and view under one screen name. The
 * mount, appear and disappear hooks only pass on to the delegate, which decides what to load.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import "./MaterialParams";
import { paint } from "@/ui-framework/styles/paint";
import { MaterialScreen } from "./MaterialScreen";
import { MaterialScreenDelegate } from "./MaterialScreenDelegate";
import { MaterialTab, ObservableMaterialScreen } from "./ObservableMaterialScreen";

const ground = { layout: { componentBackgroundColor: paint.white } };

export const MaterialScreenContainer = defineScreen({
  name: ScreenName.MATERIAL_SCREEN,
  kind: "tab",
  // Without a screen name the tab begins with the videos; only EXPLORE_SCREEN begins with reading.
  model: ({ passedProps }) =>
    new ObservableMaterialScreen(
      passedProps.screenNameGo === ScreenName.EXPLORE_SCREEN ? MaterialTab.READ : MaterialTab.WATCH,
    ),
  delegate: ({ eventBus, observer, navigatorDelegate, observableScreen, rootStore }) =>
    new MaterialScreenDelegate(eventBus, observer, observableScreen, rootStore, navigatorDelegate, () =>
      new RootScreenDelegate(rootStore.themeStore).mergeBottomTabsOptions({ currentTabIndex: 1 }),
    ),
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  // The delegate loads feeds only between this call and onDisappear, so the two have to stay
  // paired.
  onAppear: ({ screenDelegate }) => screenDelegate.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.onDisappear(),
  view: MaterialScreen,
});
