/*
 * Lists the learning, coin and statistics sagas as factories, so that each is built only once it
 * is handed the services.
 */
import type { SagaTables } from "@/core/saga/SagaFacade";
import { CoinSaga } from "./coins/CoinSaga";
import { LearningSaga } from "./learning/LearningSaga";
import { StatisticsSaga } from "./statistics/StatisticsSaga";

export const gamificationSagas: SagaTables = {
  publicSagas: [],
  protectedSagas: [
    (services) => new LearningSaga(services),
    (services) => new CoinSaga(services),
    (services) => new StatisticsSaga(services),
  ],
};
