import type { Grade } from "@/core/enums/Grade";
import type { LessonType } from "@/core/enums/LessonType";
import type { ReviewPriority } from "@/core/enums/ReviewPriority";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { Vocabulary } from "@/database/models/completeTerms";
import type { AutoArchiveSettings } from "@/database/schedulers/ArchiveDecider";

/** The terms that a game or lesson takes. */
export interface TermChoice {
  setId: string;
  /** Absent: all word books. */
  selectedCategoryNames?: readonly string[];
  /** Absent: active and starred terms. */
  vocabularyStatus?: VocabularyStatus;
}

/** The payload of `..__FETCH_VOCABULARY` of a skill. */
export interface LessonRequest extends TermChoice {
  /** The hours that level 1 waits. */
  initialInterval: number;
  limit: number;
  reviewPriority: ReviewPriority;
}

/** The payload of `..__FETCH_DUE_AND_NEW_COUNTS` of a skill. */
export interface CountsRequest {
  setId: string;
  initialInterval: number;
  /** Absent: all word books. */
  categoryNames?: readonly string[];
}

/** What a result is computed from. */
export type PlayedTerm = Pick<
  Vocabulary,
  | "vocabularyId"
  | "vocabularyStatus"
  | "level"
  | "lastLearnedAt"
  | "writing"
  | "speaking"
  | "challengePoint"
  | "reviewedCount"
>;

/** The payload of `..__SAVE_RESULT` of a skill. */
export interface SaveReviewsRequest {
  setId: string;
  /** The terms by id, as they were before the play, also when corrected grades are saved afterwards. */
  vocabularyList: ReadonlyMap<string, PlayedTerm>;
  gradeList: ReadonlyMap<string, Grade>;
  autoArchiveSettings: AutoArchiveSettings;
  /** The hours that level 1 waits. With it, good grades leave terms that are not due as they are. */
  initialInterval?: number;
  /** False for corrected grades, and for those of a play that goes on: a lesson is counted once. */
  recordLessonResult: boolean;
  /** When the grades were given; absent: now. */
  gradedAt?: Date;
  /**
   * The play has not graded these terms before. They count from what is stored now: another device may have reviewed
   * them since the play began.
   */
  isFirstGrade?: boolean;
  /** The grades are stored already, and only count for the lesson. */
  isStored?: boolean;
}

/** What first grades have counted from, for corrected ones to start there too. */
export interface SavedReviews {
  terms: (Pick<PlayedTerm, "vocabularyId"> & Partial<PlayedTerm>)[];
}

export interface ReviewCounts {
  dueCount: number;
  newCount: number;
}

/** Lists one payload under an action of each skill, named by what stands before and after the skill's name. */
export type ForEachSkill<Before extends string, After extends string, Payload> = Record<
  `${Before}${LessonType}${After}`,
  Payload
>;

type SkillPayloads = ForEachSkill<"", "__FETCH_VOCABULARY", LessonRequest> &
  ForEachSkill<"", "__FETCHING_VOCABULARY" | "__FETCH_VOCABULARY_FAILED", { setId: string }> &
  ForEachSkill<"", "__FETCH_VOCABULARY_SUCCEEDED", { setId: string; vocabularyList: Vocabulary[] }> &
  ForEachSkill<"", "__FETCH_DUE_AND_NEW_COUNTS", CountsRequest> &
  ForEachSkill<"", "__FETCH_DUE_AND_NEW_COUNTS_SUCCEEDED", ReviewCounts> &
  ForEachSkill<"", "__SAVE_RESULT", SaveReviewsRequest> &
  ForEachSkill<"", "__SAVE_RESULT_SUCCEEDED", SavedReviews | null>;

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads extends SkillPayloads {}
}
