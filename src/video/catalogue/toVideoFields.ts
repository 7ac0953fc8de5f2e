import type { FieldRecord } from "@/state/terms/toFieldValues";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { VideoConverter } from "./VideoConverter";

/** A video as the learner's lists keep it. */
export const toVideoFields = ({ author, ...video }: ObservableVideoSet) => ({
  ...video,
  title: encodeURIComponent(video.title),
  duration: video.seconds,
  author: encodeURIComponent(author.name),
});

/** The same video in the same list is the same term, also when two devices add it. */
export const createVideoTerm = (video: FieldRecord & { videoId: string }, setId: string) =>
  new VideoConverter().convert(video, `${setId}_${video.videoId}`);
