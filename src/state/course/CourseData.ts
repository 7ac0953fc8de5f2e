import type { CourseShowcase } from "../content/CourseShowcase";
import type { CourseLesson } from "../content/ObservableUnitCourse";

export interface CourseUnit {
  id: number;
  title: string;
  oriTitle?: string;
  image?: string;
  created_at?: string;
  updated_at?: string;
  lessonOrder: number[];
  lessonList: CourseLesson[];
  independent?: boolean;
  practiceVideo?: string;
}

/** A course with all its units and lessons. */
export interface CourseData {
  course: CourseShowcase;
  units: CourseUnit[];
}

/** What was downloaded of courses, by id. */
export interface SavedCourse {
  course: Record<string, CourseShowcase>;
  unit: Record<string, CourseUnit>;
  lesson: Record<string, CourseLesson>;
}
