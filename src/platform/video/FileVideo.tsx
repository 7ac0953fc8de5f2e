import { useEvent, useEventListener } from "expo";
import { useVideoPlayer, VideoView } from "expo-video";
import { useEffect, useImperativeHandle } from "react";
import { StyleSheet } from "react-native";
import type { FileVideoView } from "./types";

const REPORTS_PER_SECOND = 10;

export const FileVideo = function FileVideo({ ref, uri, title, rate, ...events }) {
  const player = useVideoPlayer(uri, (made) => {
    made.timeUpdateEventInterval = 1 / REPORTS_PER_SECOND;
    made.preservesPitch = true;
    made.keepScreenOnWhilePlaying = true;
  });
  useImperativeHandle(
    ref,
    () => ({
      play: () => player.play(),
      pause: () => player.pause(),
      seek: (seconds) => {
        player.currentTime = seconds;
      },
      setMuted: (isMuted) => {
        player.muted = isMuted;
      },
    }),
    [player],
  );
  useEffect(() => {
    player.playbackRate = rate;
  }, [player, rate]);

  const { status } = useEvent(player, "statusChange", { status: player.status });
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once for each change, whoever listens by then
  useEffect(() => {
    if (status === "readyToPlay") events.onReady(player.duration || 0);
    if (status === "error") events.onError();
  }, [status]);
  useEventListener(player, "timeUpdate", ({ currentTime }) => events.onTime(currentTime));
  useEventListener(player, "playingChange", ({ isPlaying }) => events.onPlayingChange(isPlaying));
  useEventListener(player, "playToEnd", () => events.onEnd());
  return (
    <VideoView
      player={player}
      aria-label={title}
      nativeControls={false}
      contentFit="contain"
      style={styles.fill}
    />
  );
} satisfies FileVideoView;

const styles = StyleSheet.create({ fill: StyleSheet.absoluteFill });
