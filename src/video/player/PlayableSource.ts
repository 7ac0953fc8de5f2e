import type { VideoHost } from "@/platform/video/types";

/** What the player plays: a file or stream, or a video that stays with its host. */
export type PlayableSource = { uri: string } | { host: VideoHost; id: string };
