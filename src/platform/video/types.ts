import type { ComponentType, Ref } from "react";

/** How a playing video is steered. Times are in seconds. */
export interface VideoHandle {
  play(): void;
  pause(): void;
  seek(seconds: number): void;
  setMuted?(isMuted: boolean): void;
}

export interface VideoEvents {
  /** The video can be played; `duration` is 0 when its host does not tell. */
  onReady(duration: number): void;
  /** About ten times a second while the video plays, and after a jump. */
  onTime(seconds: number): void;
  /** Waiting for more of the video is no pause. */
  onPlayingChange(isPlaying: boolean): void;
  /** The video has begun and must wait, or goes on. */
  onLoadingChange(isLoading: boolean): void;
  onEnd(): void;
  onError(): void;
}

interface VideoProps extends VideoEvents {
  ref?: Ref<VideoHandle>;
  /** What a screen reader calls it. */
  title: string;
  /** 1 is the video's own pace. */
  rate: number;
}

export interface FileVideoProps extends VideoProps {
  /** The address of a file or stream. */
  uri: string;
}

/** Plays a video without any controls of its own. */
export type FileVideoView = ComponentType<FileVideoProps>;

interface HostFrameProps {
  ref?: Ref<{ send(message: object): void }>;
  uri: string;
  title: string;
  onLoad(): void;
  onError(): void;
  /** What the host's page says. */
  onMessage(message: unknown): void;
}

/** The page of a video host, which is spoken to by messages. */
export type HostFrameView = ComponentType<HostFrameProps>;

export interface HostVideoProps extends VideoProps {
  host: VideoHost;
  id: string;
}

export type VideoHost = "youtube" | "vimeo";
