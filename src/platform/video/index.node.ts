/*
 * Draws nothing for either kind of video and calls none of the events.
 */
import type { FileVideoProps, FileVideoView, HostVideoProps } from "./types";

export const FileVideo = ((_: FileVideoProps) => null) satisfies FileVideoView;
export const HostVideo = (_: HostVideoProps) => null;
