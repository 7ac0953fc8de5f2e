import { formatTimeFromDuration } from "@/state/video/formatTimeFromDuration";
import type { CatalogueVideo } from "./videos";

/** One of our videos as a search on the web would list it. */
export function toVideoHit(video: CatalogueVideo, origin: string) {
  const { _id, title, description, image, duration, dateFirstPublished, popularityWeight } = video;
  return {
    type: "video",
    videoId: _id,
    url: video.video.file,
    title,
    description,
    image,
    seconds: duration,
    timestamp: formatTimeFromDuration(duration),
    views: Math.round((popularityWeight ?? 0) * 20_000),
    ago: dateFirstPublished.slice(0, 10),
    author: { name: "Tovi", url: origin },
  };
}
