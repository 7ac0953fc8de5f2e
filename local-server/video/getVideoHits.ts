import { formatTimeFromDuration } from "@/state/video/formatTimeFromDuration";
import { getCatalogue } from "./videos";

/** Our videos as a search on the web would list them: those that have every word asked for. */
export function getVideoHits(origin: string, query = "") {
  const words = query.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? [];
  return getCatalogue(origin)
    .filter(({ title, description, dialogLines }) => {
      const spoken = (dialogLines ?? []).map(({ transcript }) => transcript);
      const text = [title, description, ...spoken].join(" ").toLowerCase();
      return words.every((word) => text.includes(word));
    })
    .map(({ _id, title, description, image, duration, video, dateFirstPublished }) => ({
      type: "video",
      videoId: _id,
      url: video.file,
      title,
      description,
      image,
      seconds: duration,
      timestamp: formatTimeFromDuration(duration),
      views: 1000,
      ago: dateFirstPublished.slice(0, 10),
      author: { name: "Tovi", url: origin },
    }));
}
