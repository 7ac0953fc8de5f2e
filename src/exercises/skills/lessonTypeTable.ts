import { config } from "@/core/config/config";
import { SpacedRepetitionScheduler } from "@/database/schedulers/SpacedRepetitionScheduler";
import { SpeakingScheduler } from "@/database/schedulers/SpeakingScheduler";
import { WritingScheduler } from "@/database/schedulers/WritingScheduler";

export type LessonTypeName = "spaced-repetition" | "writing" | "speaking";

/** How the terms of each kind of lesson are scheduled, and where its grades are stored. */
export const lessonTypeTable = {
  "spaced-repetition": {
    Scheduler: SpacedRepetitionScheduler,
    maxLevel: config.spacedRepetition.maxLevel,
    requests: "SPACED_REPETITION",
  },
  writing: {
    Scheduler: WritingScheduler,
    maxLevel: config.writing.maxLevel,
    requests: "WRITING",
  },
  speaking: {
    Scheduler: SpeakingScheduler,
    // Speaking goes as far as writing does.
    maxLevel: config.writing.maxLevel,
    requests: "SPEAKING",
  },
} as const;
