import type { SagaServices } from "@/core/saga/SagaServices";
import { reportFailure } from "@/core/utils/reportFailure";
import type { CourseData } from "@/state/course/CourseData";
import { courseAnswers, formatDataCourse } from "../service/courseAnswers";
import type { IOStorageFacade } from "../service/IOStorageFacade";

interface KeptCourse {
  data: CourseData;
  /** The address whose content file the device holds; empty when only the last answer is left. */
  path: string;
}

/** What the device holds of each course: the address of its content, the content itself and the last answer. */
export class CourseCache {
  constructor(
    private readonly services: Pick<SagaServices, "database" | "models">,
    private readonly courseFiles: IOStorageFacade,
  ) {}

  /** A damaged copy counts as none: the course is then fetched anew. */
  async read(courseId: string): Promise<KeptCourse | undefined> {
    const { model, sharedDb } = this;
    const path = await model.getCoursePath(sharedDb, courseId);
    const addPath = ({ course, units }: CourseData): CourseData => ({
      course: { ...course, relation_url: course.relation_url ?? path },
      units,
    });
    const file = path ? await tryTo(() => this.courseFiles.readFile(path, courseAnswers.content)) : undefined;
    if (path && file) return { data: addPath(file), path };
    const text = await model.getCourseInfo(sharedDb, courseId);
    const data = text ? await tryTo(async () => formatDataCourse(JSON.parse(text))) : undefined;
    return data && { data: addPath(data), path: "" };
  }

  async write(data: CourseData): Promise<void> {
    const { id, relation_url } = data.course;
    const before = relation_url ? await this.model.getCoursePath(this.sharedDb, String(id)) : undefined;
    await this.sharedDb.transaction((transaction) => {
      if (relation_url) this.model.upsertCoursePath(transaction, String(id), relation_url);
      this.model.upsertCourseInfo(transaction, String(id), JSON.stringify(data));
    });
    // Each version of a course has a file of its own.
    if (before && before !== relation_url) await tryTo(() => this.courseFiles.delete(before));
  }

  /** The addresses of the courses' content, in the order of the ids; nothing where none is known. */
  getPaths(courseIds: readonly (string | number)[]): Promise<(string | undefined)[]> {
    return this.model.getCoursePathByIds(this.sharedDb, courseIds);
  }

  private get model() {
    return this.services.models.cacheCourseModel;
  }

  private get sharedDb() {
    return this.services.database.getDb("shared");
  }
}

async function tryTo<Result>(work: () => Promise<Result>): Promise<Result | undefined> {
  try {
    return await work();
  } catch (failure) {
    reportFailure(failure, "Course cache");
    return undefined;
  }
}
