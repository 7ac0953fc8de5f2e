import { useNavigation } from "@react-navigation/native";
import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import {
  createContext,
  type ReactNode,
  useContext,
  useLayoutEffect,
  useMemo,
  useState,
  useSyncExternalStore,
} from "react";
import { Platform, StyleSheet, View } from "react-native";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";
import { KeyboardRoom } from "./KeyboardRoom";
import { Navigation } from "./Navigation";
import { SystemBars } from "./SystemBars";
import type { Orientation } from "./types";
import { useOptions } from "./useOptions";

export const InsideTabs = createContext(false);

function orientationOf(allowed: Orientation[] | undefined): NativeStackNavigationOptions["orientation"] {
  if (!allowed?.length) return "default";
  return allowed.length > 1 ? "all" : allowed[0];
}

/** The one route of every stack: draws the component that was opened under its id. */
export function ScreenHost({ route }: { route: { key: string; params?: object } }) {
  const { id } = route.params as { id: string };
  const navigation = useNavigation();
  const { popGesture, layout, statusBar, bottomTabs, keyboardOffset } = useOptions(id);
  const orientation = orientationOf(layout?.orientation);
  const statusBarStyle = statusBar?.style;
  const statusBarHidden = statusBar?.visible === false;
  useLayoutEffect(() => {
    navigation.setOptions({
      gestureEnabled: popGesture !== false,
      orientation,
      ...(Platform.OS === "ios" && { statusBarStyle, statusBarHidden }),
    });
  }, [navigation, popGesture, orientation, statusBarStyle, statusBarHidden]);

  const hasTabBar = useContext(InsideTabs) && bottomTabs?.visible !== false;
  // The clock stays as the screen has it while a light box lies over it.
  const isInFront = useSyncExternalStore(Navigation.subscribe, () => Navigation.pageId === id);
  return (
    <View style={[styles.fill, { backgroundColor: layout?.componentBackgroundColor }]}>
      {isInFront ? <SystemBars style={statusBarStyle} hidden={statusBarHidden} /> : null}
      <KeyboardRoom offset={keyboardOffset}>
        <Insets hasTabBar={hasTabBar}>
          <Opened id={id} />
        </Insets>
      </KeyboardRoom>
    </View>
  );
}

/** What the tab bar covers already is no longer the screen's to keep free. */
function Insets({ hasTabBar, children }: { hasTabBar: boolean; children: ReactNode }) {
  const insets = useSafeAreaInsets();
  const innerInsets = useMemo(() => (hasTabBar ? { ...insets, bottom: 0 } : insets), [insets, hasTabBar]);
  return <SafeAreaInsetsContext value={innerInsets}>{children}</SafeAreaInsetsContext>;
}

/** The opened component itself. */
export function Opened({ id }: { id: string }) {
  // Kept here, as a closing screen is still drawn after the list of open ones has forgotten it.
  const [component] = useState(() => Navigation.getComponent(id));
  useLayoutEffect(() => () => Navigation.disappear(id), [id]);
  if (!component?.screen) return null;
  const Component = component.screen.component;
  return <Component {...component.passProps} componentId={id} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
