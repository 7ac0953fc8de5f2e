/*
 * Draws the arcs that join letters, in an SVG layer as large as the screen layout. There is no
 * view box, so the arcs' positions are used as screen coordinates unchanged. The layer takes no
 * touches, so the letters can still be reached.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { config } from "@/core/config/config";
import type { ObservableScreenLayout } from "@/ui-framework/models/ObservableScreenLayout";
import type { ObservableArc } from "../board/ObservableArc";

interface Props {
  screenLayout: ObservableScreenLayout;
  arcs: readonly ObservableArc[];
}

/** The smaller arc between two letters, clockwise. */
const toPath = ({ fromPosition: from, toPosition: to, radius }: ObservableArc): string =>
  ["M", from.x, from.y, "A", radius, radius, 0, 0, 1, to.x, to.y].join(" ");

/**
 * The path is also the key, so two arcs must differ in an end or in the radius. From (10, 0) to
 * (0, 10) with radius 10 it is "M 10 0 A 10 10 0 0 1 0 10".
 */
export const AtomArcs = observer(function AtomArcs({ screenLayout, arcs }: Props) {
  const { width, height } = screenLayout;
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <Svg width={width} height={height}>
        {arcs.map(toPath).map((path) => (
          <Path key={path} d={path} fill="none" stroke={config.atom.primaryColor} strokeWidth={3} />
        ))}
      </Svg>
    </View>
  );
});
