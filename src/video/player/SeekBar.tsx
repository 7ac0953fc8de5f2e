import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import { type GestureResponderEvent, StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import type { Theme } from "@/core/enums/Theme";
import { formatTimeFromDuration } from "@/state/video/formatTimeFromDuration";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { videoStrings } from "../videoStrings";
import type { LinePlayer } from "./LinePlayer";

interface Props {
  theme: Theme;
  player: LinePlayer;
}

const REACH = 22;
const THUMB = 20;

/** Where the video is, at the lower edge of its picture. Dragging leads elsewhere. */
export const SeekBar = observer(function SeekBar({ theme, player }: Props) {
  const { currentTime, range, end, isReady, step } = player;
  const { surface, outline } = getPalette(theme);
  const width = useRef(1);
  const [dragged, setDragged] = useState<number>();
  const length = Math.max(end - range.start, 0.001);
  const played = end > 0 ? (currentTime - range.start) / length : 0;
  const share = dragged ?? Math.min(Math.max(played, 0), 1);

  // Nothing in the bar can be touched by itself, so a touch is always told from the bar's own edge.
  const getShare = ({ nativeEvent }: GestureResponderEvent) =>
    Math.min(Math.max(nativeEvent.locationX / width.current, 0), 1);
  const move = (event: GestureResponderEvent) => setDragged(getShare(event));
  return (
    <View
      testID="SEEK_BAR"
      role="slider"
      aria-label={videoStrings.position}
      aria-valuemin={0}
      aria-valuemax={Math.round(length)}
      aria-valuenow={Math.round(share * length)}
      aria-valuetext={formatTimeFromDuration(range.start + share * length)}
      accessibilityActions={[{ name: "increment" }, { name: "decrement" }]}
      onAccessibilityAction={({ nativeEvent }) =>
        player.seek(currentTime + (nativeEvent.actionName === "increment" ? step : -step))
      }
      style={styles.reach}
      onLayout={({ nativeEvent }) => {
        width.current = Math.max(nativeEvent.layout.width, 1);
      }}
      onStartShouldSetResponder={() => isReady}
      onResponderTerminationRequest={() => false}
      onResponderGrant={move}
      onResponderMove={move}
      onResponderRelease={(event) => {
        player.seek(range.start + getShare(event) * length);
        setDragged(undefined);
      }}
      onResponderTerminate={() => setDragged(undefined)}
    >
      <View pointerEvents="none" style={[styles.track, { backgroundColor: outline }]}>
        <View style={[styles.played, { width: `${share * 100}%` }]} />
      </View>
      <View pointerEvents="none" style={[styles.thumb, { left: `${share * 100}%`, borderColor: surface }]} />
    </View>
  );
});

const { primaryColor } = config.styles;
const styles = StyleSheet.create({
  // Half of it lies over the picture, so that a finger finds the thin line.
  reach: {
    height: 2 * REACH,
    marginVertical: -REACH + 2,
    justifyContent: "center",
    zIndex: 1,
    cursor: "pointer",
  },
  track: { height: 4 },
  played: { height: 4, backgroundColor: primaryColor },
  thumb: {
    position: "absolute",
    width: THUMB,
    height: THUMB,
    marginLeft: -THUMB / 2,
    borderRadius: THUMB / 2,
    borderWidth: 3,
    backgroundColor: primaryColor,
  },
});
