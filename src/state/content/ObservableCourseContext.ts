import { observableRecordOf } from "../observableRecordOf";

/** A word that a course teaches. */
export class ObservableCourseContext extends observableRecordOf<{
  _id: string;
  word: string;
  definition: string;
  lastUpdated: string;
  dateCreated: string;
}>() {}
