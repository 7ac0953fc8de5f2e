import { useFonts } from "expo-font";
import { useState } from "react";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { ServiceRegistry, type Services } from "@/core/store/ServiceRegistry";
import { ObservableGlobalVarStore } from "@/core/stores/ObservableGlobalVarStore";
import { fontFiles } from "@/core/theme/fontFiles";
import { lightBoxScreens } from "../dialogs/lightBoxScreens";
import { ObservableLightBox } from "../models/ObservableLightBox";
import { ObservableScreenRegistry } from "../models/ObservableScreenRegistry";
import { registerCustomViews } from "../registration/registerCustomViews";
import { registerScreens } from "../registration/registerScreens";
import { ScreenContainers } from "../registration/ScreenContainers";
import { setDefaultNavigationOptions } from "../registration/setDefaultNavigationOptions";
import { AppRoot } from "../root/AppRoot";
import { RegisterDynamicScreenDelegate } from "../root/RegisterDynamicScreenDelegate";
import { RootScreenDelegate } from "../root/RootScreenDelegate";
import { galleryScreens } from "./galleryScreens";

/** Just enough of the app for its views: no saga runs and nothing is stored. */
function start(theme: Theme): void {
  const themeStore = { theme, themeDark: Theme.DARK, reset() {} };
  ServiceRegistry.registerAll({
    rootStore: { themeStore, globalVarStore: new ObservableGlobalVarStore() },
    eventBusFactory: { createBus: () => ({ unsubscribeAll() {} }) },
    observableLightBox: new ObservableLightBox(),
    observableScreenRegistry: new ObservableScreenRegistry(),
  } as unknown as Services);
  setDefaultNavigationOptions();
  registerCustomViews();
  const chat = async () => {
    const { createLightBoxChatWithContainer } = await import(
      "../dialogs/chat-with/createLightBoxChatWithContainer"
    );
    return createLightBoxChatWithContainer(() => ({ chatWithUs() {}, close() {} }));
  };
  registerScreens(
    new ScreenContainers(galleryScreens, lightBoxScreens, { [ScreenName.LIGHT_BOX_CHAT_WITH_SCREEN]: chat }),
  );
  const screens = new RegisterDynamicScreenDelegate();
  new RootScreenDelegate(themeStore, screens).setRootToSingleScreen(ScreenName.GALLERY_SCREEN);
}

/** The gallery in place of the app, in the dark theme too. */
export function GalleryApp({ theme }: { theme: Theme }) {
  const [isReady] = useFonts(fontFiles);
  useState(() => start(theme));
  return isReady ? <AppRoot /> : null;
}
