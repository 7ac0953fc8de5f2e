import { type ReactNode, useRef } from "react";
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Platform } from "@/core/config/Platform";
import { access } from "@/platform/access";
import { clipStrings } from "../clipStrings";
import type { Bound } from "./cutRange";

interface Props {
  testID: string;
  bound: Bound;
  /** Along which it is dragged. */
  axis: "pageX" | "pageY";
  /** What a screen reader says of its place. */
  valueText: string;
  style?: StyleProp<ViewStyle>;
  /** With the way from where it was taken; without one when the drag is broken off. */
  onDrag(distance: number | undefined): void;
  onDrop(distance: number): void;
  /** By one line, for those who can't drag. */
  onStep(by: number): void;
  children?: ReactNode;
}

/** A browser would scroll with the finger. */
const keepsTouch: object = Platform.OS === "web" ? { touchAction: "none", userSelect: "none" } : {};

/** One end of a clip, to be taken and moved. */
export function DragHandle({
  testID,
  bound,
  axis,
  valueText,
  style,
  onDrag,
  onDrop,
  onStep,
  children,
}: Props) {
  const origin = useRef(0);
  const getDistance = ({ nativeEvent }: GestureResponderEvent) => nativeEvent[axis] - origin.current;
  return (
    <View
      testID={testID}
      {...access.getSliderProps(onStep)}
      // A handle in the list is drawn anew in each row, and would drop the focus: keys move those of the time line.
      tabIndex={axis === "pageX" ? 0 : undefined}
      aria-label={bound === "start" ? clipStrings.clipStart : clipStrings.clipEnd}
      aria-valuetext={valueText}
      style={[styles.handle, keepsTouch, style]}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={({ nativeEvent }) => {
        origin.current = nativeEvent[axis];
        onDrag(0);
        // Keeps Android's lists from taking the touch.
        return true;
      }}
      onResponderMove={(event) => onDrag(getDistance(event))}
      onResponderRelease={(event) => {
        onDrag(undefined);
        onDrop(getDistance(event));
      }}
      onResponderTerminate={() => onDrag(undefined)}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  handle: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
});
