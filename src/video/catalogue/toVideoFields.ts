import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";

/** A video as the learner's lists keep it. */
export const toVideoFields = ({ author, ...video }: ObservableVideoSet) => ({
  ...video,
  title: encodeURIComponent(video.title),
  duration: video.seconds,
  author: encodeURIComponent(author.name),
});
