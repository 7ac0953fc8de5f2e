/** What the learner said in place of a speaker. */
export type RecordedTurn = {
  /** A file on the device, or an address once it has been uploaded. */
  path: string;
  /** The file that it was recorded to; empty for a turn out of a saved audio book. */
  audioPath: string;
  /** When the speaker said it: milliseconds from the start of the video. */
  cueStart: number;
  cueEnd: number;
  /** The seconds that the recording lasts. */
  currentTime: number;
};
