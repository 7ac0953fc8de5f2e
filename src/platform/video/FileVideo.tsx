/*
 * Shows a file or stream in a native player and turns the player's events into the callbacks of
 * the props. Commands come in through the ref, which also notes whether playing is wanted; the
 * event listeners use that note to tell a wait for data from a real pause. The rate follows only
 * once the player is playing.
 */
import { useEvent, useEventListener } from "expo";
import { useVideoPlayer, VideoView } from "expo-video";
import { useEffect, useImperativeHandle, useRef } from "react";
import { StyleSheet } from "react-native";
import { audioSession } from "../audio-session";
import type { FileVideoView } from "./types";

const REPORTS_PER_SECOND = 10;

export const FileVideo = function FileVideo({ ref, uri, title, rate, ...events }) {
  const player = useVideoPlayer(uri, (made) => {
    made.timeUpdateEventInterval = 1 / REPORTS_PER_SECOND;
    made.preservesPitch = true;
    made.keepScreenOnWhilePlaying = true;
  });
  // The handle is made once for each player, so it finds the newest callbacks through this ref and
  // not those of its first render.
  const latest = useRef(events);
  latest.current = events;
  const isMeantToPlay = useRef(false);
  useImperativeHandle(
    ref,
    () => ({
      play: () => {
        // Set before the player is called, so that a change it reports at once is judged by the
        // new wish.
        isMeantToPlay.current = true;
        player.play();
      },
      pause: () => {
        isMeantToPlay.current = false;
        player.pause();
        // While it loads, a player has told its end of playing already.
        if (!player.playing) latest.current.onPlayingChange(false);
      },
      seek: (seconds) => {
        player.currentTime = seconds;
      },
      setMuted: (isMuted) => {
        player.muted = isMuted;
      },
    }),
    [player],
  );
  const { isPlaying } = useEvent(player, "playingChange", { isPlaying: player.playing });
  // What `hold` gives back runs as the effect's cleanup, when playing ends or the view goes away.
  useEffect(() => (isPlaying ? audioSession.hold() : undefined), [isPlaying]);
  // On iOS setting a rate plays, so a paused video gets its rate when it goes on. Players keep it less exactly.
  useEffect(() => {
    // In single precision 0.8 becomes 0.800000011920929, which is not equal to 0.8. Rounding both
    // sides keeps a rate that is already right from being set again.
    if (isPlaying && player.playing && Math.fround(player.playbackRate) !== Math.fround(rate))
      player.playbackRate = rate;
  }, [player, rate, isPlaying]);

  const { status } = useEvent(player, "statusChange", { status: player.status });
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once for each change, whoever listens by then
  useEffect(() => {
    // A length that is not a number becomes 0, which stands for unknown.
    if (status === "readyToPlay") events.onReady(player.duration || 0);
    if (status === "error") events.onError();
    events.onLoadingChange(status === "loading");
  }, [status]);
  useEventListener(player, "timeUpdate", ({ currentTime }) => events.onTime(currentTime));
  useEventListener(player, "playingChange", ({ isPlaying: plays }) => {
    // Stopping while data loads is not told as long as playing is wanted. After `pause` the wish
    // is gone, so the same stop is told.
    const isWaiting = !plays && isMeantToPlay.current && player.status === "loading";
    if (!isWaiting) events.onPlayingChange(plays);
  });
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
