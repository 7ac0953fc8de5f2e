import { recordOf } from "../recordOf";
import type { VideoRecord } from "./VideoRecord";

/** A collection of the catalogue, which the content service calls a course. */
export class ObservableGoCourse extends recordOf<{
  courseID: string;
  title: string;
  description: string;
  backdrop: string;
  difficulty: number;
  difficultyDescription: string;
  primaryCategory: string;
  unitCount?: number;
  dialogCount?: number;
  /** Absent in the short record that lists carry. */
  units?: { unitID: string; dialogs: VideoRecord[] }[];
}>() {}
