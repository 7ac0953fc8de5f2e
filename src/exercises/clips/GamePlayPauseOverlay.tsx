/*
 * Puts a play button and a slow button over a video and can hide them after a delay. The parent
 * owns the playing state and the rate, and is told of touches through `playPause` and
 * `setToggleSlow`. The overlay keeps only whether its buttons are hidden and a count of touches.
 * One effect depends on all of these but the hidden flag: it shows the buttons and starts the
 * delay anew.
 */
import Feather from "@expo/vector-icons/Feather";
import { useEffect, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { get } from "@/core/config/remoteSettings";
import { fade } from "@/core/theme/changeColor";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { videoStrings } from "@/video/videoStrings";
import { gameViewStrings } from "../stage/gameViewStrings";
import { stage } from "../stage/stage";
import { SLOW_RATE } from "./TermClipDelegate";

interface Props {
  paused: boolean;
  rate: number;
  isLoading: boolean;
  /** The buttons leave the picture after a while. */
  autoHidden?: boolean;
  playPause(): void;
  setToggleSlow(): void;
}

/** Lies over the video of a game. A touch brings its buttons back; with them in view it plays or pauses. */
export function GamePlayPauseOverlay(props: Props) {
  const { paused, rate, isLoading, autoHidden = false, playPause, setToggleSlow } = props;
  const [isHidden, setIsHidden] = useState(false);
  // Only the change of this number matters. A touch on hidden buttons raises it to run the effect;
  // setting `isHidden` to false directly would show them without a timer to hide them again.
  const [touches, setTouches] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these changes shows the buttons anew
  useEffect(() => {
    setIsHidden(false);
    // Without `autoHidden` the buttons stay. `QuestionClip` passes it only while the video plays,
    // so a paused one keeps them in view.
    if (!autoHidden) return;
    // The delay is in milliseconds; a setting of 0, or none, gives 2000.
    const timer = setTimeout(() => setIsHidden(true), get("timeDelayVideo") || 2000);
    // Clears the old timer before the effect runs again and on unmount, so that it can't hide
    // buttons that have just been brought back.
    return () => clearTimeout(timer);
  }, [paused, rate, autoHidden, touches]);

  // Stands below the hooks because they have to run in the same order on every render.
  if (isLoading)
    return (
      <View testID="VIDEO_OVERLAY" style={styles.overlay}>
        <LoadingLines size={48} color={paint.white} />
      </View>
    );

  const isSlow = rate === SLOW_RATE;
  const label = paused ? videoStrings.play : videoStrings.pause;
  // The pressable fills the overlay and comes first, so the buttons lie above it and take their
  // own touches. The empty box balances the slow button: three boxes of 48 with gaps of 12 leave
  // the play button in the middle. Touches on that box fall through to the pressable.
  return (
    <View style={styles.overlay}>
      <Pressable
        testID="VIDEO_OVERLAY"
        role="button"
        aria-label={label}
        style={StyleSheet.absoluteFill}
        onPress={isHidden ? () => setTouches(touches + 1) : playPause}
      />
      {isHidden ? null : (
        <>
          <View style={styles.size} pointerEvents="none" />
          <Touchable
            testID="PLAY_PAUSE_BTN"
            aria-label={label}
            style={[styles.size, styles.button]}
            onPress={playPause}
          >
            <Feather name={paused ? "play" : "pause"} size={24} color={paint.white} />
          </Touchable>
          <Touchable
            testID="SLOW_BTN"
            aria-label={`${gameViewStrings.playSlowly}: ${SLOW_RATE}×`}
            aria-pressed={isSlow}
            style={[styles.size, styles.button, isSlow ? styles.active : undefined]}
            onPress={() => {
              // Choosing a pace also starts a paused video. `playPause` is a toggle, so without
              // this check the button would pause a video that plays.
              if (paused) playPause();
              setToggleSlow();
            }}
          >
            <DefaultText
              kind="small"
              style={{ color: isSlow ? paint.shade : paint.white }}
            >{`${SLOW_RATE}×`}</DefaultText>
          </Touchable>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 12,
  },
  size: { width: 48, height: 48 },
  button: {
    borderRadius: 24,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: fade(paint.shade, 0.5),
  },
  active: { backgroundColor: stage.accent },
});
