import { reaction } from "mobx";
import { observer } from "mobx-react-lite";
import { type ComponentType, lazy, Suspense, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { ObservableThemeStore } from "@/core/store/ObservableThemeStore";
import { ServiceRegistry } from "@/core/store/ServiceRegistry";
import { getLanguage } from "@/core/strings/currentLanguage";
import { Navigation, NavigationRoot } from "@/platform/navigation";
import { FailureBoundary } from "../containers/FailureBoundary";
import { FailureView } from "../containers/FailureView";
import { TouchRest } from "../controls/TouchRest";
import { MessageLayer } from "../messages/MessageLayer";
import { ThemeProvider, usePalette } from "../styles/ThemeContext";
import { bottomTabsStyles } from "./bottomTabsStyles";
import type { HiddenViewTable } from "./HiddenViewTable";

/** For views that must be there but not be seen, such as a player that only finds addresses. */
const hiddenViewStyles = StyleSheet.create({
  container: { width: 10, height: 10, opacity: 0, position: "absolute" },
});

export function HiddenViews({ table }: { table: HiddenViewTable }) {
  return (
    <View aria-hidden pointerEvents="none" style={hiddenViewStyles.container}>
      {Object.entries(table).map(([name, load]) => (
        <FailureBoundary key={name} name={name}>
          <HiddenView load={load} />
        </FailureBoundary>
      ))}
    </View>
  );
}

function HiddenView({ load }: { load(): Promise<ComponentType> }) {
  const [Loaded] = useState(() => lazy(async () => ({ default: await load() })));
  return (
    <Suspense fallback={null}>
      <Loaded />
    </Suspense>
  );
}

/** As long as the second touch of a double tap may take. Who means what has come into view needs longer. */
const REST = 300;

/** Lies over the screens for a moment when one has opened or closed: two taps on a button are not meant for the next. */
function ScreenRest() {
  const [changes, setChanges] = useState(0);
  useEffect(() => {
    let { depth } = Navigation;
    return Navigation.subscribe(() => {
      if (Navigation.depth !== depth) setChanges((count) => count + 1);
      depth = Navigation.depth;
    });
  }, []);
  return changes > 0 ? <TouchRest key={changes} duration={REST} /> : null;
}

/** What stands around the screens follows the theme and the language by itself. */
const keepOptions = (themeStore: ObservableThemeStore) =>
  reaction(
    () => `${themeStore.theme} ${getLanguage()}`,
    () => {
      const bottomTabs = bottomTabsStyles.getOptions(themeStore.theme);
      Navigation.mergeOptions("BOTTOM_BAR_CONTAINER", { bottomTabs });
      Navigation.refreshOptions();
    },
    { fireImmediately: true },
  );

/** All that the app draws, in its theme. */
export const AppRoot = observer(function AppRoot({ hiddenViews = {} }: { hiddenViews?: HiddenViewTable }) {
  const { themeStore } = ServiceRegistry.services.rootStore;
  const { theme } = themeStore;
  useEffect(() => keepOptions(themeStore), [themeStore]);
  return (
    <ThemeProvider theme={theme}>
      <FailureBoundary name="App" fallback={offerToDrawAnew}>
        <View style={styles.fill}>
          <Screens />
          <ScreenRest />
          <MessageLayer />
          <HiddenViews table={hiddenViews} />
        </View>
      </FailureBoundary>
    </ThemeProvider>
  );
});

/** From the root: what was opened over it may be what failed. */
function offerToDrawAnew(retry: () => void) {
  const drawAnew = () => {
    Navigation.closeAll();
    retry();
  };
  return <FailureView onRetry={drawAnew} />;
}

const Screens = () => <NavigationRoot pageColor={usePalette().page} />;

const styles = StyleSheet.create({ fill: { flex: 1 } });
