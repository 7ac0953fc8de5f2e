import { autorun } from "mobx";
import { type ReactNode, useEffect } from "react";
import { StyleSheet } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { ServiceRegistry } from "@/core/store/ServiceRegistry";
import { Navigation, NavigationRoot } from "@/platform/navigation";
import { BottomTabIds } from "./BottomTabIds";
import { bottomTabsStyles } from "./bottomTabsStyles";

/** All that the app draws. The children are hidden views that serve every screen, such as the video link resolver. */
export function AppRoot({ children }: { children?: ReactNode }) {
  useEffect(
    () =>
      autorun(() => {
        const { theme } = ServiceRegistry.services.rootStore.themeStore;
        Navigation.mergeOptions(BottomTabIds.CONTAINER, { bottomTabs: bottomTabsStyles.getOptions(theme) });
      }),
    [],
  );
  return (
    <GestureHandlerRootView style={styles.fill}>
      <NavigationRoot />
      {children}
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
