import { ActionType } from "@/core/actions/ActionType";
import type { Env } from "@/core/config/env";
import { createRequest } from "@/core/request/createRequest";
import { httpClient } from "@/core/request/httpClient";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import type { SagaServices } from "@/core/saga/SagaServices";
import { serve } from "@/core/saga/serve";
import { GetStatisticsResponseResolver } from "@/validation/answers";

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
          const { database, models } = this.services;
          const accessToken = await models.sessionModel.getAccessToken(database.getDb("shared"));
          const query = { currentLocalTime: new Date() };
          // The plain client, because whoever asked looks for the status in the failure's text.
          const { data } = await httpClient.request(
            createRequest("get", API_URL, "/get-statistics", query, null, { accessToken }),
          );
          return { statistics: new GetStatisticsResponseResolver().resolve(data, true).statistics };
        },
      ),
    ];
  }
}
