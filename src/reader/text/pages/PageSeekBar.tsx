/*
 * Shows the position in the text as words and as a bar that can be dragged. While a finger is on
 * the bar, the page under it is kept in local state and drawn in place of the `page` prop; the
 * reader moves when the finger lifts. Steps from accessibility tools skip that state and go
 * straight to `goToPage`.
 */
import { useRef, useState } from "react";
import { type GestureResponderEvent, StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { TOUCH_TARGET } from "@/core/theme/measures";
import { access } from "@/platform/access";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { textReaderStrings } from "../textReaderStrings";

interface Props {
  /** From 0. */
  page: number;
  total: number;
  /**
   * A step from the slider props passes `isJump` as true; the end of a drag leaves it out.
   */
  goToPage(page: number, isJump?: boolean): void;
}

const THUMB = 16;

/** The place in the text. Dragging leads to another page. */
export function PageSeekBar({ page, total, goToPage }: Props) {
  const { note, outline, surface } = usePalette();
  // Kept in a ref because touches read it and nothing drawn depends on it. The width starts at 1,
  // as `getPage` divides by it.
  const frame = useRef({ left: 0, width: 1 });
  // Undefined while nobody drags. Page 0 is a valid value, hence `??` below.
  const [dragged, setDragged] = useState<number>();
  const last = Math.max(total - 1, 0);
  const shown = dragged ?? page;
  // With one page or none `last` is 0, and the division would give NaN for the styles.
  const share = last > 0 ? shown / last : 0;
  const position = formatString(textReaderStrings.position, shown + 1, last + 1);

  // With `left` 20, `width` 300 and 11 pages, a touch at 170 gives 0.5 * 10, so page 5. A finger
  // beyond either end stays on the first or last page.
  const getPage = ({ nativeEvent }: GestureResponderEvent) => {
    const { left, width } = frame.current;
    return Math.round(Math.min(Math.max((nativeEvent.pageX - left) / width, 0), 1) * last);
  };
  const move = (event: GestureResponderEvent) => setDragged(getPage(event));
  return (
    <View style={styles.place}>
      <DefaultText testID="PAGE_POSITION" kind="small" numberOfLines={1} style={{ color: note }}>
        {position}
      </DefaultText>
      <View
        testID="PAGE_SEEK_BAR"
        // A page that is still turning would swallow the next step.
        {...access.getSliderProps((by) => goToPage(page + by, true))}
        aria-label={textReaderStrings.pages}
        aria-valuemin={1}
        aria-valuemax={last + 1}
        aria-valuenow={shown + 1}
        aria-valuetext={position}
        style={styles.reach}
        onLayout={({ nativeEvent }) => {
          frame.current.width = Math.max(nativeEvent.layout.width, 1);
        }}
        onStartShouldSetResponder={() => last > 0}
        onResponderTerminationRequest={() => false}
        onResponderGrant={(event) => {
          // Where the bar stands on the screen: it was laid out while the screen still moved in.
          frame.current.left = event.nativeEvent.pageX - event.nativeEvent.locationX;
          // Needs the `left` set just before. The track and thumb take no touches, so `locationX`
          // counts from the bar's own edge.
          move(event);
        }}
        onResponderMove={move}
        onResponderRelease={(event) => {
          // Reads the release event rather than `dragged`, whose last change may not have been
          // drawn yet.
          goToPage(getPage(event));
          setDragged(undefined);
        }}
        onResponderTerminate={() => setDragged(undefined)}
      >
        <View pointerEvents="none" style={[styles.track, { backgroundColor: outline }]}>
          <View style={[styles.read, { width: `${share * 100}%` }]} />
        </View>
        <View
          pointerEvents="none"
          style={[styles.thumb, { left: `${share * 100}%`, borderColor: surface }]}
        />
      </View>
    </View>
  );
}

/**
 * In `reach`, the negative margin and the padding cancel out: the touch area grows upwards, while
 * the bar takes up 28 in the layout and the track stays centred in that part.
 */
const styles = StyleSheet.create({
  place: { flex: 1, alignItems: "center", paddingHorizontal: 12, paddingTop: 4 },
  // Its upper part lies over the number of the page.
  reach: {
    width: "100%",
    height: TOUCH_TARGET,
    marginTop: 28 - TOUCH_TARGET,
    paddingTop: TOUCH_TARGET - 28,
    justifyContent: "center",
    cursor: "pointer",
  },
  track: { height: 3, borderRadius: 2, overflow: "hidden" },
  read: { height: 3, backgroundColor: paint.accent },
  thumb: {
    position: "absolute",
    width: THUMB,
    height: THUMB,
    marginLeft: -THUMB / 2,
    borderRadius: THUMB / 2,
    borderWidth: 2,
    backgroundColor: paint.accent,
  },
});
