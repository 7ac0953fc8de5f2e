import type { CourseRecord } from "../content/CourseRecord";
import type { CourseLesson } from "../content/ObservableUnitCourse";

export interface CourseUnitRecord {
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
  course: CourseRecord;
  units: CourseUnitRecord[];
}

/** What was downloaded of courses, by id. */
export interface SavedCourse {
  course: Record<string, CourseRecord>;
  unit: Record<string, CourseUnitRecord>;
  lesson: Record<string, CourseLesson>;
}
