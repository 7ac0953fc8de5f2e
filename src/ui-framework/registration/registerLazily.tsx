import type { ScreenName } from "@/core/enums/ScreenName";
import { Navigation, type RegisteredScreen } from "@/platform/navigation";
import type { ContainerClass } from "../containers/ContainerClass";
import { extendContainer } from "../containers/extendContainer";
import { FailureBoundary } from "../containers/FailureBoundary";
import type { ScreenProps } from "../containers/ScreenProps";
import { Provider } from "../root/Provider";
import type { LoadContainer } from "./ScreenContainerTable";

function toScreen(name: ScreenName, container: ContainerClass): RegisteredScreen {
  const Extended = extendContainer(container);
  return {
    component: (props: ScreenProps) => (
      <FailureBoundary name={name}>
        <Provider>
          <Extended {...props} />
        </Provider>
      </FailureBoundary>
    ),
    options: (shown) =>
      container.options?.(shown as Parameters<NonNullable<typeof container.options>>[0]) ?? {},
  };
}

export function registerLazily(name: ScreenName, load: LoadContainer): void {
  Navigation.registerComponent(name, () => {
    const loaded = load();
    return loaded instanceof Promise
      ? loaded.then((container) => toScreen(name, container))
      : toScreen(name, loaded);
  });
}
