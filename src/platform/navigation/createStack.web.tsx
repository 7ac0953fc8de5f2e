/*
 * Draws a stack navigator in the browser with every route as a layer in one container. React
 * Navigation's router keeps the routes; `Stack` works out from their order and options which are
 * in view, which is in front and how each enters. `Scene` writes this to its element as data
 * attributes, and `SceneMover` reads them back from the page to play the motions. React runs the
 * layout effects of children first, so reach and focus are settled before the mover starts.
 */
import {
  createNavigatorFactory,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  type TypedNavigator,
  useNavigationBuilder,
  useTheme,
} from "@react-navigation/native";
import type {
  NativeStackNavigationEventMap,
  NativeStackNavigationOptions,
  NativeStackNavigatorProps,
  NativeStackTypeBag,
} from "@react-navigation/native-stack";
import { type ReactNode, useLayoutEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { getElement, returnFocus } from "../access/focus.web";
import type { ViewRef } from "../access/types";
import { type Entrance, SceneMover } from "./SceneMover.web";

/** The library's stack for browsers cuts from page to page, and drops the focus. This one takes its options. */
export const createStack = (): TypedNavigator<NativeStackTypeBag> => createNavigatorFactory(Stack)();

const isSeeThrough = (options: NativeStackNavigationOptions | undefined) =>
  options?.presentation === "transparentModal";

/**
 * The bottom route has no entrance, so the mover plays nothing for it, and `Scene` knows by this
 * that it is the first page.
 */
function getEntrance(options: NativeStackNavigationOptions | undefined, index: number): Entrance | undefined {
  if (index === 0) return undefined;
  if (isSeeThrough(options)) return "fade";
  return options?.presentation === "fullScreenModal" ? "rise" : "slide";
}

function Stack(props: NativeStackNavigatorProps) {
  const { state, descriptors, render } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    NativeStackNavigationOptions,
    NativeStackNavigationEventMap
  >(StackRouter, props);
  const { routes } = state;
  const { background } = useTheme().colors;
  // Everything from the last opaque route upwards is in view. For page, page, light box this is 1:
  // the first page is covered, the other two are shown. If all are see-through it is -1, and all
  // are shown.
  const lowestInView = routes.findLastIndex(({ key }) => !isSeeThrough(descriptors[key]?.options));

  const stack: ViewRef = useRef(null);
  // One mover must last as long as the stack, as it compares the scenes with those of its previous
  // call.
  const [mover] = useState(() => new SceneMover());
  // Has to stand before the effect that calls `move()`, which finds no scenes until the stack is
  // attached.
  useLayoutEffect(() => mover.attach(getElement(stack)), [mover]);
  // A string compares by value, so the mover runs when routes come, go or change places, but not
  // on other renders.
  const keys = routes.map(({ key }) => key).join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the mover reads the scenes from the page
  useLayoutEffect(() => mover.move(), [mover, keys]);

  return render(
    <View ref={stack} style={styles.stack}>
      {routes.map(({ key }, index) => {
        const options = descriptors[key]?.options;
        // The route's key keeps a scene on the same element, by which the mover tells new scenes
        // from old.
        return (
          <Scene
            key={key}
            entrance={getEntrance(options, index)}
            isInView={index >= lowestInView}
            isInFront={index === routes.length - 1}
            color={isSeeThrough(options) ? undefined : background}
          >
            {descriptors[key]?.render()}
          </Scene>
        );
      })}
    </View>,
  );
}

interface SceneProps {
  entrance: Entrance | undefined;
  isInView: boolean;
  isInFront: boolean;
  color: string | undefined;
  children: ReactNode;
}

/** A page, modal or light box. Only the one in front is in reach; it has the focus where it last was. */
function Scene({ entrance, isInView, isInFront, color, children }: SceneProps) {
  const scene: ViewRef = useRef(null);
  const lastFocused = useRef<Element>(null);
  const isNew = useRef(true);
  useLayoutEffect(() => {
    const element = getElement(scene);
    if (!element) return;
    // Comes before the focus is returned, since an inert element cannot take it.
    element.inert = !isInFront;
    // The first page of a tab is drawn when the tab is chosen, or unseen before: the focus stays where it is.
    const staysOutside = isNew.current && !entrance && element.parentElement?.closest("[data-scene]");
    isNew.current = false;
    if (isInFront && !staysOutside) returnFocus(lastFocused.current, element);
  }, [isInFront, entrance]);
  // The mover looks for exactly "shown" and picks the motion by the entrance.
  const marks = { dataSet: { scene: isInView ? "shown" : "covered", entrance } };
  // A covered scene stays mounted and is only not displayed, so its state survives. The `tabIndex`
  // lets code focus the scene itself without making it a tab stop.
  return (
    <View
      ref={scene}
      {...marks}
      aria-hidden={!isInFront}
      tabIndex={-1}
      style={[styles.scene, { backgroundColor: color }, isInView ? undefined : styles.covered]}
      onFocus={({ target }) => {
        // Focus events bubble in React, so this also hears of elements deep inside the scene.
        lastFocused.current = target as unknown as Element;
      }}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  stack: { flex: 1 },
  scene: { ...StyleSheet.absoluteFill, outlineStyle: "solid", outlineWidth: 0 },
  covered: { display: "none" },
});
