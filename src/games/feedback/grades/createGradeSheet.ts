/*
 * Builds the grade sheet for one skill of a play. The kind of lesson picks a row of the table, and
 * that row gives the scheduler, the highest level and the class that stores the results. The
 * caller keeps ownership of both maps: the grades are read from one and the next reviews go into
 * the other, so a screen that observes them sees what the sheet does.
 */
import type { ObservableMap } from "mobx";
import type { EventBus } from "@/core/events/EventBus";
import type { RootStores } from "@/core/store/RootStores";
import type { FeedbackList } from "@/exercises/play/ObservableFeedbackListState";
import { type LessonType, lessonTypeTable } from "@/exercises/skills/lessonTypeTable";
import { AutoArchiveSettingsDelegate } from "@/state/settings/AutoArchiveSettingsDelegate";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { GradeSheet } from "./GradeSheet";
import type { NextReviewData } from "./NextReviewData";
import { ReviewFeedbackDataDelegate } from "./ReviewFeedbackDataDelegate";

/** Fills `nextReviews` for all terms that have a grade. */
export function createGradeSheet(
  { eventBus, rootStore }: { eventBus: EventBus; rootStore: Pick<RootStores, "setStore" | "userStore"> },
  lessonType: LessonType,
  initialInterval: number,
  vocabularyList: ReadonlyMap<string, SavedTerm>,
  grades: FeedbackList,
  nextReviews: ObservableMap<string, NextReviewData>,
): GradeSheet {
  const { setStore, userStore } = rootStore;
  // The three come from one row, so levels are never counted by one skill's scheduler and stored
  // by another's delegate.
  const { Scheduler, maxLevel, SaveResultDelegate } = lessonTypeTable[lessonType];
  // One instance serves both the forecast and the saving, so both go by the same archive settings.
  const autoArchive = new AutoArchiveSettingsDelegate(userStore);
  // The interval is fixed for the life of the sheet: an `initialInterval` of 4 is answered with 4
  // at every call, whatever the learner's settings say by then.
  return new GradeSheet(
    vocabularyList,
    grades,
    nextReviews,
    new ReviewFeedbackDataDelegate(
      maxLevel,
      new Scheduler(),
      { getCurrentSettings: () => ({ initialInterval }) },
      autoArchive,
    ),
    new SaveResultDelegate(eventBus, setStore, vocabularyList, grades, autoArchive),
  );
}
