/*
 * Answers four kinds of learning request by calling the learning service and shaping what comes
 * back. Each handler takes the payload of its request action, sends one request through the shared
 * service object, and returns an object with the fields that the matching success payload
 * declares. Three of the answers pass through a resolver first; the one to the word statistics is
 * handed on as it came.
 */
import { ActionType } from "@/core/actions/ActionType";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import type { SagaServices } from "@/core/saga/SagaServices";
import { serve } from "@/core/saga/serve";
import type { DailyInfo } from "@/state/learning-info/LearningInfo";
import { LearningService } from "../service/LearningService";
import type { FreeGiftAnswer, LearningInfoAnswer, UpdateLearningAnswer } from "../service/learningAnswers";
import { FreeGiftResolver, LearningInfoResolver, UpdateLearningResolver } from "../service/learningAnswers";
import type { LearnedWordStatistics } from "./WordStatisticsDelegate";

/**
 * Because this file has imports, the block merges with the interface of that module instead of
 * replacing it. A handler's return value has to keep the field names used here: `info` for the
 * learning information, `data` for the rest.
 */
declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.LEARNING__GET_INFO]: { shortDays: readonly string[] };
    [ActionType.LEARNING__GET_INFO_SUCCEEDED]: { info: LearningInfoAnswer };
    [ActionType.LEARNING__UPDATE_LEARNING]: { data: DailyInfo };
    [ActionType.LEARNING__UPDATE_LEARNING_SUCCEEDED]: { data: UpdateLearningAnswer };
    [ActionType.LEARNING__UPDATE_STATISTIC]: LearnedWordStatistics;
    /** The service's own answer, which nobody reads. */
    [ActionType.LEARNING__UPDATE_STATISTIC_SUCCEEDED]: { data: unknown };
    [ActionType.LEARNING__UPDATE_FREE_GIFT_SUCCEEDED]: { data: FreeGiftAnswer };
  }
}

/** Brings the learner's days, statistics and streak freezes to the learning service and back. */
export class LearningSaga extends ProtectedSaga {
  private readonly service: LearningService;

  constructor(services: SagaServices) {
    super();
    this.service = new LearningService(services);
  }

  /**
   * The handlers are arrow functions, so `this.service` still means this saga's service when they
   * are called later.
   */
  run() {
    return [
      serve(
        { request: ActionType.LEARNING__GET_INFO, progress: ActionType.LEARNING__GETTING_INFO },
        async ({ shortDays }) => {
          // Short days travel as one text: two of them become "2025-06-02,2025-06-03". An empty
          // list joins to an empty text, which `||` turns into undefined, so no blank value is
          // passed on.
          const answer = await this.service.request("get", "learning-info", undefined, {
            shortDays: shortDays.join(",") || undefined,
          });
          // Whether the learner has checked in is told with the coins.
          const { checkedIn, ...info } = new LearningInfoResolver().resolve(answer, true);
          return { info };
        },
      ),
      // A refusal is an answer like any other: what comes with it is merged into the day.
      serve(
        { request: ActionType.LEARNING__UPDATE_LEARNING, progress: ActionType.LEARNING__UPDATING_LEARNING },
        async ({ data: record }) => {
          // The day goes out under the name `record`, while the `data` returned below is the
          // service's answer and not the record that was sent.
          const answer = await this.service.request("post", "update-learning", { record });
          return { data: new UpdateLearningResolver().resolve(answer, true) };
        },
      ),
      serve(
        { request: ActionType.LEARNING__UPDATE_STATISTIC, progress: ActionType.LEARNING__UPDATING_STATISTIC },
        async (statistics) => ({
          data: await this.service.request("post", "update-statistic", statistics),
        }),
      ),
      serve(
        { request: ActionType.LEARNING__UPDATE_FREE_GIFT, progress: ActionType.LEARNING__UPDATING_FREE_GIFT },
        async () => {
          // This request needs nothing from its action: the handler takes no payload and sends no
          // body.
          const answer = await this.service.request("post", "update-free-gift");
          return { data: new FreeGiftResolver().resolve(answer, true) };
        },
      ),
    ];
  }
}
