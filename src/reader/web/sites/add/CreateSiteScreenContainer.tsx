import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { CreateSiteScreen } from "./CreateSiteScreen";
import { CreateSiteScreenDelegate } from "./CreateSiteScreenDelegate";
import { ObservableCreateSiteScreen } from "./ObservableCreateSiteScreen";

export const CreateSiteScreenContainer = defineScreen({
  name: ScreenName.CREATE_SITE_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.CREATE_SITE_SCREEN, {
    testID: "THEME_TOP_BAR",
  }),
  title: "addNewWebsite",
  model: ({ componentId }) => new ObservableCreateSiteScreen(componentId),
  delegate: ({ props, observableScreen, navigatorDelegate }) =>
    new CreateSiteScreenDelegate(observableScreen, props.rootStore.setStore, navigatorDelegate),
  onMount: ({ screenDelegate }) => screenDelegate.load(),
  view: ({ themeStore, observableScreen, screenDelegate }) => (
    <CreateSiteScreen
      theme={themeStore.theme}
      observableScreen={observableScreen}
      screenDelegate={screenDelegate}
    />
  ),
});
