/*
 * Draws the icons of the bottom tabs as vector shapes. The navigator asks for them by key:
 * registerScreens enters each one under its key, and RootScreenDelegate names the idle one and the
 * one ending in _ACTIVE. A key that is renamed here must be renamed there as well. Each icon
 * passes its colour and size to Sign, which sets up the common canvas, and adds only its own
 * shapes.
 */
import type { ReactNode } from "react";
import Svg, { Circle, G, Path, Rect } from "react-native-svg";
import { paint } from "../styles/paint";

/**
 * The caller gives both, so one drawing serves any theme and any size.
 */
interface IconProps {
  color: string;
  size: number;
}

/**
 * Shapes inside take over the stroke and the empty fill unless they set their own. Coordinates and
 * stroke width are in units of a 24 by 24 field: at size 48 the line of 1.9 is drawn 3.8 wide.
 */
function Sign({ color, size, children }: IconProps & { children: ReactNode }) {
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill="none"
      stroke={color}
      strokeWidth={1.9}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      {children}
    </Svg>
  );
}

/**
 * All three stand on one line, since y and height add up to 20.5 each time: 12 + 8.5, 3.5 + 17 and
 * 8 + 12.5. They set no fill, so that both tracking icons can use them.
 */
const bars = (
  <>
    <Rect x={3} y={12} width={4.5} height={8.5} rx={1.8} />
    <Rect x={9.75} y={3.5} width={4.5} height={17} rx={1.8} />
    <Rect x={16.5} y={8} width={4.5} height={12.5} rx={1.8} />
  </>
);

/** Outlines when idle; filled, with their details in white, when selected. */
export const tabIcons = {
  COURSE: (props: IconProps) => (
    <Sign {...props}>
      <Path d="M12 4.5 22 9.5 12 14.5 2 9.5Z" />
      <Path d="M6 11.8v4.7c0 1.7 2.7 3 6 3s6-1.3 6-3v-4.7" />
      <Path d="M22 9.5v5.5" />
    </Sign>
  ),
  // The lower part begins at 13.8 instead of 11.8, and its upper edge runs parallel to the lid: in
  // the middle the lid ends at 14.5 and this begins at 16.8, so the two fills stay apart.
  COURSE_ACTIVE: (props: IconProps) => (
    <Sign {...props}>
      <Path d="M12 4.5 22 9.5 12 14.5 2 9.5Z" fill={props.color} />
      <Path d="M6 13.8v2.7c0 1.7 2.7 3 6 3s6-1.3 6-3v-2.7l-6 3Z" fill={props.color} />
      <Path d="M22 9.5v5.5" />
    </Sign>
  ),
  // The small triangle is filled even when idle; the frame and the line are not.
  MATERIAL: (props: IconProps) => (
    <Sign {...props}>
      <Rect x={2.5} y={4} width={19} height={16} rx={4} />
      <Path d="M10.3 8v4.6l3.9-2.3Z" fill={props.color} />
      <Path d="M7.5 16.2h9" />
    </Sign>
  ),
  // The details need a white stroke of their own. The one they would take over from Sign has the
  // colour of the filled frame, and the line would vanish in it.
  MATERIAL_ACTIVE: (props: IconProps) => (
    <Sign {...props}>
      <Rect x={2.5} y={4} width={19} height={16} rx={4} fill={props.color} />
      <Path d="M10.3 7.6v5l4.3-2.5Z" fill={paint.white} stroke={paint.white} />
      <Path d="M7.5 16.2h9" stroke={paint.white} />
    </Sign>
  ),
  // The sheet behind is an open line that stops at 19.2, 17.7, clear of the front sheet, whose
  // right edge is at 15.5. Nothing has to be covered up.
  MY_LIBRARY: (props: IconProps) => (
    <Sign {...props}>
      <Rect x={3} y={7.5} width={12.5} height={13.5} rx={3} />
      <Path d="M8 4.2A3 3 0 0 1 10.6 3H18a3 3 0 0 1 3 3v9a3 3 0 0 1-1.8 2.7" />
      <Path d="M6.8 14.3l2 2 3.3-3.7" />
    </Sign>
  ),
  // Only the front sheet is filled. The one behind stays an outline, which keeps the two distinct.
  MY_LIBRARY_ACTIVE: (props: IconProps) => (
    <Sign {...props}>
      <Rect x={3} y={7.5} width={12.5} height={13.5} rx={3} fill={props.color} />
      <Path d="M8 4.2A3 3 0 0 1 10.6 3H18a3 3 0 0 1 3 3v9a3 3 0 0 1-1.8 2.7" />
      <Path d="M6.8 14.3l2 2 3.3-3.7" stroke={paint.white} />
    </Sign>
  ),
  /** Something new waits there. */
  MY_LIBRARY_NEW: (props: IconProps) => (
    <Sign {...props}>
      <Rect x={3} y={7.5} width={12.5} height={13.5} rx={3} />
      <Path d="M8 4.2A3 3 0 0 1 10.6 3H14M21 10v5a3 3 0 0 1-1.8 2.7" />
      <Path d="M6.8 14.3l2 2 3.3-3.7" />
      <Circle cx={19.5} cy={4.5} r={3.5} fill={paint.waiting} stroke="none" />
    </Sign>
  ),
  TRACKING: (props: IconProps) => <Sign {...props}>{bars}</Sign>,
  // The group hands its fill down to the bars, which have none themselves.
  TRACKING_ACTIVE: (props: IconProps) => (
    <Sign {...props}>
      <G fill={props.color}>{bars}</G>
    </Sign>
  ),
  MORE: (props: IconProps) => (
    <Sign {...props}>
      <Path d="M12 12.5a4.5 4.5 0 1 0 0-9 4.5 4.5 0 0 0 0 9Z" />
      <Path d="M3.5 20.5c.8-4 4.2-6 8.5-6s7.7 2 8.5 6" />
    </Sign>
  ),
  // Here the shoulders are closed with a Z, so that the filled shape has a line along its lower
  // edge too.
  MORE_ACTIVE: (props: IconProps) => (
    <Sign {...props}>
      <Path d="M12 12.5a4.5 4.5 0 1 0 0-9 4.5 4.5 0 0 0 0 9Z" fill={props.color} />
      <Path d="M3.5 20.5c.8-4 4.2-6 8.5-6s7.7 2 8.5 6Z" fill={props.color} />
    </Sign>
  ),
};
