import { autorun } from "mobx";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { ServiceRegistry } from "@/core/store/ServiceRegistry";
import { Navigation, NavigationRoot } from "@/platform/navigation";
import { FailureBoundary } from "../containers/FailureBoundary";
import { FailureView } from "../containers/FailureView";
import { MessageLayer } from "../messages/MessageLayer";
import { getPalette } from "../styles/getPalette";
import { BottomTabIds } from "./BottomTabIds";
import { bottomTabsStyles } from "./bottomTabsStyles";
import { HiddenViews } from "./HiddenViews";
import type { HiddenViewTable } from "./HiddenViewTable";

/** All that the app draws. */
export function AppRoot({ hiddenViews = {} }: { hiddenViews?: HiddenViewTable }) {
  useEffect(
    () =>
      autorun(() => {
        const { theme } = ServiceRegistry.services.rootStore.themeStore;
        Navigation.mergeOptions(BottomTabIds.CONTAINER, { bottomTabs: bottomTabsStyles.getOptions(theme) });
      }),
    [],
  );
  return (
    <FailureBoundary name="App" fallback={offerToDrawAnew}>
      <View style={styles.fill}>
        <Screens />
        <MessageLayer />
        <HiddenViews table={hiddenViews} />
      </View>
    </FailureBoundary>
  );
}

/** From the root: what was opened over it may be what failed. */
function offerToDrawAnew(retry: () => void) {
  const drawAnew = () => {
    Navigation.closeAll();
    retry();
  };
  return <FailureView onRetry={drawAnew} />;
}

const Screens = observer(function Screens() {
  const { theme } = ServiceRegistry.services.rootStore.themeStore;
  return <NavigationRoot pageColor={getPalette(theme).page} />;
});

const styles = StyleSheet.create({ fill: { flex: 1 } });
