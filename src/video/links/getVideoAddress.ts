import { link } from "@/core/media/link";
import type { VideoRecord } from "@/state/video/VideoRecord";

/** Where anybody finds the video: our own file, or its page at the host. Empty when the record names neither. */
export function getVideoAddress({ video }: Pick<VideoRecord, "video">): string {
  const address = video?.uri || video?.file;
  if (address) return link(address);
  return video?.yt ? `https://www.youtube.com/watch?v=${encodeURIComponent(video.yt)}` : "";
}
