/*
 * Starts a small version of the app with the gallery as its single root screen. The first render
 * runs the start function, which builds the core, fills the service registry, registers the
 * screens and sets the root, in that order. The fonts load alongside, and nothing is drawn until
 * they are ready. Since the theme is read during that first render, a later change of the prop has
 * no effect.
 */
import { useFonts } from "expo-font";
import { useState } from "react";
import { config } from "@/core/config/config";
import { env } from "@/core/config/env";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { ThemeTrigger } from "@/core/enums/ThemeTrigger";
import { createCore } from "@/core/saga/createCore";
import type { SagaServices } from "@/core/saga/SagaServices";
import { coreStores } from "@/core/store/coreStores";
import { ServiceRegistry, type Services } from "@/core/store/ServiceRegistry";
import { fontFiles } from "@/core/theme/fontFiles";
import { lightBoxScreens } from "../dialogs/lightBoxScreens";
import { ObservableLightBox } from "../models/ObservableLightBox";
import { ObservableScreenRegistry } from "../models/ObservableScreenRegistry";
import { registerScreens } from "../registration/registerScreens";
import { ScreenContainers } from "../registration/ScreenContainers";
import { setDefaultNavigationOptions } from "../registration/setDefaultNavigationOptions";
import { AppRoot } from "../root/AppRoot";
import { RootScreenDelegate } from "../root/RootScreenDelegate";
import { ExampleSaga } from "./example/ExampleSaga";
import { galleryScreens } from "./galleryScreens";

/** Just enough of the app for its views and for the example's saga. Nothing is stored. */
function start(theme: Theme): void {
  const { rootStore, eventBusFactory, run } = createCore({
    env,
    config,
    services: {} as SagaServices,
    tables: { stores: coreStores, publicSagas: [() => new ExampleSaga()], protectedSagas: [] },
  });
  // Both choices are fixed triggers, so the gallery keeps the theme it was given; a value other
  // than DARK gives the light one.
  rootStore.themeStore.trigger = theme === Theme.DARK ? ThemeTrigger.ALWAYS_DARK : ThemeTrigger.ALWAYS_LIGHT;
  ServiceRegistry.registerAll({
    rootStore,
    eventBusFactory,
    observableLightBox: new ObservableLightBox(),
    observableScreenRegistry: new ObservableScreenRegistry(),
  } as Services);
  // The registry is filled before this call, so sagas and screens that look up a service from here
  // on can find it.
  run();
  setDefaultNavigationOptions();
  // The chat module is imported when this loader is first called, not at start. It gets an object
  // whose two methods do nothing.
  const chat = async () => {
    const { createLightBoxChatWithContainer } = await import(
      "../dialogs/chat-with/createLightBoxChatWithContainer"
    );
    return createLightBoxChatWithContainer(() => ({ chatWithUs() {}, close() {} }));
  };
  registerScreens(
    new ScreenContainers(galleryScreens, lightBoxScreens, { [ScreenName.LIGHT_BOX_CHAT_WITH_SCREEN]: chat }),
  );
  new RootScreenDelegate(rootStore.themeStore).setRootToSingleScreen(ScreenName.GALLERY_SCREEN);
}

/** The gallery in place of the app, in the dark theme too. */
export function GalleryApp({ theme }: { theme: Theme }) {
  const [isReady] = useFonts(fontFiles);
  // A state initialiser runs while rendering, so the root is set before AppRoot can be drawn, and
  // re-renders do not repeat it. An effect would come too late for that.
  useState(() => start(theme));
  return isReady ? <AppRoot /> : null;
}
