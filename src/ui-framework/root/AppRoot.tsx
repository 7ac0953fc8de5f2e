import { autorun } from "mobx";
import { type ReactNode, useEffect } from "react";
import { StyleSheet } from "react-native";
import { ServiceRegistry } from "@/core/store/ServiceRegistry";
import { GestureRoot, Navigation, NavigationRoot } from "@/platform/navigation";
import { MessageLayer } from "../messages/MessageLayer";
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
    <GestureRoot style={styles.fill}>
      <NavigationRoot />
      <MessageLayer />
      {children}
    </GestureRoot>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
