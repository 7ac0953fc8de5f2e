import type { Resolved } from "@/core/validator/AbstractResolver";
import type { VideoSearchResolver } from "@/validation/serviceRecords";
import { recordOf } from "../recordOf";

/** Any video as the information screen and the play lists take it, whichever list it comes from. */
export class ObservableVideoSet extends recordOf<
  Resolved<VideoSearchResolver> & {
    difficulty: number;
    difficultyDescription: string;
    primaryCategory: string;
    topics: string[];
    /** The bounds of a clip, in seconds; both 0 for a whole video. */
    startTime: number;
    endTime: number;
    updatedAt: Date | undefined;
  }
>() {}
