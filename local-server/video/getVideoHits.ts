import { createTextFilter } from "./createTextFilter";
import { toVideoHit } from "./toVideoHit";
import { getCatalogue, isCompilation } from "./videos";

/** What a search on the web would find of our videos: those that have every word asked for. */
export function getVideoHits(origin: string, query = "") {
  const fits = createTextFilter(query);
  return getCatalogue(origin)
    .filter(({ _id, title, description, dialogLines }) => {
      const spoken = isCompilation(_id) ? [] : (dialogLines ?? []).map(({ transcript }) => transcript);
      return fits([title, description, ...spoken].join(" "));
    })
    .map((video) => toVideoHit(video, origin));
}
