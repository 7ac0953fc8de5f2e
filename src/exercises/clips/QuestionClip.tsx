import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { corners } from "@/core/theme/measures";
import type { Layout } from "@/ui-framework/styles/Layout";
import { VideoPlayer } from "@/video/player/VideoPlayer";
import { GamePlayPauseOverlay } from "./GamePlayPauseOverlay";
import type { TermClipDelegate } from "./TermClipDelegate";

interface Props {
  layout: Layout;
  delegate: TermClipDelegate;
}

/** The picture takes the height that the question and its answers leave, within these bounds. */
const HEIGHT = { taken: 620, least: 100, most: 280 };

/** The scene above a question. One that can't be played is left out: the question does without it. */
export const QuestionClip = observer(function QuestionClip({ layout, delegate }: Props) {
  const { clip, player, setToggleSlow } = delegate;
  if (!clip || player.hasFailed) return null;
  const height = Math.min(Math.max(layout.height - HEIGHT.taken, HEIGHT.least), HEIGHT.most);
  return (
    <View testID="TERM_CLIP" style={[styles.clip, { maxWidth: (height * 16) / 9 }]}>
      <VideoPlayer player={player} source={clip} title={clip.title} style={styles.picture} isBare>
        <GamePlayPauseOverlay
          paused={!player.isPlaying}
          rate={player.rate}
          isLoading={!player.isReady}
          autoHidden={player.isPlaying}
          playPause={player.toggle}
          setToggleSlow={setToggleSlow}
        />
      </VideoPlayer>
    </View>
  );
});

const styles = StyleSheet.create({
  clip: { width: "100%", alignSelf: "center", marginBottom: 12 },
  picture: { width: "100%", aspectRatio: 16 / 9, borderRadius: corners.card },
});
