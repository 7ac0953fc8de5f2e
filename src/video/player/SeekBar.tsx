/*
 * Draws how far a video has come and lets a finger, or the steps of an accessibility slider, move
 * it. The place is handled as a share from 0 to 1 of the part being played, and turned into
 * seconds for the texts and the seek. While a finger is down, its share replaces the player's time
 * in what is drawn; the video itself is moved once, on release. The bar reads the time, so it
 * draws anew whenever that changes.
 */
import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import { type GestureResponderEvent, StyleSheet, View } from "react-native";
import { access } from "@/platform/access";
import { formatTimeFromDuration } from "@/state/video/formatTimeFromDuration";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { videoStrings } from "../videoStrings";
import type { LinePlayer } from "./LinePlayer";
import { isHosted, type PlayableSource } from "./PlayableSource";

interface Props {
  player: LinePlayer;
  /**
   * Decides the layout alone: with a host's player the bar stays clear of the picture, and an
   * undefined source counts as not hosted.
   */
  source: PlayableSource | undefined;
}

/**
 * Half the height of the area that takes touches, which is therefore 44 high around a track of 4.
 */
const REACH = 22;
const THUMB = 20;
const BUBBLE = 72;

/** Where the video is, at the lower edge of its picture. Dragging leads elsewhere. */
export const SeekBar = observer(function SeekBar({ player, source }: Props) {
  const { currentTime, range, end, isReady, isEnded } = player;
  const { surface, outline, note, text } = usePalette();
  const width = useRef(1);
  // Undefined when no finger is down. A share of 0 is a real place, so compare with undefined and
  // do not test for truth.
  const [dragged, setDragged] = useState<number>();
  // The lower limit keeps the division from running into 0 while the duration is unknown. In a
  // scene from 30 to 90 s, 45 s gives 15 / 60 = 0.25.
  const length = Math.max(end - range.start, 0.001);
  const played = end > 0 ? (currentTime - range.start) / length : 0;
  const share = dragged ?? Math.min(Math.max(played, 0), 1);
  // Both times agree at the end.
  const total = Math.round(length);
  // A scene counts from its own start.
  const seconds = isEnded ? total : currentTime - range.start;
  const time = formatTimeFromDuration(dragged === undefined ? seconds : dragged * length);
  const isBelow = isHosted(source);

  // Nothing in the bar can be touched by itself, so a touch is always told from the bar's own edge.
  const getShare = ({ nativeEvent }: GestureResponderEvent) =>
    Math.min(Math.max((nativeEvent.locationX - THUMB / 2) / (width.current - THUMB), 0), 1);
  // With a width of 320, the thumb's centre can go from 10 to 310: a touch at 160 gives 150 / 300
  // = 0.5, and one at 5 is limited to 0.
  const move = (event: GestureResponderEvent) => setDragged(getShare(event));
  return (
    <View
      testID="SEEK_BAR"
      {...access.getSliderProps((by) => (by > 0 ? player.forward() : player.rewind()))}
      aria-label={videoStrings.position}
      aria-valuemin={0}
      aria-valuemax={total}
      aria-valuenow={Math.round(share * length)}
      aria-valuetext={time}
      style={[styles.reach, isBelow ? undefined : styles.overPicture]}
      onLayout={({ nativeEvent }) => {
        width.current = Math.max(nativeEvent.layout.width, 1);
      }}
      onStartShouldSetResponder={() => isReady}
      onResponderTerminationRequest={() => false}
      onResponderGrant={move}
      onResponderMove={move}
      onResponderRelease={(event) => {
        // The seek sets the player's time at once, so the thumb does not spring back when the drag
        // is cleared. A share of 0.5 in a scene from 30 to 90 s leads to 60 s.
        player.seek(range.start + getShare(event) * length);
        setDragged(undefined);
      }}
      onResponderTerminate={() => setDragged(undefined)}
    >
      <View pointerEvents="none" style={[styles.track, { backgroundColor: outline }]}>
        <View style={[styles.played, { width: `${share * 100}%` }]} />
      </View>
      <View pointerEvents="none" style={styles.way}>
        <View style={[styles.thumb, { left: `${share * 100}%`, borderColor: surface }]} />
      </View>
      <View pointerEvents="none" style={styles.times}>
        <DefaultText testID="PLAYED_TIME" kind="small" style={{ color: note }}>
          {time}
        </DefaultText>
        <DefaultText kind="small" style={{ color: note }}>
          {end > 0 ? formatTimeFromDuration(total) : ""}
        </DefaultText>
      </View>
      {dragged === undefined ? null : (
        <View
          pointerEvents="none"
          style={[
            styles.bubble,
            // Out from under the finger, and never beyond the window's edge.
            { left: share * (width.current - BUBBLE), top: isBelow ? 2 * REACH : -32, backgroundColor: text },
          ]}
        >
          <DefaultText testID="DRAGGED_TIME" kind="label" style={{ color: surface }}>
            {time}
          </DefaultText>
        </View>
      )}
    </View>
  );
});

/**
 * The played part is a share of the full width, the thumb's place a share of the width less one
 * thumb. They differ by at most half a thumb, so the end of the colour stays under it.
 */
const styles = StyleSheet.create({
  reach: { height: 2 * REACH, justifyContent: "center", zIndex: 1, cursor: "pointer" },
  // Half of it lies over the picture, so that a finger finds the thin line.
  overPicture: { marginTop: -REACH + 2 },
  times: {
    position: "absolute",
    left: 16,
    right: 16,
    bottom: -1,
    flexDirection: "row",
    justifyContent: "space-between",
  },
  bubble: { position: "absolute", width: BUBBLE, alignItems: "center", paddingVertical: 4, borderRadius: 14 },
  track: { height: 4 },
  played: { height: 4, backgroundColor: paint.accent },
  // At both ends the thumb stops at the edge.
  way: { position: "absolute", left: 0, right: THUMB, height: THUMB },
  thumb: {
    position: "absolute",
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    borderWidth: 3,
    backgroundColor: paint.accent,
  },
});
