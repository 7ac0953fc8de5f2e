import { ActionType } from "@/core/actions/ActionType";
import { CoinActivity } from "@/core/enums/CoinActivity";
import { KeyStorage } from "@/core/names/KeyStorage";
import { errorConverter } from "@/core/request/ErrorConverter";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import type { SagaServices } from "@/core/saga/SagaServices";
import { inOrder, serve } from "@/core/saga/serve";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { redact } from "@/core/utils/redact";
import { LearningService } from "../service/LearningService";
import {
  type BuyFreezeAnswer,
  BuyFreezeResolver,
  type CheckInAnswer,
  CheckInResolver,
  type CoinAnswer,
  CoinAnswerResolver,
  type CoinHistory,
  CoinHistoryResolver,
} from "../service/learningAnswers";

interface AddCoinPayload {
  activity: CoinActivity;
  /** The level that was reached, for `CoinActivity.LEVEL_UP`: each is paid once. */
  level?: number;
  /** The day whose goal was reached, for `CoinActivity.GET_STREAK`: today, unless it is named. */
  dayNum?: string;
}

interface PurchasePayload {
  /** Names the purchase: one that is asked for again, as its answer was lost, is charged once. */
  purchaseId: string;
}

const hasFailed = (answer: unknown) => Boolean((answer as { error?: unknown } | null)?.error);

/** What the coin service is asked. Of a failed history or purchase nothing is left but that it failed. */
const coinQueries = {
  async getCoinHistoryQuery(service: LearningService): Promise<unknown> {
    const answer = await service.request("get", "coin/history");
    return hasFailed(answer) ? { error: true } : answer;
  },

  addCoinQuery: (service: LearningService, { activity, dayNum }: AddCoinPayload): Promise<unknown> =>
    service.request("post", "coin/add", { activity, dayNum }),

  levelUpQuery: (service: LearningService, { level }: AddCoinPayload): Promise<unknown> =>
    service.request("post", "coin/level-up", { level }),

  async buyStreakFreezeQuery(service: LearningService, { purchaseId }: PurchasePayload): Promise<unknown> {
    const answer = await service.request("post", "coin/buy-freeze", undefined, { purchaseId });
    return hasFailed(answer) ? { error: true } : answer;
  },
};

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.COIN__GET_HISTORY_SUCCEEDED]: CoinHistory;
    [ActionType.COIN__ADD]: AddCoinPayload;
    [ActionType.COIN__ADD_SUCCEEDED]: CoinAnswer;
    [ActionType.COIN__CHECK_IN_SUCCEEDED]: CheckInAnswer;
    [ActionType.COIN__BUY_FREEZE_STREAK]: PurchasePayload;
    [ActionType.COIN__BUY_FREEZE_STREAK_SUCCEEDED]: BuyFreezeAnswer;
  }
}

/** Earns and spends the learner's coins. */
export class CoinSaga extends ProtectedSaga {
  private readonly service: LearningService;

  constructor(services: SagaServices) {
    super();
    this.service = new LearningService(services);
  }

  run() {
    const { service } = this;
    return [
      // One queue: every answer brings the balance, and the last one must be the newest.
      inOrder(
        serve({ request: ActionType.COIN__GET_HISTORY, progress: ActionType.COIN__GETTING_HISTORY }, () =>
          receive("history", coinQueries.getCoinHistoryQuery(service), new CoinHistoryResolver()),
        ),
        serve({ request: ActionType.COIN__ADD, progress: ActionType.COIN__ADDING }, (payload) => {
          const query =
            payload.activity === CoinActivity.LEVEL_UP ? coinQueries.levelUpQuery : coinQueries.addCoinQuery;
          return receive(payload.activity, query(service, payload), new CoinAnswerResolver());
        }),
        serve({ request: ActionType.COIN__CHECK_IN, progress: ActionType.COIN__CHECKING_IN }, () =>
          receive("check_in", service.request("post", "coin/check-in"), new CheckInResolver()),
        ),
        serve(
          { request: ActionType.COIN__BUY_FREEZE_STREAK, progress: ActionType.COIN__BUYING_FREEZE_STREAK },
          (purchase) =>
            receive(
              "buy_freeze",
              coinQueries.buyStreakFreezeQuery(service, purchase),
              new BuyFreezeResolver(),
            ),
        ),
      ),
    ];
  }
}

/** An answer with `error` is a failure, whatever else it holds. The last failure is kept for a report to the makers. */
async function receive<Answer>(
  request: string,
  answering: Promise<unknown>,
  resolver: { resolve(answer: unknown, stripUnknown: true): Answer },
): Promise<Answer> {
  try {
    const answer = await answering;
    if (hasFailed(answer)) throw new Error("The coin service answered with an error.");
    return resolver.resolve(answer, true);
  } catch (failure) {
    void KeyValueStorage.saveObj(KeyStorage.LOG_COIN_ERROR, {
      time: new Date().toISOString(),
      request,
      errorCode: errorConverter.getErrorCode(failure),
      message: redact(String(failure)),
    });
    throw failure;
  }
}
