import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import type { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import type { IconPicture } from "@/core/theme/PictureSource";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { videoStrings } from "../videoStrings";
import type { LinePlayer } from "./LinePlayer";

interface Props {
  theme: Theme;
  player: LinePlayer;
  changeRate(): void;
}

/** Speed, the line before, play, the next line, and the loop of a line. */
export const PlayerControls = observer(function PlayerControls({ theme, player, changeRate }: Props) {
  const { isPlaying, isReady, repeatsLine, rate, lines } = player;
  const { text, accentText, tint } = getPalette(theme);
  const pace = `${rate}x`;
  const control = (testID: string, icon: IconPicture["icon"], label: string, onPress: () => void) => (
    <Touchable
      testID={testID}
      aria-label={label}
      disabled={!isReady}
      style={[styles.button, isReady ? undefined : styles.disabled]}
      onPress={onPress}
    >
      <Feather name={icon} size={24} color={text} />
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
        <DefaultText kind="label" style={[styles.rateText, { color: text }]}>
          {pace}
        </DefaultText>
      </Touchable>
      {control("PREVIOUS_LINE_BTN", "skip-back", videoStrings.previousLine, player.previous)}
      <Touchable
        testID="PLAY_BTN"
        aria-label={isPlaying ? videoStrings.pause : videoStrings.play}
        shrinks
        disabled={!isReady}
        style={[styles.play, isReady ? undefined : styles.disabled]}
        onPress={player.toggle}
      >
        <Feather name={isPlaying ? "pause" : "play"} size={26} color={config.styles.white} />
      </Touchable>
      {control("NEXT_LINE_BTN", "skip-forward", videoStrings.nextLine, player.next)}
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

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    width: "100%",
    maxWidth: 480,
    alignSelf: "center",
    paddingHorizontal: 12,
    paddingVertical: 10,
  },
  button: { width: 44, height: 44, borderRadius: 22, alignItems: "center", justifyContent: "center" },
  rate: { minWidth: 56, height: 44, borderRadius: 22, alignItems: "center", justifyContent: "center" },
  rateText: { fontSize: 16, lineHeight: 22 },
  play: {
    width: 52,
    height: 52,
    borderRadius: 26,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: config.styles.primaryColor,
  },
  disabled: { opacity: 0.4 },
});
