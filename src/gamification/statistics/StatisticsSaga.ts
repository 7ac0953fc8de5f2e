/*
 * Answers the bus request that `StatisticsDelegate` sends: it asks the main server for the
 * statistics, passes the answer through its resolver and returns the part the delegate reads. The
 * action types given to `serve` tie the handler to that request.
 */
import { ActionType } from "@/core/actions/ActionType";
import type { Env } from "@/core/config/env";
import { httpClient } from "@/core/request/httpClient";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import type { SagaServices } from "@/core/saga/SagaServices";
import { serve } from "@/core/saga/serve";
import type { Resolved } from "@/core/validator/AbstractResolver";
import { askMainServer } from "@/state/services/askMainServer";
import { GetStatisticsResponseResolver } from "@/validation/answers";

/**
 * Declaration merging adds the payload of the succeeded action to the shared map, so its type is
 * known wherever that map is used.
 */
declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.STATISTICS__GET_STATISTICS_SUCCEEDED]: Resolved<GetStatisticsResponseResolver>;
  }
}

export class StatisticsSaga extends ProtectedSaga {
  constructor(private readonly services: SagaServices) {
    super();
  }

  run({ API_URL }: Env) {
    return [
      serve(
        {
          request: ActionType.STATISTICS__GET_STATISTICS,
          progress: ActionType.STATISTICS__GETTING_STATISTICS,
        },
        async () => {
          // The date is created inside the handler, so each request carries the time at which it
          // is made.
          const answer = await askMainServer(this.services, {
            base: API_URL,
            path: "/get-statistics",
            query: { currentLocalTime: new Date() },
            client: httpClient,
          });
          return { statistics: new GetStatisticsResponseResolver().resolve(answer, true).statistics };
        },
      ),
    ];
  }
}
