/*
 * Draws the navigation service's routes as a root stack of layers: a plain stack or tabs at the
 * bottom, modals and light boxes above. Plain stacks, tabs and modals hold inner stacks of
 * screens, while a light box holds one component. The container mounts once a root exists and
 * starts from the state kept until then. When it is ready, the service attaches to it and from
 * then on reads and replaces the state through it. Changes that the container reports go back to
 * the service, which tells components that they appear or leave.
 */
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import {
  DefaultTheme,
  NavigationContainer,
  type NavigationState,
  type ParamListBase,
  useNavigation,
  useNavigationContainerRef,
} from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";
import { type ReactNode, useEffect, useMemo, useState, useSyncExternalStore } from "react";
import { Dimensions, Platform, StyleSheet, View } from "react-native";
import { initialWindowMetrics, type Metrics, SafeAreaProvider } from "react-native-safe-area-context";
import { enableScreens } from "react-native-screens";
import { access } from "../access";
import { appearance } from "../appearance";
import { BottomTabBar } from "./BottomTabBar";
import { connectBackButton } from "./backButton";
import { createStack } from "./createStack";
import { KeyboardRoom } from "./KeyboardRoom";
import { LightBoxInView } from "./LightBoxInView";
import { Navigation } from "./Navigation";
import { RouteName, type RouteState, tabName, withUndrawn } from "./routes";
import { InsideTabs, Opened, ScreenHost } from "./ScreenHost";
import { useOptions } from "./useOptions";

// Browsers leave it off, and would keep the tabs that are not selected within reach.
if (Platform.OS === "web") enableScreens();

/**
 * Holds the layers; the screens within a layer stand in `Stack`.
 */
const Root = createStack();
const Stack = createStack();
const Tabs = createBottomTabNavigator();

/** Lets the first screen show at once where the edges of the display are only known after drawing. */
function unmeasured(): Metrics {
  // The window's size with no insets serves until the provider has measured the real edges.
  const { width, height } = Dimensions.get("window");
  return { frame: { x: 0, y: 0, width, height }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };
}

interface Props {
  /** The ground that shows wherever no screen has drawn yet. */
  pageColor: string;
}

/** Draws what `Navigation` has opened. Nothing shows before the first root is set. */
export function NavigationRoot({ pageColor }: Props) {
  useEffect(access.connect, []);
  useEffect(() => appearance.setGround(pageColor), [pageColor]);
  // The service calls its listeners on many changes, but this answer is a boolean, so the view
  // draws again only when the first root arrives.
  const hasRoot = useSyncExternalStore(Navigation.subscribe, Navigation.hasRoot, Navigation.hasRoot);
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics ?? unmeasured()}>
      {hasRoot ? <Container pageColor={pageColor} /> : null}
    </SafeAreaProvider>
  );
}

function Container({ pageColor }: Props) {
  // Kept until the colour changes, since a new theme object would redraw all that reads the theme.
  const theme = useMemo(
    () => ({ ...DefaultTheme, colors: { ...DefaultTheme.colors, background: pageColor } }),
    [pageColor],
  );
  // Read once, at mounting. Later states reach the container through `setState` below.
  const [initialState] = useState(Navigation.getState);
  const container = useNavigationContainerRef();
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    // Before the container is ready it has no state to read or reset.
    if (!isReady) return;
    let lastSet: RouteState | undefined;
    // Attaching settles at once, so components that were drawn from the initial state hear that
    // they appeared.
    const detach = Navigation.attach({
      getState: () => withUndrawn(container.getRootState() as RouteState, lastSet),
      setState: (state) => {
        // Noted before the reset, so that a read which follows it can compare what was set with
        // what the container reports.
        lastSet = state;
        container.resetRoot(state as unknown as NavigationState);
      },
    });
    const disconnect = connectBackButton();
    // The back button goes first, so that no press arrives after the container is detached. The
    // service then answers from the state it settled last.
    return () => {
      disconnect();
      detach();
    };
  }, [container, isReady]);
  // `onStateChange` reports resets by the service as well as changes that begin in the container,
  // such as a swipe back, so both end in `settle`. Light boxes take no closing gesture, and their
  // transparent presentation keeps the page below drawn.
  return (
    <NavigationContainer
      ref={container}
      theme={theme}
      initialState={initialState}
      documentTitle={{ enabled: false }}
      onReady={() => setIsReady(true)}
      onStateChange={() => Navigation.settle()}
    >
      <Root.Navigator screenOptions={{ headerShown: false }}>
        <Root.Screen name={RouteName.STACK} component={StackLayer} />
        <Root.Screen name={RouteName.TABS} component={TabsLayer} />
        <Root.Screen
          name={RouteName.MODAL}
          component={StackLayer}
          options={{ presentation: "fullScreenModal" }}
        />
        <Root.Screen
          name={RouteName.LIGHT_BOX}
          component={LightBoxLayer}
          options={{ presentation: "transparentModal", animation: "fade", gestureEnabled: false }}
        />
      </Root.Navigator>
    </NavigationContainer>
  );
}

/** What lies under a modal or light box is out of reach for screen readers. */
function Layer({ children, isModal = false }: { children: ReactNode; isModal?: boolean }) {
  return (
    <View style={styles.fill} accessibilityViewIsModal={isModal}>
      {children}
    </View>
  );
}

interface RouteProps {
  route: { name: string; params?: object };
}

/**
 * Serves the plain root and modals alike; only the route's name tells them apart.
 */
function StackLayer({ route }: RouteProps) {
  return (
    <Layer isModal={route.name === RouteName.MODAL}>
      <ScreenStack route={route} />
    </Layer>
  );
}

function ScreenStack({ route }: RouteProps) {
  // The layer's params are the starting params of its screens. A pushed screen brings its own id,
  // which goes before them.
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={RouteName.SCREEN} component={ScreenHost} initialParams={route.params} />
    </Stack.Navigator>
  );
}

function TabsLayer() {
  // Kept for as long as this root is drawn, also while the next one takes its place.
  const [tabs] = useState(Navigation.getTabs);
  // Grows by one position each time the code of a tab that starts hidden has been loaded.
  const hidden = useSyncExternalStore(Navigation.subscribe, Navigation.getHiddenTabs);
  if (!tabs) return null;
  // The first tab is built at once, the others when they are opened or their position is in
  // `hidden`. With three tabs and `hidden` at [2], `lazy` is false, true, false. The navigator's
  // own back behaviour is off, as the service decides what back closes.
  return (
    <Layer>
      <InsideTabs.Provider value={true}>
        <Tabs.Navigator
          backBehavior="none"
          screenOptions={{ headerShown: false }}
          tabBar={({ state }) => (
            <BottomTabBar tabs={tabs} routes={(state as RouteState).routes} index={state.index} />
          )}
        >
          {tabs.children.map((_, index) => (
            <Tabs.Screen
              key={tabName(index)}
              name={tabName(index)}
              component={ScreenStack}
              options={{ lazy: index > 0 && !hidden.includes(index) }}
            />
          ))}
        </Tabs.Navigator>
      </InsideTabs.Provider>
    </Layer>
  );
}

function LightBoxLayer({ route }: RouteProps) {
  // The service gives each light box route its component's id, so the params are there.
  const { id } = route.params as { id: string };
  const options = useOptions(id);
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const [isInView, setInView] = useState(false);
  // Nothing sets it back to false, so it stays true after the first transition. `addListener`
  // returns the function that removes the listener, which the effect uses as its cleanup.
  useEffect(() => navigation.addListener("transitionStart", () => setInView(true)), [navigation]);
  // With `box-none` this view takes no touches itself, though its children still can. With `auto`
  // it also catches those that land beside them.
  return (
    <Layer isModal>
      <View style={styles.fill} pointerEvents={options.overlay?.interceptTouchOutside ? "auto" : "box-none"}>
        <KeyboardRoom offset={options.keyboardOffset}>
          <LightBoxInView.Provider value={isInView}>
            <Opened id={id} />
          </LightBoxInView.Provider>
        </KeyboardRoom>
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
