import { type CSSProperties, useEffect, useImperativeHandle, useRef } from "react";
import type { FileVideoView } from "./types";

const REPORT_MS = 100;
/** In seconds. */
const JUMP_TOLERANCE = 1;

export const FileVideo = function FileVideo({ ref, uri, title, rate, ...events }) {
  const video = useRef<HTMLVideoElement>(null);
  const latest = useRef(events);
  latest.current = events;
  /** Where the jump that is under way leads. */
  const target = useRef<number>(undefined);
  useImperativeHandle(
    ref,
    () => ({
      // Browsers refuse until the page was touched: the play button then simply stays.
      play: () => void video.current?.play().catch(() => latest.current.onPlayingChange(false)),
      pause: () => video.current?.pause(),
      seek: (seconds) => {
        target.current = seconds;
        if (video.current) video.current.currentTime = seconds;
      },
      setMuted: (isMuted) => {
        if (video.current) video.current.muted = isMuted;
      },
    }),
    [],
  );
  useEffect(() => {
    if (video.current) Object.assign(video.current, { defaultPlaybackRate: rate, playbackRate: rate });
  }, [rate]);
  // A browser goes on loading a video that has left the page, and keeps all that was around it.
  useEffect(() => {
    const { current } = video;
    return () => {
      current?.removeAttribute("src");
      current?.load();
    };
  }, []);
  // The element itself reports four times a second, too seldom to stop at the end of a line.
  useEffect(() => {
    const timer = setInterval(() => {
      const { current } = video;
      if (current && !current.paused) latest.current.onTime(current.currentTime);
    }, REPORT_MS);
    return () => clearInterval(timer);
  }, []);
  const onSeeked = (element: HTMLVideoElement) => {
    if (element.seeking) return;
    const wanted = target.current;
    target.current = undefined;
    // Chromium can end a jump where it began when a pause follows at once. A second one arrives.
    if (wanted !== undefined && Math.abs(element.currentTime - wanted) > JUMP_TOLERANCE)
      element.currentTime = wanted;
    else events.onTime(element.currentTime);
  };
  return (
    // biome-ignore lint/a11y/useMediaCaption: the app shows the subtitles itself
    <video
      ref={video}
      src={uri}
      aria-label={title}
      playsInline
      preload="auto"
      style={fill}
      onLoadedMetadata={({ currentTarget }) =>
        events.onReady(Number.isFinite(currentTarget.duration) ? currentTarget.duration : 0)
      }
      onSeeked={({ currentTarget }) => onSeeked(currentTarget)}
      onSeeking={() => events.onLoadingChange(true)}
      onWaiting={() => events.onLoadingChange(true)}
      onCanPlay={() => events.onLoadingChange(false)}
      onPlaying={() => events.onLoadingChange(false)}
      onPlay={() => events.onPlayingChange(true)}
      onPause={() => events.onPlayingChange(false)}
      onEnded={events.onEnd}
      onError={events.onError}
    />
  );
} satisfies FileVideoView;

const fill: CSSProperties = {
  position: "absolute",
  inset: 0,
  width: "100%",
  height: "100%",
  objectFit: "contain",
};
