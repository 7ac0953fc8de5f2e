import { compareStructural } from "mobx";
import { KeyStorage } from "@/core/names/KeyStorage";
import type { SagaServices } from "@/core/saga/SagaServices";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { createTurns } from "@/core/utils/createTurns";
import { isRecord } from "@/core/utils/isRecord";
import { reportFailure } from "@/core/utils/reportFailure";
import { mergeProgress } from "@/database/sync/mergeProgress";
import type { DatabaseHandle } from "@/platform/database/types";
import type { CourseProgressRecord, UnitProgress } from "@/state/course/CourseProgressRecord";
import { CourseProgressApi, type LearnerSummary } from "../service/CourseProgressApi";

const LIMIT = 5;
const getKey = (userId: string) => `${KeyStorage.COURSE_LEARNED}_${userId}`;

/** The courses that a learner studied lately. */
const learnedCourses = {
  read: async (userId: string): Promise<readonly string[]> =>
    (await KeyValueStorage.getObject<string[]>(getKey(userId))) ?? [],

  async add(userId: string, courseId: string): Promise<void> {
    const ids = await learnedCourses.read(userId);
    const all = ids.includes(courseId) ? ids : [courseId, ...ids];
    await KeyValueStorage.saveObj(getKey(userId), all.slice(0, LIMIT));
  },
};

/** The units of a progress record, which lie in it beside facts of the whole course. */
export const getUnitProgress = (record: CourseProgressRecord): [unitId: string, unit: UnitProgress][] =>
  Object.entries(record).flatMap(([unitId, value]) =>
    isRecord(value) && isRecord(value.lessonProgress) ? [[unitId, value as unknown as UnitProgress]] : [],
  );

interface CourseOfUser {
  courseId: string | number;
  userId: string;
}

type Listener = (record: CourseProgressRecord) => void;

/** Keeps what a learner has done of courses, on the device and on the course service. */
export class ProgressKeeper {
  private readonly userDb: DatabaseHandle;
  /** Two queues: a slow service must not keep a finished lesson from the device. */
  private readonly changeInTurn = createTurns();
  private readonly sendInTurn = createTurns();

  constructor(private readonly services: Pick<SagaServices, "database" | "models">) {
    this.userDb = services.database.getDb("user");
  }

  /**
   * The device comes first, and `onStored` hears of it: what cannot be sent now goes with the next fetch or sign-in.
   * @param courseProgress what the caller knows of the course, which may be less than the device or the service do
   */
  async save(
    { courseId, userId, courseProgress }: CourseOfUser & { courseProgress: CourseProgressRecord },
    addResult: Listener,
    onStored: Listener,
  ): Promise<CourseProgressRecord> {
    const id = String(courseId);
    const stored = await this.change(id, (known) => {
      const record = copy(mergeProgress(courseProgress, known));
      addResult(record);
      return record;
    });
    onStored(stored);
    await this.send(id);
    await learnedCourses
      .add(userId, id)
      .catch((failure) => reportFailure(failure, "Recently learned courses"));
    // Another lesson may have been saved while this one was on its way.
    return this.change(id, (known) => known);
  }

  /** `onStored` hears of the device's copy before the service has answered. */
  async fetch(courseId: string | number, onStored: Listener): Promise<CourseProgressRecord> {
    const id = String(courseId);
    const local = await this.changeInTurn(() => this.read(id));
    if (local) onStored(local);
    const { record, isAhead } = await this.pull(id, await this.getToken());
    if (isAhead) this.send(id).catch((failure) => reportFailure(failure, "Sending course progress"));
    return record;
  }

  async fetchSummary(): Promise<LearnerSummary> {
    // The service knows what it has been sent.
    await this.sendInTurn(async () => {});
    const token = await this.getToken();
    // The service's own counts take in lessons that were only begun, or skipped by a test.
    const [{ sortedCourse }, records] = await Promise.all([
      CourseProgressApi.getCourseProgressByUserId({ token }),
      CourseProgressApi.getAllCourseProgressByUserId({ token }),
    ]);
    // The device may hold lessons that could not be sent yet.
    for (const { courseId, dataValue } of await this.model.getAllCourseProgress(this.userDb))
      records.set(courseId, mergeProgress(records.get(courseId) ?? {}, parse(dataValue) ?? {}));
    const counts = [...records].map(([courseId, record]) => [courseId, countFinished(record)]);
    const passedExams = [...records].flatMap(([courseId, { finishedShortCut = [] }]) =>
      finishedShortCut.some(({ isFinalExam }) => isFinalExam) ? courseId : [],
    );
    return { sortedCourse, courseProgress: Object.fromEntries(counts), passedExams };
  }

  /** Takes the service's copy into the device's, and tells whether the service lacks something. */
  private async pull(courseId: string, token: string) {
    const remote = (await CourseProgressApi.getCourseProgressByIdQuery({ courseId, token })) ?? {};
    const record = await this.change(courseId, (known) => mergeProgress(remote, known));
    return { record, isAhead: !compareStructural(record, remote) };
  }

  /** The service stores a record whole, so nothing is sent unless its copy has just been read. */
  private send(courseId: string): Promise<void> {
    return this.sendInTurn(async () => {
      const token = await this.getToken();
      const { record, isAhead } = await this.pull(courseId, token);
      if (isAhead) await CourseProgressApi.updateCourseProgress({ token, courseId, unitProgress: record });
    });
  }

  private change(
    courseId: string,
    getChanged: (known: CourseProgressRecord) => CourseProgressRecord,
  ): Promise<CourseProgressRecord> {
    return this.changeInTurn(async () => {
      const known = (await this.read(courseId)) ?? {};
      const changed = getChanged(known);
      if (!compareStructural(changed, known)) await this.write(courseId, changed);
      return changed;
    });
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

const copy = (record: CourseProgressRecord): CourseProgressRecord => JSON.parse(JSON.stringify(record));

const countFinished = (record: CourseProgressRecord): number =>
  getUnitProgress(record)
    .flatMap(([, { lessonProgress }]) => Object.values(lessonProgress))
    .filter((lesson) => lesson?.isFinish).length;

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
