/*
 * Builds the grade sheet for one type of lesson from the parts that `lessonTypeTable` names for
 * it. The sheet and the delegate that saves its results are given the same `vocabularyList` and
 * `grades` objects, so both work on one state.
 */
import type { ObservableMap } from "mobx";
import type { EventBus } from "@/core/events/EventBus";
import type { RootStores } from "@/core/store/RootStores";
import type { GradeList } from "@/exercises/play/ObservableGradeListState";
import { type LessonTypeName, lessonTypeTable } from "@/exercises/skills/lessonTypeTable";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { GradeSheet } from "./GradeSheet";
import type { NextReviewData } from "./NextReviewData";
import { ReviewGradeDataDelegate } from "./ReviewGradeDataDelegate";

/** Fills `nextReviews` for all terms that have a grade. */
export function createGradeSheet(
  { eventBus, rootStore }: { eventBus: EventBus; rootStore: Pick<RootStores, "setStore" | "userStore"> },
  lessonType: LessonTypeName,
  initialInterval: number,
  vocabularyList: ReadonlyMap<string, SavedTerm>,
  grades: GradeList,
  nextReviews: ObservableMap<string, NextReviewData>,
): GradeSheet {
  const { setStore, userStore } = rootStore;
  const { Scheduler, maxLevel, SaveResultDelegate } = lessonTypeTable[lessonType];
  // The review delegate asks for its settings through a getter. Here that getter gives the
  // `initialInterval` of this call each time, so a later change of the learner's settings doesn't
  // reach the sheet.
  return new GradeSheet(
    vocabularyList,
    grades,
    nextReviews,
    new ReviewGradeDataDelegate(
      maxLevel,
      new Scheduler(),
      { getCurrentSettings: () => ({ initialInterval }) },
      userStore,
    ),
    new SaveResultDelegate(eventBus, setStore, vocabularyList, grades, userStore),
  );
}
