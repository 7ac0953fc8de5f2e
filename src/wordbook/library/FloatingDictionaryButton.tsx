import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { Animated, type LayoutChangeEvent, PanResponder, StyleSheet, View } from "react-native";
import { get } from "@/core/config/remoteSettings";
import { strings } from "@/core/strings/strings";
import { elevation, TOUCH_TARGET } from "@/core/theme/measures";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { animate } from "@/ui-framework/styles/animate";
import { paint } from "@/ui-framework/styles/paint";

const SIZE = 40;
/** Its first place, from the lower right corner of the tab. */
const START = { right: 14, bottom: 8 };
/** Fingers tremble: a shorter way is a touch. */
const SHORTEST_DRAG = 6;
/** Browsers also report a click when the mouse lets go. */
const CLICK = 200;

/** Keeps the button within its area, also when the phone is turned. */
function createDragging(onTap: () => void) {
  const shift = new Animated.ValueXY();
  let area = { width: 0, height: 0 };
  let rest = { x: 0, y: 0 };
  let droppedAt = 0;
  const limit = (value: number, length: number, gap: number) =>
    Math.min(Math.max(value, gap + TOUCH_TARGET - length), gap);
  const move = (dx: number, dy: number) => {
    const place = {
      x: limit(rest.x + dx, area.width, START.right),
      y: limit(rest.y + dy, area.height, START.bottom),
    };
    shift.setValue(place);
    return place;
  };
  const drop = (_: unknown, { dx, dy }: { dx: number; dy: number }) => {
    rest = move(dx, dy);
    droppedAt = Date.now();
  };
  const { panHandlers } = PanResponder.create({
    // From the start: a quick mouse has left so small a button before its first move is told.
    onStartShouldSetPanResponderCapture: () => true,
    onPanResponderTerminationRequest: () => false,
    onPanResponderMove: (_, { dx, dy }) => move(dx, dy),
    onPanResponderRelease: (event, way) => {
      drop(event, way);
      if (Math.hypot(way.dx, way.dy) < SHORTEST_DRAG) onTap();
    },
    onPanResponderTerminate: drop,
  });
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // Behind another screen a browser measures nothing.
    if (layout.width === 0) return;
    area = layout;
    rest = move(0, 0);
  };
  return { shift, panHandlers, onLayout, wasJustDropped: () => Date.now() - droppedAt < CLICK };
}

/** A page that has not moved for so long is being read. */
const REST = 400;

/** Follows the scrolling of a page: `away` is 1 while it moves, and 0 when it rests. */
export function useStepAside() {
  const [aside] = useState(() => {
    const away = new Animated.Value(0);
    let resting: ReturnType<typeof setTimeout> | undefined;
    const rest = () => {
      resting = undefined;
      animate(away, 0, "enter").start();
    };
    const onScroll = () => {
      if (!resting) animate(away, 1, "leave").start();
      clearTimeout(resting);
      resting = setTimeout(rest, REST);
    };
    return { away, onScroll };
  });
  return aside;
}

interface Props {
  /** From `useStepAside`. */
  away: Animated.Value;
  onPress(): void;
}

/** Floats over a tab and can be dragged out of the way. It must be drawn after what it covers. */
export const FloatingDictionaryButton = observer(function FloatingDictionaryButton({ away, onPress }: Props) {
  const [{ shift, panHandlers, onLayout, wasJustDropped }] = useState(() => createDragging(onPress));
  if (!get("showDic")) return null;
  const opacity = away.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  // What can't be seen can't be pressed either.
  const scale = away.interpolate({ inputRange: [0, 0.99, 1], outputRange: [1, 1, 0] });
  return (
    <View pointerEvents="box-none" style={StyleSheet.absoluteFill} onLayout={onLayout}>
      <Animated.View
        {...panHandlers}
        style={[styles.place, { opacity, transform: [...shift.getTranslateTransform(), { scale }] }]}
      >
        <Touchable
          testID="FLOATING_DICTIONARY_BTN"
          aria-label={strings.Dictionary}
          style={styles.button}
          // For keyboards and screen readers.
          onPress={() => {
            if (!wasJustDropped()) onPress();
          }}
        >
          <Feather name="book-open" size={20} color={paint.marker} />
        </Touchable>
      </Animated.View>
    </View>
  );
});

const styles = StyleSheet.create({
  place: { position: "absolute", ...START, padding: (TOUCH_TARGET - SIZE) / 2 },
  button: {
    width: SIZE,
    height: SIZE,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: SIZE / 2,
    backgroundColor: paint.night,
    ...elevation.floating,
  },
});
