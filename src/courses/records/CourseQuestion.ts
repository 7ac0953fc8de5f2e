import type { VideoRecord } from "@/state/video/VideoRecord";

/** How a question or a card names its video: any one of the three will do. */
export interface VideoFields {
  video?: { videoId?: string; startSec?: number; stopSec?: number };
  videoId?: string;
  videoDetail?: VideoRecord;
}

/** A question as the service gives it. What else it holds depends on `game`. */
export interface CourseQuestion extends VideoFields {
  id: number | string;
  /** The kind, by its name on the service. */
  game: string;
  /**
   * How it is presented. Each shows the rich text `question`, or else the sentence `context`, and besides:
   * - "text": nothing more
   * - "image", "textimage": `image`
   * - "imagetranslate": `image`, and `wordP` in the learner's language
   * - "audio": plays `audio`, and shows neither text nor sentence
   * - "audiotext": plays `audio`
   * - "text/image/audio": `image`, and plays `audio`
   * - "pronunciation": the phonetic spelling `pronun`, and plays `audio`
   * - "pronunciation-compare": plays each of `pronuns`, a list of `text` and `audio`
   * - "video", "videofull", "video/quest": the video
   * - "audiovideo": the video, and plays `audio`
   *
   * Without `audio` the word is read out. The word that `contextId` names gives what else is missing.
   */
  questionType?: string;
  name?: string;
  audio?: string;
  /** The word or phrase that is asked for. */
  wordP?: string;
  /** The sentence around it. */
  context?: string;
  /** Which word of the sentence is the one asked for, from 0. */
  wordIndex?: number;
  [field: string]: unknown;
}
