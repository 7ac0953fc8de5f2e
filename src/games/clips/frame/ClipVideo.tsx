import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { strings } from "@/core/strings/strings";
import { corners } from "@/core/theme/measures";
import type { IconPicture } from "@/core/theme/PictureSource";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { VideoPlayer } from "@/video/player/VideoPlayer";
import { stage } from "../../framework/views/stage";
import type { ClipGameDelegate } from "./ClipGameDelegate";
import type { ObservableClipGameScreen } from "./ObservableClipGameScreen";

interface Props {
  screen: ObservableClipGameScreen;
  delegate: Pick<ClipGameDelegate, "onSlow" | "onLoop">;
  style?: StyleProp<ViewStyle>;
}

/** The line that is played, and two ways to hear it better. */
export const ClipVideo = observer(function ClipVideo({ screen, delegate, style }: Props) {
  const { player, source, clipDetail } = screen.observableVideoDetailScreen;
  const button = (
    testID: string,
    icon: IconPicture["icon"],
    text: string,
    isOn: boolean,
    onPress: () => void,
  ) => (
    <Touchable testID={testID} role="switch" aria-checked={isOn} style={styles.button} onPress={onPress}>
      <Feather name={icon} size={20} color={isOn ? stage.accent : stage.secondaryText} />
      <DefaultText kind="label" style={{ color: isOn ? stage.accent : stage.secondaryText }}>
        {text}
      </DefaultText>
    </Touchable>
  );
  return (
    <View style={[styles.block, style]}>
      <VideoPlayer player={player} source={source} title={clipDetail?.title ?? ""} style={styles.picture} />
      <View style={styles.buttons}>
        {button("SLOW_BTN", "wind", strings.slow, player.rate !== 1, delegate.onSlow)}
        <View style={styles.divider} />
        {button("REPEAT_LINE_BTN", "repeat", strings.repeat, screen.repeatsLine, () => delegate.onLoop())}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  block: { width: "100%", maxWidth: 640, alignSelf: "center", flexShrink: 1 },
  picture: { width: "100%", aspectRatio: 16 / 9, flexShrink: 1, borderRadius: corners.card },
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
