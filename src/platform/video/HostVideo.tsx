import { type ComponentRef, useEffect, useImperativeHandle, useRef } from "react";
import { HostFrame } from "./HostFrame";
import { hostProtocols } from "./hostProtocols";
import type { HostVideoProps } from "./types";

const REPORT_MS = 100;
/** A frame whose host cannot be reached tells nothing at all. */
const READY_LIMIT_MS = 8000;

/** A video that only its host may play, in the host's own player. */
export function HostVideo({ ref, host, id, title, rate, ...events }: HostVideoProps) {
  const protocol = hostProtocols[host];
  const frame = useRef<ComponentRef<typeof HostFrame>>(null);
  const latest = useRef(events);
  latest.current = events;
  // What the host told last, and when: it reports too seldom for subtitles that follow the line.
  const clock = useRef({
    time: 0,
    at: 0,
    duration: 0,
    isPlaying: false,
    isLoading: false,
    isReady: false,
  });
  const send = (message: object) => frame.current?.send(message);
  const getTime = () => {
    const { time, at, isPlaying, isLoading } = clock.current;
    return isPlaying && !isLoading ? time + ((Date.now() - at) / 1000) * rate : time;
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: `send` always finds the same frame
  useImperativeHandle(
    ref,
    () => ({
      play: () => send(protocol.play),
      pause: () => send(protocol.pause),
      seek: (seconds) => send(protocol.seek(seconds)),
      setMuted: (isMuted) => send(protocol.setMuted(isMuted)),
    }),
    [protocol],
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: `send` always finds the same frame
  useEffect(() => send(protocol.setRate(rate)), [protocol, rate]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the time depends on the rate alone
  useEffect(() => {
    const timer = setInterval(() => {
      const { isPlaying, isLoading } = clock.current;
      if (isPlaying && !isLoading) latest.current.onTime(getTime());
    }, REPORT_MS);
    return () => clearInterval(timer);
  }, [rate]);
  useEffect(() => {
    const limit = setTimeout(() => clock.current.isReady || latest.current.onError(), READY_LIMIT_MS);
    return () => clearTimeout(limit);
  }, []);

  const onMessage = (message: unknown) => {
    const { current } = clock;
    const report = protocol.read(message as Record<string, unknown>);
    const isLengthNew = report.duration !== undefined && report.duration !== current.duration;
    if (report.duration) current.duration = report.duration;
    if (report.time !== undefined) {
      Object.assign(current, { time: report.time, at: Date.now() });
      events.onTime(report.time);
    }
    // The length often comes after the player is ready, and with it the video counts as loaded.
    if (report.isReady || isLengthNew) {
      current.isReady = true;
      send(protocol.setRate(rate));
      events.onReady(current.duration);
    }
    const { isPlaying = current.isPlaying, isLoading = current.isLoading } = report;
    const changes = {
      isPlaying: isPlaying !== current.isPlaying,
      isLoading: isLoading !== current.isLoading,
    };
    if (changes.isPlaying || changes.isLoading)
      Object.assign(current, { time: getTime(), at: Date.now(), isPlaying, isLoading });
    if (changes.isLoading) events.onLoadingChange(isLoading);
    if (changes.isPlaying) events.onPlayingChange(isPlaying);
    if (report.hasEnded) events.onEnd();
    if (report.hasFailed) events.onError();
  };
  return (
    <HostFrame
      ref={frame}
      uri={protocol.getAddress(id)}
      title={title}
      onLoad={() => protocol.greetings.forEach(send)}
      onError={events.onError}
      onMessage={onMessage}
    />
  );
}
