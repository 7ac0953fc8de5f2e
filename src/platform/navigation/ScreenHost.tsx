import { useIsFocused, useNavigation } from "@react-navigation/native";
import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { createContext, useContext, useLayoutEffect, useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";
import { KeyboardRoom } from "./KeyboardRoom";
import { Navigation } from "./Navigation";
import { StatusBar } from "./StatusBar";
import { TopBarFrame } from "./TopBarFrame";
import type { NavigationOptions, Orientation } from "./types";
import { useOptions } from "./useOptions";

export const InsideTabs = createContext(false);

function orientationOf(allowed: Orientation[] | undefined): NativeStackNavigationOptions["orientation"] {
  if (!allowed?.length) return "default";
  return allowed.length > 1 ? "all" : allowed[0];
}

/** The one route of every stack: draws the component that was opened under its id, below its top bar. */
export function ScreenHost({ route }: { route: { key: string; params?: object } }) {
  const { id } = route.params as { id: string };
  const navigation = useNavigation();
  const options = useOptions(id);
  const { popGesture, layout } = options;
  const orientation = orientationOf(layout?.orientation);
  useLayoutEffect(() => {
    navigation.setOptions({ gestureEnabled: popGesture !== false, orientation });
  }, [navigation, popGesture, orientation]);

  return (
    <View style={[styles.fill, { backgroundColor: layout?.componentBackgroundColor }]}>
      <KeyboardRoom offset={options.keyboardOffset}>
        <Page id={id} options={options} />
      </KeyboardRoom>
    </View>
  );
}

function Page({ id, options }: { id: string; options: NavigationOptions }) {
  const hasTopBar = options.topBar?.visible !== false;
  const hasTabBar = useContext(InsideTabs) && options.bottomTabs?.visible !== false;
  const insets = useSafeAreaInsets();
  // What a bar covers already is no longer the screen's to keep free.
  const innerInsets = useMemo(
    () => ({ ...insets, top: hasTopBar ? 0 : insets.top, bottom: hasTabBar ? 0 : insets.bottom }),
    [insets, hasTopBar, hasTabBar],
  );
  return (
    <>
      {hasTopBar ? <TopBarFrame componentId={id} options={options.topBar ?? {}} /> : null}
      <SafeAreaInsetsContext.Provider value={innerInsets}>
        <View style={styles.fill}>
          <Opened id={id} options={options} />
        </View>
      </SafeAreaInsetsContext.Provider>
    </>
  );
}

/** The component itself, with the status bar it asks for while it is in front. */
export function Opened({ id, options }: { id: string; options: NavigationOptions }) {
  // Kept here, as a closing screen is still drawn after the list of open ones has forgotten it.
  const [component] = useState(() => Navigation.getComponent(id));
  const isFocused = useIsFocused();
  useLayoutEffect(() => () => Navigation.disappear(id), [id]);
  if (!component?.screen) return null;
  const Component = component.screen.component;
  return (
    <>
      {isFocused ? (
        <StatusBar animated style={options.statusBar?.style} hidden={options.statusBar?.visible === false} />
      ) : null}
      <Component {...component.passProps} componentId={id} />
    </>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
