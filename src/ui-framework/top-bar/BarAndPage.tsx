import { type ReactNode, useEffect, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { useIsBarAway } from "../lists/pageScrolling";
import { animate, reducesMotion } from "../styles/animate";

interface Props {
  bar: ReactNode;
  /** The height that stays free above both. */
  top: number;
  children: ReactNode;
}

/** A bar above its page. While the page needs the room, the bar moves up and fades, and the page follows it. */
export function BarAndPage({ bar, top, children }: Props) {
  const isAway = useIsBarAway();
  const [height, setHeight] = useState(0);
  const [place] = useState(() => new Animated.Value(0));
  /** The bar is not in its place: the page reaches down to where it will end. */
  const [isMoved, setMoved] = useState(false);
  const [isGone, setGone] = useState(false);
  if (isAway && !isMoved) setMoved(true);
  useEffect(() => {
    if (!isMoved) return;
    const moving = animate(place, isAway ? 1 : 0, isAway ? "leave" : "enter");
    moving.start(({ finished }) => {
      if (!finished) return;
      setGone(isAway);
      setMoved(isAway);
    });
    return () => moving.stop();
  }, [place, isAway, isMoved]);
  const way = top - height;
  const translateY = reducesMotion()
    ? isAway
      ? way
      : 0
    : place.interpolate({ inputRange: [0, 1], outputRange: [0, way] });
  const opacity = place.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  return (
    <Animated.View
      style={[styles.page, isMoved ? { marginBottom: way, transform: [{ translateY }] } : undefined]}
    >
      <Animated.View
        style={[styles.bar, isMoved ? { opacity } : undefined]}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        {/* What can't be seen can't be reached by keys either. */}
        {isAway && isGone ? <View style={{ height }} /> : bar}
      </Animated.View>
      <View style={styles.page}>{children}</View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, bar: { zIndex: 1 } });
