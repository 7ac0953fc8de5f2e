import type { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { Navigation, type RegisteredScreen } from "@/platform/navigation";
import type { ContainerClass } from "../containers/ContainerClass";
import { extendContainer } from "../containers/extendContainer";
import { FailureBoundary } from "../containers/FailureBoundary";
import { FailureView } from "../containers/FailureView";
import type { ScreenProps } from "../containers/ScreenProps";
import { unfinishedContainers } from "../containers/unfinishedContainers";
import { Provider } from "../root/Provider";
import type { LoadContainer } from "./ScreenContainerTable";

function getWayOut({ componentId, screenType }: ScreenProps) {
  if (!Navigation.canDismiss(componentId)) return undefined;
  const text = screenType === "screen" ? strings.Back : strings.Close;
  return { text, onPress: () => Navigation.dismiss(componentId) };
}

function toScreen(name: ScreenName, container: ContainerClass): RegisteredScreen {
  const Extended = extendContainer(container);
  return {
    component: (props: ScreenProps) => (
      <FailureBoundary
        name={name}
        onFailure={() => unfinishedContainers.release(props.componentId)}
        fallback={(retry) => <FailureView onRetry={retry} wayOut={getWayOut(props)} />}
      >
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
