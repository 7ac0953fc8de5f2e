import { ActionType } from "@/core/actions/ActionType";
import { CoinActivity } from "@/core/enums/CoinActivity";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import type { SagaServices } from "@/core/saga/SagaServices";
import { inOrder, serve } from "@/core/saga/serve";
import { LearningService } from "../service/LearningService";
import type { BuyFreezeAnswer, CheckInAnswer, CoinAnswer, CoinHistory } from "../service/learningAnswers";
import {
  BuyFreezeResolver,
  CheckInResolver,
  CoinAnswerResolver,
  CoinHistoryResolver,
} from "../service/learningAnswers";
import { type AddCoinPayload, coinQueries } from "./coinQueries";

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.COIN__GET_HISTORY_SUCCEEDED]: CoinHistory;
    [ActionType.COIN__ADD]: AddCoinPayload;
    [ActionType.COIN__ADD_SUCCEEDED]: CoinAnswer;
    [ActionType.COIN__CHECK_IN_SUCCEEDED]: CheckInAnswer;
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
        serve(
          { request: ActionType.COIN__GET_HISTORY, progress: ActionType.COIN__GETTING_HISTORY },
          async () => new CoinHistoryResolver().resolve(await coinQueries.getCoinHistoryQuery(service), true),
        ),
        serve({ request: ActionType.COIN__ADD, progress: ActionType.COIN__ADDING }, async (payload) => {
          const query =
            payload.activity === CoinActivity.LEVEL_UP ? coinQueries.levelUpQuery : coinQueries.addCoinQuery;
          return new CoinAnswerResolver().resolve(await query(service, payload), true);
        }),
        serve({ request: ActionType.COIN__CHECK_IN, progress: ActionType.COIN__CHECKING_IN }, async () =>
          new CheckInResolver().resolve(await service.request("post", "coin/check-in"), true),
        ),
        serve(
          {
            request: ActionType.COIN__BUY_FREEZE_STREAK,
            progress: ActionType.COIN__BUYING_FREEZE_STREAK,
          },
          async () => new BuyFreezeResolver().resolve(await coinQueries.buyStreakFreezeQuery(service), true),
        ),
      ),
    ];
  }
}
