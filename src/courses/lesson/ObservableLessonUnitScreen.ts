import { observable, observableRef } from "mobx";
import { ObservableActiveBookState } from "@/dictionary/translate/ObservableActiveBookState";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { CourseContext } from "../records/CourseContext";

export class ObservableLessonUnitScreen extends ObservableScreen {
  /** The words of the course; nothing until they have come. */
  @observableRef accessor contexts: readonly CourseContext[] | undefined;
  @observable accessor isLoadingAddAll = false;
  readonly activeBook = new ObservableActiveBookState();
}
