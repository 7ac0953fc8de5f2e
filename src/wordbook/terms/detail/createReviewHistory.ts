/*
 * Collects what the review history shows about a term: for three skills, when it is due next, when
 * it was last reviewed and how often. The due times come from one scheduler per skill, given that
 * skill's interval from the set; the rest is read from the term. The result is a plain object
 * worked out at the time of the call, so it doesn't follow later reviews.
 */
import { config } from "@/core/config/config";
import type { SkillScheduler } from "@/database/schedulers/SkillScheduler";
import { SpacedRepetitionScheduler } from "@/database/schedulers/SpacedRepetitionScheduler";
import { SpeakingScheduler } from "@/database/schedulers/SpeakingScheduler";
import { WritingScheduler } from "@/database/schedulers/WritingScheduler";
import { getInitialIntervals } from "@/state/set/getInitialIntervals";
import type { ObservableSet } from "@/state/set/ObservableSet";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import { termStrings } from "../termStrings";

const { maxLevel } = config.spacedRepetition;
/**
 * Created once and shared by all calls; the term and the interval are passed in anew each time.
 */
const schedulers = {
  listening: new SpacedRepetitionScheduler(),
  writing: new WritingScheduler(),
  speaking: new SpeakingScheduler(),
};

/** When a term was reviewed with each skill, and when it is due again. */
export function createReviewHistory(vocabulary: ObservableVocabulary, set: ObservableSet | undefined) {
  const intervals = getInitialIntervals(set);
  const getNext = (scheduler: SkillScheduler, interval: number) => {
    const time = scheduler.getReviewTimeFromNow(interval, vocabulary, maxLevel);
    // "done" and "now" are markers and are swapped for words to show; any other result is passed
    // on as it is.
    return time === "done" ? termStrings.mastered : time === "now" ? termStrings.now : time;
  };
  // `||` puts "never" in place of an empty text too, while `??` keeps a count of 0. Listening is
  // read from the term itself, writing and speaking counts from parts that may be missing, which
  // then count as 0.
  return {
    nextTimeSpacedRepetitionReviewTime: getNext(schedulers.listening, intervals.SPACED_REPETITION),
    nextTimeWritingReviewTime: getNext(schedulers.writing, intervals.WRITING),
    nextTimeSpeakingReviewTime: getNext(schedulers.speaking, intervals.SPEAKING),
    spacedRepetitionLastTime: vocabulary.lastLearnedFromNow || termStrings.never,
    writingLastTime: vocabulary.lastWritingFromNow || termStrings.never,
    speakingLastTime: vocabulary.lastSpokenFromNow || termStrings.never,
    reviewedCount: vocabulary.reviewedCount ?? 0,
    writingReviewedCount: vocabulary.writing?.reviewedCount ?? 0,
    speakingReviewedCount: vocabulary.speaking?.reviewedCount ?? 0,
  };
}
