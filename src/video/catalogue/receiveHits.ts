import type { Resolved } from "@/core/validator/AbstractResolver";
import { reportRejected, resolveRows } from "@/core/validator/resolveRows";
import { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { VideoSearchResolver } from "@/validation/serviceRecords";

const resolver = new VideoSearchResolver();

/** The videos of a search or proposal. A bad one does not cost the learner the others. */
export function receiveHits(body: unknown) {
  const { rows, rejected } = resolveRows(body, resolver, true);
  reportRejected(rejected, "video search");
  return rows;
}

/** A hit of the video host, which knows neither our levels nor our categories. */
export const convertToObservableVideosSearch = (video: Resolved<VideoSearchResolver>): ObservableVideoSet =>
  new ObservableVideoSet({
    difficulty: 0,
    difficultyDescription: "",
    primaryCategory: "",
    topics: [],
    startTime: 0,
    endTime: 0,
    updatedAt: undefined,
    ...video,
  });
