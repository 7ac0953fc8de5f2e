/*
 * Shows one word in its final place in the line, moved out to the chip it was tapped on, and lets
 * it glide home. The first layout starts it: the place is measured, the distance to the chip
 * becomes state, and one animated value shrinks that distance to nothing before onLanded is told.
 */
import { type ComponentRef, useRef, useState } from "react";
import { Animated, View } from "react-native";
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { animate, reducesMotion } from "@/ui-framework/styles/animate";

/** In the window. */
export interface ScreenPoint {
  x: number;
  y: number;
}

interface Props {
  text: string;
  /** Where its chip lies. */
  from?: ScreenPoint;
  onLanded(): void;
}

/** A word of the line that is built. It comes flying from its chip. */
export function FlyingWord({ text, from, onLanded }: Props) {
  const place = useRef<ComponentRef<typeof View>>(null);
  const [left] = useState(() => new Animated.Value(1));
  const [way, setWay] = useState<ScreenPoint>();
  const takeOff = () =>
    place.current?.measureInWindow((x, y) => {
      // With the chip at x 40 and the place at x 100 the way is -60, so halfway the word stands 30
      // to the left. A zero way still makes the word visible and still leads to onLanded.
      setWay(from && !reducesMotion() ? { x: from.x - x, y: from.y - y } : { x: 0, y: 0 });
      animate(left, 0, "press").start(onLanded);
    });
  const transform = [
    { translateX: Animated.multiply(left, way?.x ?? 0) },
    { translateY: Animated.multiply(left, way?.y ?? 0) },
  ];
  return (
    <View ref={place} collapsable={false} onLayout={() => way || takeOff()}>
      <Animated.View style={{ opacity: way ? 1 : 0, transform }}>
        <DefaultText kind="heading" style={{ color: stage.text }}>
          {text}
        </DefaultText>
      </Animated.View>
    </View>
  );
}
