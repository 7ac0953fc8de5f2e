/*
 * Groups what a catalogue view is handed: the tab's model, its delegate, the course store and the
 * list margin.
 */
import type { ObservableCourseStore } from "@/state/course/ObservableCourseStore";
import type { CourseAllScreenDelegate, ObservableCourseAllScreen } from "./CourseAllScreenDelegate";

export interface CatalogueProps {
  observableScreen: ObservableCourseAllScreen;
  screenDelegate: CourseAllScreenDelegate;
  courseStore: ObservableCourseStore;
  margin: number;
}
