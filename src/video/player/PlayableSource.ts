import type { VideoHost } from "@/platform/video/types";

/** What the player plays: a file or stream, or a video that stays with its host. */
export type PlayableSource = { uri: string } | { host: VideoHost; id: string };

/** A host's terms let nothing lie over its player, whose own buttons must stay in reach. */
export const isHosted = (source: PlayableSource | undefined): boolean =>
  source !== undefined && "host" in source;
