/*
 * Enters a screen with the navigator under its name, as a function that is run when the navigator
 * asks for the screen. That function gets the container class, directly or through a promise, and
 * toScreen turns it into a component inside Provider plus a function for its options.
 */
import type { ScreenName } from "@/core/enums/ScreenName";
import { Navigation, type RegisteredScreen } from "@/platform/navigation";
import type { ContainerClass } from "../containers/ContainerClass";
import { extendContainer } from "../containers/extendContainer";
import type { ScreenProps } from "../containers/ScreenProps";
import { Provider } from "../root/Provider";
import type { LoadContainer } from "./ScreenContainerTable";

/**
 * The container is extended here, outside the component. Were it done during a render, React would
 * see a new type each time and mount the screen afresh.
 */
function toScreen(container: ContainerClass): RegisteredScreen {
  const Extended = extendContainer(container);
  return {
    component: (props: ScreenProps) => (
      <Provider>
        <Extended {...props} />
      </Provider>
    ),
    options: (shown) =>
      container.options?.(shown as Parameters<NonNullable<typeof container.options>>[0]) ?? {},
  };
}

export function registerLazily(name: ScreenName, load: LoadContainer): void {
  Navigation.registerComponent(name, () => {
    const loaded = load();
    // A container that is already at hand becomes a screen in the same call; a promise goes on to
    // toScreen once it has loaded.
    return loaded instanceof Promise ? loaded.then(toScreen) : toScreen(loaded);
  });
}

export function registerScreenSingle(name: ScreenName, container: ContainerClass | undefined): void {
  if (container) registerLazily(name, () => container);
}
