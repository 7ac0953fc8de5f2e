/*
 * Turns touches on an upright bar into speeds, and draws the current speed as a filled track with
 * a handle. A touch is first measured against the top edge of the bar, which is noted when the
 * finger lands, then pulled to a near milestone or rounded to a step. The speed goes to onDrag
 * while the finger moves and to onChange when it lifts; a touch that is taken away ends the drag
 * without a change.
 */
import { useRef } from "react";
import { type GestureResponderEvent, StyleSheet, View } from "react-native";
import { access } from "@/platform/access";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { readerStrings } from "../readerStrings";
import { formatSpeed, LOWEST_SPEED, MILESTONES, SPEED_STEP, TOP_SPEED, toSpeed } from "./speedScale";

interface Props {
  value: number;
  /** The speed under the finger, and undefined when it has left. */
  onDrag(speed: number | undefined): void;
  /**
   * Called on release and by the accessibility steps. Those steps add to the value without a
   * limit, so the receiver has to hold the result within the scale.
   */
  onChange(speed: number): void;
}

/**
 * TOP_SPEED is 100 steps, so one SPEED_STEP is 2 units high.
 */
const HEIGHT = 200;
const TRACK = 16;
const HANDLE = 24;
const DOT = 8;
/**
 * Track, dots and handle are all centred in this strip at the right: their right margins of 14, 18
 * and 10 each put the middle 22 from the edge.
 */
const REACH = 44;
const LABEL = 16;
/** A finger this near to a milestone means it. */
const PULL = 2 * SPEED_STEP;

/**
 * The voice's own pace is 0.4 of TOP_SPEED and lies at 80 of 200. Speeds above the top are cut to
 * the full height.
 */
const toHeight = (speed: number) => Math.round((Math.min(speed, TOP_SPEED) / TOP_SPEED) * HEIGHT);

/** The upright scale of speeds, with its milestones. */
export function ReaderSpeedSeekBar({ value, onDrag, onChange }: Props) {
  const { outline, note, decoration, surface } = usePalette();
  // The bar's top edge in page coordinates. It is a ref because nothing drawn depends on it.
  const top = useRef(0);
  const getSpeed = ({ nativeEvent }: GestureResponderEvent) => {
    // Page coordinates grow downwards, hence the 1 minus: a finger 120 below the top gives 0.4 of
    // TOP_SPEED.
    const speed = (1 - (nativeEvent.pageY - top.current) / HEIGHT) * TOP_SPEED;
    // The pull reaches 2 steps, or 4 units, to either side of a milestone. Elsewhere toSpeed
    // rounds, and also limits a finger that has slid past either end.
    return MILESTONES.find((milestone) => Math.abs(milestone - speed) <= PULL) ?? toSpeed(speed);
  };
  // Height of the fill and the middle of the handle: at half of TOP_SPEED it is 100, and the
  // handle covers 88 to 112.
  const filled = toHeight(value);
  return (
    <View
      testID="SPEED_SEEK_BAR"
      {...access.getSliderProps((by) => onChange(value + by * SPEED_STEP))}
      aria-label={readerStrings.speedScale}
      aria-valuemin={LOWEST_SPEED}
      aria-valuemax={TOP_SPEED}
      aria-valuenow={value}
      aria-valuetext={formatSpeed(value)}
      style={styles.reach}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={(event) => {
        // Must come before getSpeed, which measures from it. A touch at page 500 and 120 within
        // the view puts the top at 380; a move to page 420 is then 40 below it, which is 0.8 of
        // TOP_SPEED.
        top.current = event.nativeEvent.pageY - event.nativeEvent.locationY;
        onDrag(getSpeed(event));
      }}
      onResponderMove={(event) => onDrag(getSpeed(event))}
      onResponderRelease={(event) => {
        // The new speed is handed on before the drag is cleared, as the shown value falls back to
        // the stored one after that.
        onChange(getSpeed(event));
        onDrag(undefined);
      }}
      onResponderTerminate={() => onDrag(undefined)}
    >
      <View style={styles.drawing}>
        <View style={[styles.track, { backgroundColor: outline }]}>
          <View style={{ height: filled, backgroundColor: paint.accent }} />
        </View>
        {MILESTONES.map((speed) => (
          <View key={speed} style={[styles.milestone, { bottom: toHeight(speed) - LABEL / 2 }]}>
            <DefaultText kind="small" maxFontSizeMultiplier={1} style={{ color: note }}>
              {formatSpeed(speed)}
            </DefaultText>
            <View style={[styles.dot, { backgroundColor: speed <= value ? paint.white : decoration }]} />
          </View>
        ))}
        <View
          style={[
            styles.handle,
            { bottom: filled - HANDLE / 2, backgroundColor: paint.accent, borderColor: surface },
          ]}
        />
      </View>
    </View>
  );
}

/**
 * Milestone rows are fixed at the right, so their dots stay in line while labels of different
 * widths extend to the left.
 */
const styles = StyleSheet.create({
  reach: { width: REACH + 28, height: HEIGHT, cursor: "pointer", userSelect: "none" },
  // A touch tells its place within the view that it hits, which must be the whole scale.
  drawing: { flex: 1, pointerEvents: "none" },
  track: {
    flex: 1,
    width: TRACK,
    alignSelf: "flex-end",
    justifyContent: "flex-end",
    marginRight: (REACH - TRACK) / 2,
    borderRadius: TRACK / 2,
    overflow: "hidden",
  },
  milestone: {
    position: "absolute",
    right: (REACH - DOT) / 2,
    height: LABEL,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
  },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
  handle: {
    position: "absolute",
    right: (REACH - HANDLE) / 2,
    width: HANDLE,
    height: HANDLE,
    borderRadius: HANDLE / 2,
    borderWidth: 2,
  },
});
