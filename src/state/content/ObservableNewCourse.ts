import { recordOf } from "../recordOf";
import type { CourseFields, CourseGroup } from "./CourseShowcase";

export interface CourseGroupWithTest extends CourseGroup {
  questions: CourseGroup["shortcuts"];
}

/** A group as a section of the course view, whose rows are the units in `data`. */
interface CourseSection extends Omit<CourseGroupWithTest, "unitsOrder"> {
  data: (number | "loading")[];
  indexGroup: number;
}

interface Fields extends CourseFields<CourseGroupWithTest> {
  _id: number;
  lastUpdated?: string;
  dateCreated?: string;
  data: CourseSection[];
}

/** A course of the catalogue. */
export class ObservableNewCourse extends recordOf<Fields>() {
  toRawOri(): Fields {
    return { ...this };
  }

  /** With the keys of the server, as other screens and the cache take it. */
  toRaw() {
    const { _id, lastUpdated, dateCreated, ...fields } = this.toRawOri();
    return { ...fields, id: _id, updated_at: lastUpdated, created_at: dateCreated };
  }
}
