import { autorun } from "mobx";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { ServiceRegistry } from "@/core/store/ServiceRegistry";
import { Navigation, NavigationRoot } from "@/platform/navigation";
import { MessageLayer } from "../messages/MessageLayer";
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
    <View style={styles.fill}>
      <NavigationRoot />
      <MessageLayer />
      <HiddenViews table={hiddenViews} />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
