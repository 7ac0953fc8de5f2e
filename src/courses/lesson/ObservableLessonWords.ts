import { observable, observableRef } from "mobx";
import { ObservableActiveBookState } from "@/dictionary/translate/ObservableActiveBookState";
import type { CourseContext } from "../records/CourseContext";

/** The words of a lesson, and the word book that takes them. */
export class ObservableLessonWords {
  /** The words of the course; nothing until they have come. */
  @observableRef accessor contexts: readonly CourseContext[] | undefined;
  @observable accessor isLoadingAddAll = false;
  readonly activeBook = new ObservableActiveBookState();
}
