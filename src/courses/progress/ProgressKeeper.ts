import type { SagaServices } from "@/core/saga/SagaServices";
import { isRecord } from "@/core/utils/isRecord";
import { reportFailure } from "@/core/utils/reportFailure";
import type { DatabaseHandle } from "@/platform/database/types";
import type { CourseProgressRecord } from "@/state/course/CourseProgressRecord";
import { CourseProgressApi, type LearnerSummary } from "../service/CourseProgressApi";
import { getUnitProgress } from "./getUnitProgress";
import { learnedCourses } from "./learnedCourses";
import { mergeProgress } from "./mergeProgress";
import { reconcileProgress } from "./reconcileProgress";

interface CourseOfUser {
  courseId: string | number;
  userId: string;
}

/** Keeps what a learner has done of courses, on the device and on the course service. */
export class ProgressKeeper {
  private readonly userDb: DatabaseHandle;

  constructor(private readonly services: Pick<SagaServices, "database" | "models">) {
    this.userDb = services.database.getDb("user");
  }

  /** The device comes first: what is learned without the network is sent with the next fetch or sign-in. */
  async save({ courseId, userId }: CourseOfUser, record: CourseProgressRecord): Promise<void> {
    const id = String(courseId);
    const stored = await this.read(id);
    await this.write(id, stored ? mergeProgress(stored, record) : record);
    const token = await this.getToken();
    await CourseProgressApi.updateCourseProgress({ token, courseId: id, unitProgress: record });
    await learnedCourses
      .add(userId, id)
      .catch((failure) => reportFailure(failure, "Recently learned courses"));
  }

  /** `onStored` hears of the device's copy before the service has answered. */
  async fetch(
    courseId: string | number,
    onStored: (record: CourseProgressRecord) => void,
  ): Promise<CourseProgressRecord> {
    const id = String(courseId);
    const local = await this.read(id);
    if (local) onStored(local);
    const token = await this.getToken();
    const remote = await CourseProgressApi.getCourseProgressByIdQuery({ courseId: id, token });
    const { answer, store, send } = reconcileProgress(local, remote);
    if (store) await this.write(id, store);
    if (send) {
      CourseProgressApi.updateCourseProgress({ token, courseId: id, unitProgress: send }).catch((failure) =>
        reportFailure(failure, "Sending course progress"),
      );
    }
    return answer;
  }

  async fetchSummary(): Promise<LearnerSummary> {
    const token = await this.getToken();
    const summary = await CourseProgressApi.getCourseProgressByUserId({ token });
    const isCounted = Object.keys(summary?.courseProgress ?? {}).length > 0;
    return { ...summary, courseProgress: isCounted ? summary?.courseProgress : await this.countLessons() };
  }

  private async countLessons(): Promise<Record<string, number>> {
    const rows = await this.model.getAllCourseProgress(this.userDb);
    const counts = rows.map(({ courseId, dataValue }) => {
      const units = getUnitProgress(parse(dataValue) ?? {});
      const lessons = units.flatMap(([, { lessonProgress }]) => Object.keys(lessonProgress));
      return [courseId, lessons.length] as const;
    });
    return Object.fromEntries(counts.filter(([, count]) => count > 0));
  }

  private async read(courseId: string): Promise<CourseProgressRecord | undefined> {
    const row = await this.model.getCourseProgress(this.userDb, courseId);
    return row && parse(row.dataValue);
  }

  private write(courseId: string, record: CourseProgressRecord): Promise<unknown> {
    const text = JSON.stringify(record);
    return this.userDb.transaction((transaction) =>
      this.model.upsertCourseProgress(transaction, courseId, text),
    );
  }

  private get model() {
    return this.services.models.cacheCourseModel;
  }

  private async getToken(): Promise<string> {
    const { database, models } = this.services;
    return (await models.sessionModel.getAccessToken(database.getDb("shared"))) ?? "";
  }
}

/** A row that cannot be read counts as none, and hides no other. */
function parse(text: string): CourseProgressRecord | undefined {
  try {
    const record: unknown = JSON.parse(text);
    return isRecord(record) ? (record as CourseProgressRecord) : undefined;
  } catch (failure) {
    reportFailure(failure, "Stored course progress");
    return undefined;
  }
}
