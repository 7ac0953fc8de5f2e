/*
 * Registers a screen by name together with a function that loads its container once the navigation
 * asks for it. The loaded container becomes a component and its options. The component draws the
 * definition inside a `Provider`, which passes in the services, and a boundary, which shows a way
 * to retry or leave if drawing fails.
 */
import { Children, cloneElement, isValidElement, type ReactNode } from "react";
import { StyleSheet } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import type { ScreenName } from "@/core/enums/ScreenName";
import { ServiceRegistry } from "@/core/store/ServiceRegistry";
import { strings } from "@/core/strings/strings";
import { Navigation, type RegisteredScreen } from "@/platform/navigation";
import { Container } from "../containers/Container";
import type { ScreenContainer } from "../containers/defineScreen";
import { FailureBoundary } from "../containers/FailureBoundary";
import { FailureView } from "../containers/FailureView";
import type { ScreenProps } from "../containers/ScreenProps";
import { unfinishedContainers } from "../containers/unfinishedContainers";
import { getLinkYt } from "../root/getLinkYt";
import { showGlobalTrans } from "../root/showGlobalTrans";
import type { LoadContainer } from "./ScreenContainerTable";

/** Hands its one child the app-wide functions and every service, over the child's own properties. */
function Provider({ children }: { children?: ReactNode }) {
  if (Children.count(children) === 0) throw new Error("Provider requires one child");
  if (!isValidElement(children)) throw new Error("Provider must have a valid child element.");
  // Later entries win: a service named `getLinkYt` would replace the function above. The services
  // are read at each drawing, so they must be registered before a screen is drawn.
  return cloneElement(children, {
    showGlobalTrans,
    getLinkYt,
    ...ServiceRegistry.services,
  } as object);
}

function getWayOut({ componentId, screenType }: ScreenProps) {
  // Where there is nothing to go back to, the failure view gets no way out and offers only the
  // retry.
  if (!Navigation.canDismiss(componentId)) return undefined;
  const text = screenType === "screen" ? strings.Back : strings.Close;
  return { text, onPress: () => Navigation.dismiss(componentId) };
}

function toScreen({ name, definition, getOptions }: ScreenContainer): RegisteredScreen {
  return {
    // The boundary is outermost, so it also catches what `Provider` throws; its fallback therefore
    // gets no services passed in.
    component: (props: ScreenProps) => (
      <FailureBoundary
        name={name}
        onFailure={() => unfinishedContainers.release(props.componentId)}
        fallback={(retry) => (
          <SafeAreaView style={styles.failure}>
            <FailureView onRetry={retry} wayOut={getWayOut(props)} />
          </SafeAreaView>
        )}
      >
        <Provider>
          <Container {...props} definition={definition} />
        </Provider>
      </FailureBoundary>
    ),
    // Asks for the theme at each call, so options follow a change made after loading.
    getOptions: () => getOptions(ServiceRegistry.services.rootStore.themeStore.theme),
  };
}

export function registerLazily(name: ScreenName, load: LoadContainer): void {
  Navigation.registerComponent(name, () => {
    const loaded = load();
    // A container that is already there is returned without a promise, so its screen needn't wait;
    // a failed load is passed on as a rejection.
    return loaded instanceof Promise ? loaded.then(toScreen) : toScreen(loaded);
  });
}

const styles = StyleSheet.create({ failure: { flex: 1 } });
