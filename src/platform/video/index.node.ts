import type { FileVideoView, HostVideoProps } from "./types";

export const FileVideo = (() => null) satisfies FileVideoView;
export const HostVideo = (_: HostVideoProps) => null;
