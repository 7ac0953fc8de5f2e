/*
 * Answers three requests about the lessons of a course by asking the spaced repetition model for a
 * count, the next lesson or a total by level. Each handler separates its own extras from the
 * course fields, has toFilter turn these into a query filter, and returns the payload that the
 * matching SUCCEEDED action declares. The handlers share no changing state, so requests may
 * overlap.
 */
import { ActionType } from "@/core/actions/ActionType";
import type { Config } from "@/core/config/config";
import type { Env } from "@/core/config/env";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import type { SagaServices } from "@/core/saga/SagaServices";
import { serve } from "@/core/saga/serve";
import type { Vocabulary } from "@/database/models/completeTerms";
import type { SpacedRepetitionModel } from "@/database/models/SpacedRepetitionModel";
import type { DatabaseHandle } from "@/platform/database/types";

/** A course keeps a term for each lesson to review, all of them in one set and category. */
interface CourseRequest {
  setId: string;
  selectedCategoryNames?: readonly string[];
}

interface DueRequest extends CourseRequest {
  initialInterval: number;
}

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.SPACED_REPETITION__FETCH_DUE_LESSON_TOTAL]: DueRequest & {
      /**
       * An empty list restricts nothing, just like a missing one.
       */
      vocabularyArr?: readonly string[];
    };
    [ActionType.SPACED_REPETITION__FETCH_DUE_LESSON_TOTAL_SUCCEEDED]: { dueCount: number };
    [ActionType.SPACED_REPETITION__FETCH_DUE_LESSON_NEXT]: DueRequest & {
      /**
       * The lesson to pass over, even when it is due itself.
       */
      exceptId: string;
      ids?: readonly string[];
    };
    /**
     * Undefined when no other lesson within the ids is due.
     */
    [ActionType.SPACED_REPETITION__FETCH_DUE_LESSON_NEXT_SUCCEEDED]: { vocabulary: Vocabulary | undefined };
    [ActionType.SPACED_REPETITION__FETCH_DUE_LESSON_BY_LEVEL_TOTAL]: CourseRequest & { level: number };
    [ActionType.SPACED_REPETITION__FETCH_DUE_LESSON_BY_LEVEL_TOTAL_SUCCEEDED]: { total: number };
  }
}

/** Leads through the lessons of a course that are due for review, one at a time. */
export class CourseReviewSaga extends ProtectedSaga {
  private readonly userDb: DatabaseHandle;
  private readonly model: SpacedRepetitionModel;

  constructor({ database, models }: SagaServices) {
    super();
    this.userDb = database.getDb("user");
    this.model = models.spacedRepetitionModel;
  }

  run(_env: Env, { spacedRepetition: { maxLevel } }: Config) {
    return [
      serve(
        {
          request: ActionType.SPACED_REPETITION__FETCH_DUE_LESSON_TOTAL,
          progress: ActionType.SPACED_REPETITION__FETCHING_DUE_LESSON_TOTAL,
          policy: "parallel",
        },
        async ({ vocabularyArr, ...request }) => {
          // The rest still holds initialInterval, but toFilter picks its fields by name, so the
          // interval reaches the model through the timing alone.
          const filter = toFilter(request, vocabularyArr);
          const { initialInterval } = request;
          return {
            dueCount: await this.model.getDueCount(this.userDb, filter, { initialInterval, maxLevel }),
          };
        },
      ),
      serve(
        {
          request: ActionType.SPACED_REPETITION__FETCH_DUE_LESSON_NEXT,
          progress: ActionType.SPACED_REPETITION__FETCHING_DUE_LESSON_NEXT,
          policy: "parallel",
        },
        async ({ exceptId, ids, ...request }) => {
          const filter = toFilter(request, ids);
          // The interval comes with each request, while maxLevel was read from the config when run
          // was called.
          const timing = { initialInterval: request.initialInterval, maxLevel };
          return { vocabulary: await this.model.getDueNextLesson(this.userDb, exceptId, filter, timing) };
        },
      ),
      serve(
        {
          request: ActionType.SPACED_REPETITION__FETCH_DUE_LESSON_BY_LEVEL_TOTAL,
          progress: ActionType.SPACED_REPETITION__FETCHING_DUE_LESSON_BY_LEVEL_TOTAL,
          policy: "parallel",
        },
        async ({ level, ...request }) => ({
          total: await this.model.getLessonByLevelTotal(this.userDb, level, toFilter(request)),
        }),
      ),
    ];
  }
}

/**
 * Translates the names of the request into those of the filter. Without ids, as for the total by
 * level, vocabularyIds stays undefined. The constant is set after the class is defined, which
 * works because the handlers call it only later.
 */
const toFilter = ({ setId, selectedCategoryNames }: CourseRequest, vocabularyIds?: readonly string[]) => ({
  setId,
  categoryNames: selectedCategoryNames,
  vocabularyIds,
});
