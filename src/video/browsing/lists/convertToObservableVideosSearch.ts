import type { Resolved } from "@/core/validator/AbstractResolver";
import { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { VideoSearchResolver } from "@/validation/serviceRecords";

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
