/*
 * Turns review terms back into the lessons they stand for. It builds the review id of each lesson
 * in the course and looks the terms up by that id, so ids are never taken apart.
 */
import { makeCourseLessonReviewId } from "@/core/text/makeCourseReviewIds";
import type { CourseLesson, ObservableUnitCourse } from "@/state/content/ObservableUnitCourse";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";

export interface ReviewedLesson {
  term: ObservableVocabulary;
  unit: ObservableUnitCourse;
  lesson: CourseLesson;
}

/** Finds the lessons that review terms stand for. A lesson that the course no longer has is left out. */
export function findReviewedLessons(
  terms: readonly ObservableVocabulary[],
  courseId: string | number | undefined,
  units: readonly ObservableUnitCourse[],
): ReviewedLesson[] {
  // Indexing the lessons once keeps the search to one pass over lessons and one over terms.
  const lessons = new Map(
    units.flatMap((unit) =>
      unit.lessonList.map((lesson) => {
        // Numeric and text ids must give the same key, hence `String`: course 101 and course "101"
        // lead to one id.
        const id = makeCourseLessonReviewId(String(courseId), String(unit._id), String(lesson.id));
        return [id, { unit, lesson }] as const;
      }),
    ),
  );
  // The result keeps the order of the terms, not that of the course. A term without a match adds
  // an empty array, which `flatMap` drops.
  return terms.flatMap((term) => {
    const found = lessons.get(term.vocabularyId);
    return found ? [{ term, ...found }] : [];
  });
}
