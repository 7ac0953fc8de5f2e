import type { VideoRecord } from "@/state/video/VideoRecord";
import { getVideoAddress } from "../links/getVideoAddress";
import { parseHostVideo } from "../links/parseHostVideo";

/** The address of a video's file. Empty for those that only their host may show. */
export function findVideoFile({ video }: Pick<VideoRecord, "video">): string {
  const address = getVideoAddress({ video: { ...video, yt: "" } });
  // Streams come in thousands of parts.
  return parseHostVideo(address) || /\.m3u8(\?|$)/i.test(address) ? "" : address;
}
