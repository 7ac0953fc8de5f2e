/*
 * Puts a play button and a pace switch over a video, and keeps no more state than whether they are
 * in view. Pause and pace belong to the parent: touches go out through the callbacks and come back
 * as changed props, which bring the buttons into view again and start their time anew. While the
 * video loads, the switch is gone and touches on the play button do nothing.
 */
import Feather from "@expo/vector-icons/Feather";
import { useCallback, useEffect, useRef, useState } from "react";
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { config } from "@/core/config/config";
import { get } from "@/core/config/remoteSettings";
import { strings } from "@/core/strings/strings";
import { fade } from "@/core/theme/changeColor";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { gameViewStrings } from "./gameViewStrings";
import { stage } from "./stage";

interface Props {
  paused: boolean;
  /** 1 is the usual pace. */
  rate: number;
  isLoading?: boolean;
  /** The buttons leave the picture free after a while. */
  autoHidden?: boolean;
  playPause(): void;
  setToggleSlow(): void;
  style?: StyleProp<ViewStyle>;
}

const SLOW = 0.75;

/** Lies over the video of a game. A touch brings the buttons back, and after that plays or pauses. */
export function GamePlayPauseOverlay(props: Props) {
  const { paused, rate, isLoading = false, autoHidden = false, playPause, setToggleSlow, style } = props;
  const [isShown, setIsShown] = useState(true);
  // A ref, since a new timer need not redraw anything and the next call must find the old one to
  // clear it.
  const hiding = useRef<ReturnType<typeof setTimeout>>(undefined);
  const show = useCallback(() => {
    setIsShown(true);
    // The earlier timer goes first; otherwise it would hide the buttons too soon after a second
    // touch.
    clearTimeout(hiding.current);
    // A setting that is missing or 0 gives 2000 ms. Without `autoHidden` no timer is set, and the
    // buttons stay.
    if (autoHidden) hiding.current = setTimeout(() => setIsShown(false), get("timeDelayVideo") || 2000);
  }, [autoHidden]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: whatever changes is shown
  useEffect(() => {
    // Runs on mount too, so the first hiding is timed from there. The cleanup stops a timer that
    // would outlive the overlay.
    show();
    return () => clearTimeout(hiding.current);
  }, [show, paused, rate]);
  const press = () => {
    if (!isLoading) playPause();
  };
  const isSlow = rate === SLOW;
  return (
    <Pressable
      testID="GAME_VIDEO_OVERLAY"
      aria-label={paused ? strings.Play : gameViewStrings.pause}
      style={[StyleSheet.absoluteFill, styles.container, style]}
      onPress={isShown ? press : show}
    >
      {isShown ? (
        <>
          <Touchable
            testID="PLAY_PAUSE_BTN"
            aria-label={paused ? strings.Play : gameViewStrings.pause}
            style={[styles.button, isLoading ? undefined : styles.ground]}
            onPress={press}
          >
            {isLoading ? (
              <LoadingLines size={48} color={stage.text} />
            ) : (
              <Feather name={paused ? "play" : "pause"} size={24} color={stage.text} />
            )}
          </Touchable>
          {isLoading ? null : (
            <Touchable
              testID="SLOW_BTN"
              role="switch"
              aria-checked={isSlow}
              aria-label={`${SLOW}×`}
              style={[styles.button, styles.ground]}
              onPress={() => {
                // The pace can be chosen while paused: the video then starts as well, so one touch
                // calls both callbacks.
                if (paused) playPause();
                setToggleSlow();
              }}
            >
              <DefaultText kind="label" style={{ color: isSlow ? stage.accent : stage.text }}>
                {`${SLOW}×`}
              </DefaultText>
            </Touchable>
          )}
        </>
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  container: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 16 },
  button: { width: 48, height: 48, borderRadius: 24, alignItems: "center", justifyContent: "center" },
  ground: { backgroundColor: fade(config.styles.black, 0.5) },
});
