import { toVideoHit } from "./toVideoHit";
import { getCatalogue, isCompilation } from "./videos";

/** What a search on the web would find of our videos: those that have every word asked for. */
export function getVideoHits(origin: string, query = "") {
  const words = query.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? [];
  return getCatalogue(origin)
    .filter(({ _id, title, description, dialogLines }) => {
      const spoken = isCompilation(_id) ? [] : (dialogLines ?? []).map(({ transcript }) => transcript);
      const text = [title, description, ...spoken].join(" ").toLowerCase();
      return words.every((word) => text.includes(word));
    })
    .map((video) => toVideoHit(video, origin));
}
