/*
 * Shows a clip through the delegate that it is given. An effect asks the delegate to find the
 * video, and the observed state then decides what is drawn: a note with a button to try again when
 * nothing was found, otherwise the player with its controls. The controls show loading until the
 * video is found and the player is ready, and they go away when the player itself fails.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { corners } from "@/core/theme/measures";
import { GamePlayPauseOverlay } from "@/exercises/clips/GamePlayPauseOverlay";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { paint } from "@/ui-framework/styles/paint";
import { ThemeProvider } from "@/ui-framework/styles/ThemeContext";
import { VideoPlayer } from "@/video/player/VideoPlayer";
import { videoStrings } from "@/video/videoStrings";
import type { LessonClip } from "./createClip";
import type { LessonClipDelegate } from "./LessonClipDelegate";

interface Props {
  /**
   * Compared by identity in the effect: a new object with the same content closes the video and
   * looks for it again, so keep one object between renders.
   */
  clip: LessonClip;
  delegate: LessonClipDelegate;
  /** Starts by itself. */
  plays: boolean;
  /**
   * Limits the width, as the picture keeps 16 to 9: a height of 180 allows a width of at most 320.
   */
  maxHeight: number;
}

/** The video of a question or a card, with play and slow play. */
export const VideoBox = observer(function VideoBox({ clip, delegate, plays, maxHeight }: Props) {
  const { video, hasFailed, player, setToggleSlow } = delegate;
  useEffect(() => {
    void delegate.show(clip, plays);
    // Runs before the next clip is shown and when the box goes away, so a late result is dropped
    // and the sound stops. It can be passed bare because close is an arrow function bound to its
    // delegate.
    return delegate.close;
  }, [delegate, clip, plays]);
  return (
    <ThemeProvider theme={Theme.DARK}>
      <View testID="VIDEO_BOX" style={[styles.box, { maxWidth: (maxHeight * 16) / 9 }]}>
        {hasFailed ? (
          <View style={[styles.picture, styles.failure]}>
            <DefaultText kind="note" style={styles.text}>
              {videoStrings.cantPlay}
            </DefaultText>
            <Button
              testID="RELOAD_VIDEO_BTN"
              kind="text"
              text={strings.tryAgain}
              onPress={() => void delegate.show(clip, true)}
            />
          </View>
        ) : (
          <VideoPlayer
            player={player}
            source={video?.source}
            title={video?.record.title ?? ""}
            style={styles.picture}
            isBare
          >
            {video && player.hasFailed ? null : (
              <GamePlayPauseOverlay
                paused={!player.isPlaying}
                rate={player.rate}
                isLoading={!video || !player.isReady}
                autoHidden={player.isPlaying}
                playPause={player.toggle}
                setToggleSlow={setToggleSlow}
              />
            )}
          </VideoPlayer>
        )}
      </View>
    </ThemeProvider>
  );
});

const styles = StyleSheet.create({
  box: { width: "100%", alignSelf: "center" },
  picture: { width: "100%", aspectRatio: 16 / 9, borderRadius: corners.field },
  failure: { alignItems: "center", justifyContent: "center", padding: 8, backgroundColor: paint.shade },
  text: { color: paint.white, textAlign: "center" },
});
