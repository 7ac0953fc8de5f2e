/*
 * Turns a record of the content service into a catalogue video, filling what is missing or null
 * with empty text, 0, `false` or an empty list, so that readers need no checks except for the two
 * dates.
 */
import { ObservableGoVideo } from "./ObservableGoVideo";
import type { VideoRecord } from "./VideoRecord";

/**
 * Empty text also gives undefined, not an invalid date.
 */
const toDate = (text: string | null | undefined) => (text ? new Date(text) : undefined);

/**
 * Image and backdrop stand in for each other when one is null or missing.
 */
export const convertToObservableGoVideo = (video: VideoRecord): ObservableGoVideo =>
  new ObservableGoVideo({
    _id: video._id,
    title: video.title ?? "",
    description: video.description ?? "",
    image: video.image ?? video.backdrop ?? "",
    backdrop: video.backdrop ?? video.image ?? "",
    difficulty: video.difficulty ?? 0,
    difficultyDescription: video.difficultyDescription ?? "",
    primaryCategory: video.primaryCategory ?? "",
    topics: video.topics ?? [],
    duration: video.duration ?? 0,
    popularityWeight: video.popularityWeight ?? 0,
    createdAt: toDate(video.created_at),
    updatedAt: toDate(video.updated_at),
    video: {
      file: video.video?.file ?? "",
      host: video.video?.host ?? false,
      yt: video.video?.yt ?? "",
    },
  });
