/*
 * Draws a row of buttons that steer a video and hands each press straight to the line player,
 * except for the speed, which the parent changes. The row keeps no state of its own: as an
 * observer it draws anew when the rate, the step, the lines or the playing state change. It does
 * not read the player's time, so the steady reports during playing leave it alone. Until the
 * player is ready, playing and skipping are disabled, while speed and loop do not wait for that.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { columnWidths } from "@/core/theme/measures";
import type { IconPicture } from "@/core/theme/PictureSource";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { videoStrings } from "../videoStrings";
import type { LinePlayer } from "./LinePlayer";

interface Props {
  player: LinePlayer;
  /**
   * Called without a value: which rate follows is up to the parent, and the row only shows
   * `player.rate`.
   */
  changeRate(): void;
}

interface Control {
  testID: string;
  icon: IconPicture["icon"];
  label: string;
  /** How far it skips; left out where it goes by lines. */
  seconds?: number;
  /**
   * Gets the player's own functions unbound, which works because they are arrow functions in
   * fields; an ordinary method would lose its `this`.
   */
  onPress(): void;
}

/** Speed, back by seconds or a line, play, forward by a line or seconds, and the loop of a line. */
export const PlayerControls = observer(function PlayerControls({ player, changeRate }: Props) {
  // Without lines the two line buttons stay usable, as the player then skips by `step` seconds
  // instead; the loop is disabled, since it has nothing to repeat.
  const { isPlaying, isReady, repeatsLine, rate, lines, step } = player;
  const { text, accentText, tint } = usePalette();
  const pace = `${rate}x`;
  // A plain function and not a component: a component type made anew in each render would be
  // mounted again each time. A `seconds` of 0 counts as left out, so no number is drawn.
  const control = ({ testID, icon, label, seconds, onPress }: Control) => (
    <Touchable
      testID={testID}
      aria-label={label}
      disabled={!isReady}
      style={[styles.button, isReady ? undefined : styles.disabled]}
      onPress={onPress}
    >
      <Feather name={icon} size={seconds ? 22 : 24} color={text} />
      {seconds ? (
        <DefaultText
          aria-hidden
          allowFontScaling={false}
          kind="tab"
          style={[styles.seconds, { color: text }]}
        >
          {seconds}
        </DefaultText>
      ) : null}
    </Touchable>
  );
  return (
    <View style={styles.row}>
      <Touchable
        testID="RATE_BTN"
        aria-label={formatString(videoStrings.speed, pace)}
        style={styles.rate}
        onPress={changeRate}
      >
        <DefaultText kind="label" style={{ color: text }}>
          {pace}
        </DefaultText>
      </Touchable>
      {control({
        testID: "REWIND_BTN",
        icon: "rotate-ccw",
        label: formatString(videoStrings.rewind, step),
        seconds: step,
        onPress: player.rewind,
      })}
      {control({
        testID: "PREVIOUS_LINE_BTN",
        icon: "skip-back",
        label: videoStrings.previousLine,
        onPress: player.previous,
      })}
      <Touchable
        testID="PLAY_BTN"
        aria-label={isPlaying ? videoStrings.pause : videoStrings.play}
        shrinks
        disabled={!isReady}
        style={[styles.play, isReady ? undefined : styles.disabled]}
        onPress={player.toggle}
      >
        <Feather name={isPlaying ? "pause" : "play"} size={26} color={paint.white} />
      </Touchable>
      {control({
        testID: "NEXT_LINE_BTN",
        icon: "skip-forward",
        label: videoStrings.nextLine,
        onPress: player.next,
      })}
      {control({
        testID: "FORWARD_BTN",
        icon: "rotate-cw",
        label: formatString(videoStrings.forward, step),
        seconds: step,
        onPress: player.forward,
      })}
      <Touchable
        testID="REPEAT_LINE_BTN"
        role="switch"
        aria-checked={repeatsLine}
        aria-label={videoStrings.repeatLine}
        disabled={lines.length === 0}
        style={[
          styles.button,
          repeatsLine ? { backgroundColor: tint } : undefined,
          lines.length === 0 ? styles.disabled : undefined,
        ]}
        onPress={player.toggleRepeat}
      >
        <Feather name="repeat" size={22} color={repeatsLine ? accentText : text} />
      </Touchable>
    </View>
  );
});

/**
 * The rate has a minimum width and not a fixed one, so that 1.25x can take more room than 1x. The
 * dimming is looks alone and has to go together with `disabled` on the button.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-evenly",
    width: "100%",
    maxWidth: columnWidths.form,
    alignSelf: "center",
    paddingVertical: 4,
  },
  button: { width: 44, height: 44, borderRadius: 22, alignItems: "center", justifyContent: "center" },
  rate: { minWidth: 46, height: 44, borderRadius: 22, alignItems: "center", justifyContent: "center" },
  seconds: { marginBottom: -8 },
  play: {
    width: 52,
    height: 52,
    borderRadius: 26,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: paint.accent,
  },
  disabled: { opacity: 0.4 },
});
