/** A clip that the learner has cut. Its times are seconds from the start of the video. */
export interface CutClip {
  _id: string;
  videoId: string;
  title: string;
  image: string;
  duration: number;
  startTime: number;
  endTime: number;
  firstLine: string;
  startSubIndex: number;
  endSubIndex: number;
}
