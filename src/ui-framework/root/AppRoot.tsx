import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { ServiceRegistry } from "@/core/store/ServiceRegistry";
import { Navigation, NavigationRoot } from "@/platform/navigation";
import { FailureBoundary } from "../containers/FailureBoundary";
import { FailureView } from "../containers/FailureView";
import { ClosingRest } from "../dialogs/frame/ClosingRest";
import { MessageLayer } from "../messages/MessageLayer";
import { ThemeProvider, usePalette } from "../styles/ThemeContext";
import { bottomTabsStyles } from "./bottomTabsStyles";
import { HiddenViews } from "./HiddenViews";
import type { HiddenViewTable } from "./HiddenViewTable";

/** All that the app draws, in its theme. */
export const AppRoot = observer(function AppRoot({ hiddenViews = {} }: { hiddenViews?: HiddenViewTable }) {
  const { theme } = ServiceRegistry.services.rootStore.themeStore;
  useEffect(() => {
    Navigation.mergeOptions("BOTTOM_BAR_CONTAINER", { bottomTabs: bottomTabsStyles.getOptions(theme) });
    Navigation.refreshOptions();
  }, [theme]);
  return (
    <ThemeProvider theme={theme}>
      <FailureBoundary name="App" fallback={offerToDrawAnew}>
        <View style={styles.fill}>
          <Screens />
          <ClosingRest />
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
