import { recordOf } from "../recordOf";
import type { VideoSource } from "./VideoRecord";

/** A video of the catalogue, as the lists show it. */
export class ObservableGoVideo extends recordOf<{
  _id: string;
  title: string;
  description: string;
  image: string;
  backdrop: string;
  difficulty: number;
  difficultyDescription: string;
  primaryCategory: string;
  topics: number[];
  /** In seconds. */
  duration: number;
  popularityWeight: number;
  createdAt: Date | undefined;
  updatedAt: Date | undefined;
  video: VideoSource;
}>() {}
