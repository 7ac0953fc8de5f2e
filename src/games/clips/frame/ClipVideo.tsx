import { observer } from "mobx-react-lite";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { columnWidths, corners } from "@/core/theme/measures";
import { VideoPlayer } from "@/video/player/VideoPlayer";
import type { ClipGameDelegate } from "./ClipGameDelegate";
import { getPictureLimit } from "./getPictureLimit";
import type { ObservableClipGameScreen } from "./ObservableClipGameScreen";
import { VideoFunctionButton } from "./VideoFunctionButton";

interface Props {
  screen: ObservableClipGameScreen;
  delegate: Pick<ClipGameDelegate, "onSlow" | "onLoop">;
  /** It is still heard. */
  isHidden?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The line that is played, and two ways to hear it better. */
export const ClipVideo = observer(function ClipVideo({ screen, delegate, isHidden, style }: Props) {
  const { player, source, clipDetail } = screen.observableVideoDetailScreen;
  return (
    <View style={[styles.block, style]}>
      <VideoPlayer
        player={player}
        source={source}
        title={clipDetail?.title ?? ""}
        style={[styles.picture, getPictureLimit(screen.screenLayout), isHidden ? styles.hidden : undefined]}
      />
      <VideoFunctionButton
        rate={player.rate}
        isLoop={screen.isLoop}
        onSlow={delegate.onSlow}
        onLoop={() => delegate.onLoop()}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  block: { width: "100%", maxWidth: columnWidths.reading, alignSelf: "center", flexShrink: 1 },
  picture: { width: "100%", aspectRatio: 16 / 9, flexShrink: 1, borderRadius: corners.card },
  hidden: { height: 0, aspectRatio: undefined },
});
