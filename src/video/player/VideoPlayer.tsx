/*
 * Mounts the surface that plays a source and lays out what belongs to its state: a loading sign, a
 * failure with a retry, or a picture to be touched. The surface gets `connect` as its ref, through
 * which the player commands it, and the player's handlers as props, through which it reports back.
 * `attempt` is its key, so each load or retry mounts a new one. A failure takes the surface away
 * until the retry, after which the player seeks the old place once it is ready.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { strings } from "@/core/strings/strings";
import { fade } from "@/core/theme/changeColor";
import { FileVideo, HostVideo } from "@/platform/video";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { videoStrings } from "../videoStrings";
import type { LinePlayer } from "./LinePlayer";
import { isHosted, type PlayableSource } from "./PlayableSource";

interface Props {
  player: LinePlayer;
  /**
   * While it is undefined no surface is mounted, but the stage and the loading sign can already be
   * seen.
   */
  source: PlayableSource | undefined;
  title: string;
  style?: StyleProp<ViewStyle>;
  /** What lies over the picture takes the touches, and shows that it is loading before it begins. */
  isBare?: boolean;
  /** Lies over the picture, unless that is a host's. */
  children?: ReactNode;
}

/** The picture of a video, which a touch stops and plays. Its controls are views of their own. */
export const VideoPlayer = observer(function VideoPlayer({
  player,
  source,
  title,
  style,
  isBare,
  children,
}: Props) {
  // `connect` is one fixed function, so React calls it when a surface comes or goes and not at
  // each render, which would cut the player off for a moment.
  const { isReady, isLoading, isPlaying, isEnded, hasFailed, rate, attempt, connect, toggle } = player;
  const { onReady, onTime, onPlayingChange, onLoadingChange, onEnd, onError } = player;
  const events = { onReady, onTime, onPlayingChange, onLoadingChange, onEnd, onError };
  const shared = { ref: connect, title, rate, ...events };
  // Before the player is ready, this shows unless the picture is bare; afterwards only a wait that
  // the player tells of counts, bare or not.
  const loading =
    !hasFailed && (isReady ? isLoading : !isBare) ? (
      <View testID="VIDEO_LOADING" style={styles.center} pointerEvents="none">
        {/* A disc, as the picture that it waits on may be light. */}
        <View style={styles.disc}>
          <LoadingLines size={40} color={paint.white} />
        </View>
      </View>
    ) : null;
  // Decides the layers, as later siblings lie on top: over an own picture come the sign and then
  // the children, while for a host the sign goes beneath the player and the children are left out.
  const isOwn = !isHosted(source);
  return (
    <View style={[styles.stage, style]}>
      {isOwn ? null : loading}
      {source && !hasFailed ? (
        "uri" in source ? (
          <FileVideo key={attempt} {...shared} uri={source.uri} />
        ) : (
          <HostVideo key={attempt} {...shared} host={source.host} id={source.id} />
        )
      ) : null}
      {hasFailed ? (
        <View style={styles.center}>
          <DefaultText kind="name" style={styles.text}>
            {videoStrings.cantPlay}
          </DefaultText>
          <Touchable testID="RELOAD_VIDEO_BTN" style={styles.retry} onPress={player.reload}>
            <DefaultText kind="label" style={styles.retryText}>
              {strings.tryAgain}
            </DefaultText>
          </Touchable>
        </View>
      ) : isReady && isOwn && !isBare ? (
        <Pressable
          testID="VIDEO_PICTURE"
          role="button"
          aria-label={isPlaying ? videoStrings.pause : videoStrings.play}
          style={styles.center}
          onPress={toggle}
        >
          {isEnded && !children ? (
            <View style={styles.disc}>
              <Feather name="rotate-ccw" size={28} color={paint.white} />
            </View>
          ) : null}
        </Pressable>
      ) : null}
      {isOwn ? loading : null}
      {isOwn ? children : null}
    </View>
  );
});

/**
 * `center` fills the whole stage, which makes the touchable picture as large as the video, and not
 * just as large as the disc in it.
 */
const styles = StyleSheet.create({
  stage: { backgroundColor: paint.shade, overflow: "hidden" },
  center: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center", gap: 8 },
  text: { color: paint.white, textAlign: "center", paddingHorizontal: 24 },
  retry: { height: 44, justifyContent: "center", paddingHorizontal: 16, borderRadius: 22 },
  retryText: { color: paint.marker },
  disc: {
    width: 64,
    height: 64,
    borderRadius: 32,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: fade(paint.shade, 0.38),
  },
});
