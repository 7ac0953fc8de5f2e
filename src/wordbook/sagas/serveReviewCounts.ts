/*
 * Builds the request loops that answer how much there is to review, three for each of the three
 * skills. Counts for named word books go through one shared counter, while the word book with the
 * most due or new words is asked of the skill's own model. Each skill brings the part of the
 * action names that is its own, and the keys under which its model and its settings are found. The
 * interval comes with the request, the highest level from the config.
 */
import { ActionType } from "@/core/actions/ActionType";
import type { Config } from "@/core/config/config";
import type { SagaServices } from "@/core/saga/SagaServices";
import { type RequestLoop, serve } from "@/core/saga/serve";
import type { DatabaseHandle } from "@/platform/database/types";
import type { ForEachSkill } from "@/state/terms/ReviewRequests";
import { SpacedRepetitionSaga } from "../reviews/SpacedRepetitionSaga";
import { SpeakingSaga } from "../reviews/SpeakingSaga";
import { WritingSaga } from "../reviews/WritingSaga";
import { ReviewCounter } from "./ReviewCounter";

/**
 * A skill listed here gets its loops from the code below, but the action types built from its
 * `lessonType` must exist as well.
 */
const reviewedSkills = [SpacedRepetitionSaga.skill, WritingSaga.skill, SpeakingSaga.skill];

interface CountsPayload {
  setId: string;
  initialInterval: number;
  categoryNames: readonly string[];
}
interface GreatestPayload {
  setId: string;
  initialInterval: number;
  /** The word book to name if it has anything to review. */
  categoryName?: string;
}

/**
 * Prefix, skill and suffix must give the action names letter by letter. Mind the two underscores
 * after FETCH in the answers about the greatest counts; the other names have one.
 */
type ReviewCountPayloads = ForEachSkill<"MANAGE__FETCH_", "_DUE_AND_NEW_COUNTS", CountsPayload> &
  ForEachSkill<
    "MANAGE__FETCH_",
    "_DUE_AND_NEW_COUNTS_SUCCEEDED",
    Record<string, { due: number; new: number }>
  > &
  ForEachSkill<"MANAGE__FETCHING_", "_GREATEST_DUE_COUNTS", GreatestPayload> &
  ForEachSkill<"MANAGE__FETCHING_", "_GREATEST_NEW_COUNTS", Omit<GreatestPayload, "initialInterval">> &
  ForEachSkill<"MANAGE__FETCH__", `_GREATEST_${"DUE" | "NEW"}_COUNTS_SUCCEEDED`, { categoryName: string }>;

/**
 * Merges these payloads into the shared interface, so that handlers and answers of the loops below
 * are checked against them.
 */
declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads extends ReviewCountPayloads {}
}

/**
 * Serves, for each skill, the due and new words of word books, and the word book that has the most of them. The
 * latter has no request of its own: its progress action is the request.
 */
export function serveReviewCounts(
  userDb: DatabaseHandle,
  models: SagaServices["models"],
  config: Config,
): RequestLoop[] {
  // One counter does for all skills, since each call tells it the name, the model and the timing
  // to count with.
  const counter = new ReviewCounter(userDb, models.categoryModel);
  return reviewedSkills.flatMap(({ lessonType, model, settings }) => {
    const skill = models[model];
    // Read once while the loops are set up, not again for each request.
    const { maxLevel } = config[settings];
    return [
      serve(
        {
          request: ActionType[`MANAGE__FETCH_${lessonType}_DUE_AND_NEW_COUNTS`],
          progress: ActionType[`MANAGE__FETCHING_${lessonType}_DUE_AND_NEW_COUNTS`],
          policy: "parallel",
        },
        ({ setId, initialInterval, categoryNames }) =>
          counter.count(setId, categoryNames, {
            name: lessonType,
            model: skill,
            timing: { initialInterval, maxLevel },
          }),
      ),
      serve(
        {
          request: ActionType[`MANAGE__FETCHING_${lessonType}_GREATEST_DUE_COUNTS`],
          succeeded: ActionType[`MANAGE__FETCH__${lessonType}_GREATEST_DUE_COUNTS_SUCCEEDED`],
          failed: ActionType[`MANAGE__FETCH__${lessonType}_GREATEST_DUE_COUNTS_FAILED`],
          policy: "parallel",
        },
        async ({ setId, initialInterval, categoryName }) => {
          // Only the due count needs a timing; the request for new words below carries no
          // interval.
          const timing = { initialInterval, maxLevel };
          // The model's answer is wrapped because the succeeded action carries an object with
          // `categoryName`.
          return { categoryName: await skill.getLongestDueCount(userDb, setId, timing, categoryName) };
        },
      ),
      serve(
        {
          request: ActionType[`MANAGE__FETCHING_${lessonType}_GREATEST_NEW_COUNTS`],
          succeeded: ActionType[`MANAGE__FETCH__${lessonType}_GREATEST_NEW_COUNTS_SUCCEEDED`],
          failed: ActionType[`MANAGE__FETCH__${lessonType}_GREATEST_NEW_COUNTS_FAILED`],
          policy: "parallel",
        },
        async ({ setId, categoryName }) => ({
          categoryName: await skill.getLongestNewCount(userDb, setId, categoryName),
        }),
      ),
    ];
  });
}
