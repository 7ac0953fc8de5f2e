/** What the learner said in place of a speaker. */
export interface RecordedTurn {
  /** A file on the device, or an address once it has been uploaded. */
  path: string;
  /** When the speaker said it: milliseconds from the start of the video. */
  cueStart: number;
  cueEnd: number;
  /** The seconds that the recording lasts. */
  currentTime: number;
}
