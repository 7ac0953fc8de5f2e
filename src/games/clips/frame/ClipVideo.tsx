/*
 * Draws the player of a clip with a row of two switches under it, one for slow speech and one for
 * repeating a line. The switches keep no state of their own: a press goes to the delegate, and
 * their look is read back from the player's rate and the screen's loop flag.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { strings } from "@/core/strings/strings";
import { columnWidths, corners } from "@/core/theme/measures";
import type { IconPicture } from "@/core/theme/PictureSource";
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { VideoPlayer } from "@/video/player/VideoPlayer";
import type { ClipGameDelegate } from "./ClipGameDelegate";
import { getPictureLimit } from "./getPictureLimit";
import type { ObservableClipGameScreen } from "./ObservableClipGameScreen";

interface Props {
  screen: ObservableClipGameScreen;
  delegate: Pick<ClipGameDelegate, "onSlow" | "onLoop">;
  /** It is still heard. */
  isHidden?: boolean;
  /**
   * Comes after the block's own styles, so it can override their width, alignment or shrinking.
   */
  style?: StyleProp<ViewStyle>;
}

/** The line that is played, and two ways to hear it better. */
export const ClipVideo = observer(function ClipVideo({ screen, delegate, isHidden, style }: Props) {
  // Until clipDetail is there, the player gets an empty title.
  const { player, source, clipDetail } = screen.observableVideoDetailScreen;
  return (
    <View style={[styles.block, style]}>
      <VideoPlayer
        player={player}
        source={source}
        title={clipDetail?.title ?? ""}
        style={[styles.picture, getPictureLimit(screen.screenLayout), isHidden ? styles.hidden : undefined]}
      />
      <View style={styles.buttons}>
        <Toggle
          testID="SLOW_BTN"
          icon="wind"
          text={strings.slow}
          isOn={player.rate !== 1}
          onPress={delegate.onSlow}
        />
        <View style={styles.divider} />
        <Toggle
          testID="REPEAT_LINE_BTN"
          icon="repeat"
          text={strings.repeat}
          isOn={screen.isLoop}
          onPress={() => delegate.onLoop()}
        />
      </View>
    </View>
  );
});

interface ToggleProps {
  testID: string;
  icon: IconPicture["icon"];
  text: string;
  isOn: boolean;
  onPress(): void;
}

function Toggle({ testID, icon, text, isOn, onPress }: ToggleProps) {
  // Icon and label take the same colour, which repeats for the eye what aria-checked tells a
  // screen reader.
  const color = isOn ? stage.accent : stage.secondaryText;
  return (
    <Touchable testID={testID} role="switch" aria-checked={isOn} style={styles.button} onPress={onPress}>
      <Feather name={icon} size={20} color={color} />
      <DefaultText kind="label" style={{ color }}>
        {text}
      </DefaultText>
    </Touchable>
  );
}

/**
 * The hidden style comes last in the picture's list, so it wins. It clears the aspect ratio along
 * with the height, because a ratio ties height to width: 16 / 9 makes a picture that is 320 wide
 * 180 high.
 */
const styles = StyleSheet.create({
  block: { width: "100%", maxWidth: columnWidths.reading, alignSelf: "center", flexShrink: 1 },
  picture: { width: "100%", aspectRatio: 16 / 9, flexShrink: 1, borderRadius: corners.card },
  hidden: { height: 0, aspectRatio: undefined },
  buttons: { flexDirection: "row", alignItems: "center" },
  button: {
    flex: 1,
    height: 44,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    borderRadius: corners.full,
  },
  divider: { width: 1, height: 20, backgroundColor: stage.control },
});
