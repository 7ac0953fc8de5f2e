import { recordOf } from "../recordOf";

export interface CourseLesson {
  id: number;
  name: string;
  /** Where its questions are. */
  path: string;
  /** The ids, joined with commas, of the words that it takes from the course. */
  context?: string;
  /** The words of its own. */
  contexts?: unknown[];
  hideIds?: string;
}

interface Fields {
  _id: number;
  title: string;
  /** As the author wrote it, where `title` is translated. */
  oriTitle?: string;
  lastUpdated?: string;
  dateCreated?: string;
  image?: string;
  /** The ids of the lessons. */
  lessonOrder: number[];
  lessonList: CourseLesson[];
  /** The unit can be taken without those before it. */
  independent?: boolean;
  /** Counted from 1, as learners see it. */
  index: number;
  practiceVideo?: string;
}

export class ObservableUnitCourse extends recordOf<Fields>() {
  /** @param fields `index` is here the position in the course, counted from 0. */
  constructor(fields: Fields) {
    super({ ...fields, index: fields.index + 1 });
  }

  toRaw() {
    const { _id, title, oriTitle, lastUpdated, dateCreated, ...fields }: Fields = this;
    return { ...fields, id: _id, name: title, updated_at: lastUpdated, created_at: dateCreated };
  }
}
