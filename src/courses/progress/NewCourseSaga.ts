/*
 * Answers the bus requests for course progress and lesson reviews, and declares the payloads of
 * their actions. `run` joins two groups of handlers, one working through a `ProgressKeeper` and
 * the other through `LessonReviews`. Saving or fetching a course can report twice: the device's
 * copy is announced first, and the handler's return value follows once the service has been dealt
 * with. The handlers keep nothing between requests, so the order of work on a record rests with
 * the keeper.
 */
import { ActionType } from "@/core/actions/ActionType";
import type { Config } from "@/core/config/config";
import type { Env } from "@/core/config/env";
import type { Grade } from "@/core/enums/Grade";
import type { Answer } from "@/core/saga/Answer";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import type { SagaServices } from "@/core/saga/SagaServices";
import { serve } from "@/core/saga/serve";
import type { CourseProgressRecord } from "@/state/course/CourseProgressRecord";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { type LessonKey, LessonReviews } from "../review/LessonReviews";
import type { LearnerSummary } from "../service/CourseProgressApi";
import { addLessonResult, type CourseLessonResult } from "./addLessonResult";
import { addShortCut, type PassedShortCut } from "./addShortCut";
import { ProgressKeeper } from "./ProgressKeeper";

/**
 * Declaration merging adds these entries to the shared interface, which ties each action to its
 * payload type. They leave nothing behind at run time.
 */
declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.COURSE_GAME__PROGRESS_SAVE]: SaveRequest<CourseLessonResult>;
    [ActionType.COURSE_GAME__PROGRESS_SAVE_SUCCEEDED]: CourseProgressAnswer;
    [ActionType.COURSE_GAME__PROGRESS_MULTIPLE_SAVE]: SaveRequest<PassedShortCut>;
    [ActionType.COURSE_GAME__PROGRESS_MULTIPLE_SAVE_SUCCEEDED]: CourseProgressAnswer;
    [ActionType.COURSE_GAME__PROGRESS_FETCH]: CourseOfUser;
    /**
     * The device's copy has the shape of the final answers, so a listener can take either in the
     * same way.
     */
    [ActionType.COURSE_GAME__PROGRESS_LOCAL_FETCH_SUCCEEDED]: CourseProgressAnswer;
    [ActionType.COURSE_GAME__PROGRESS_FETCH_SUCCEEDED]: CourseProgressAnswer;
    [ActionType.COURSE_GAME__PROGRESS_BY_USER_ID_FETCH]: { userId: string };
    [ActionType.COURSE_GAME__PROGRESS_BY_USER_ID_FETCH_SUCCEEDED]: LearnerSummary;
    [ActionType.COURSE__REVIEW_GET_BY_ID]: ReviewRequest;
    /**
     * `vocabulary` may be null here, while the answer to `COURSE__REVIEW_ADD_BY_ID` has to carry a
     * term.
     */
    [ActionType.COURSE__REVIEW_GET_BY_ID_SUCCEEDED]: { vocabulary: SavedTerm | null; overDue: boolean };
    [ActionType.COURSE__REVIEW_ADD_BY_ID]: LessonKey & { grade: Grade };
    [ActionType.COURSE__REVIEW_ADD_BY_ID_SUCCEEDED]: { vocabulary: SavedTerm; gradeResult: Grade };
  }
}

interface CourseProgressAnswer {
  courseProgress: CourseProgressRecord;
  courseId: string | number;
}

interface CourseOfUser {
  courseId: string | number;
  userId: string;
}

/** `courseProgress` is the record as the caller holds it. It is joined with the other copies. */
type SaveRequest<Result> = Result & CourseOfUser & { courseProgress: CourseProgressRecord };

interface ReviewRequest extends LessonKey {
  /**
   * The first interval comes with each request, unlike `maxLevel`, which `run` takes from the
   * config.
   */
  initialInterval: number;
  selectedCategoryNames?: readonly string[];
}

/** Keeps the learner's progress in courses, and a review term for each lesson. */
export class NewCourseSaga extends ProtectedSaga {
  private readonly progress: ProgressKeeper;
  private readonly reviews: LessonReviews;

  /**
   * The handlers must share one keeper: its queues belong to the instance, so two keepers could
   * overwrite each other's changes to the same record.
   */
  constructor(services: SagaServices) {
    super();
    this.progress = new ProgressKeeper(services);
    this.reviews = new LessonReviews(services);
  }

  run(_env: Env, { spacedRepetition: { maxLevel } }: Config) {
    return [...this.serveProgress(), ...this.serveReviews(maxLevel)];
  }

  private serveProgress() {
    const { progress } = this;
    // The course store takes the device's copy at once, whatever the service does.
    const announce = (answer: Answer, courseId: string | number) => (courseProgress: CourseProgressRecord) =>
      answer.put(ActionType.COURSE_GAME__PROGRESS_LOCAL_FETCH_SUCCEEDED, { courseProgress, courseId });
    // Builds a handler for either kind of result: `save(addLessonResult)` for one lesson,
    // `save(addShortCut)` for a passed test. Storing, announcing and sending are the same for
    // both, and only the way the result enters the record differs.
    const save =
      <Result>(add: (record: CourseProgressRecord, result: Result) => void) =>
      async (request: SaveRequest<Result>, answer: Answer): Promise<CourseProgressAnswer> => {
        const { courseId } = request;
        // The request holds the result's fields beside the course and user, so it can be passed
        // whole as the result. `add` returns nothing and has to change the record in place, which
        // is harmless because the keeper hands it a fresh copy.
        const addResult = (record: CourseProgressRecord) => add(record, request);
        // If sending fails, this rejects although the result is already on the device and
        // announced. A failed save therefore does not mean a lost lesson, and the next fetch tries
        // to send it again.
        return {
          courseId,
          courseProgress: await progress.save(request, addResult, announce(answer, courseId)),
        };
      };
    // The keeper puts what touches one record in order.
    return [
      serve(
        {
          request: ActionType.COURSE_GAME__PROGRESS_SAVE,
          progress: ActionType.COURSE_GAME__PROGRESS_SAVING,
          policy: "parallel",
        },
        save(addLessonResult),
      ),
      serve(
        {
          request: ActionType.COURSE_GAME__PROGRESS_MULTIPLE_SAVE,
          progress: ActionType.COURSE_GAME__PROGRESS_MULTIPLE_SAVING,
          failed: ActionType.COURSE_GAME__PROGRESS_MULTIPLE_FETCH_FAILED,
          policy: "parallel",
        },
        save(addShortCut),
      ),
      serve(
        {
          request: ActionType.COURSE_GAME__PROGRESS_FETCH,
          progress: ActionType.COURSE_GAME__PROGRESS_FETCHING,
          policy: "parallel",
        },
        async ({ courseId }, answer) => ({
          courseId,
          courseProgress: await progress.fetch(courseId, announce(answer, courseId)),
        }),
      ),
      serve(
        {
          request: ActionType.COURSE_GAME__PROGRESS_BY_USER_ID_FETCH,
          progress: ActionType.COURSE_GAME__PROGRESS_BY_USER_ID_FETCHING,
        },
        () => progress.fetchSummary(),
      ),
    ];
  }

  /**
   * Both handlers take their own fields out of the request and pass the rest on as the lesson's
   * key. A field added to a request must be taken out in the same way, or it becomes part of that
   * key. The grade returns in the answer just as it was sent.
   */
  private serveReviews(maxLevel: number) {
    const { reviews } = this;
    return [
      serve(
        {
          request: ActionType.COURSE__REVIEW_GET_BY_ID,
          progress: ActionType.COURSE__REVIEW_GETTING_BY_ID,
          policy: "parallel",
        },
        ({ initialInterval, selectedCategoryNames, ...lesson }) =>
          reviews.get(lesson, { initialInterval, maxLevel }, selectedCategoryNames),
      ),
      serve(
        {
          request: ActionType.COURSE__REVIEW_ADD_BY_ID,
          progress: ActionType.COURSE__REVIEW_ADDING_BY_ID,
        },
        async ({ grade, ...lesson }) => ({
          vocabulary: await reviews.add(lesson),
          gradeResult: grade,
        }),
      ),
    ];
  }
}
