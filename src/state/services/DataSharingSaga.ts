import { ActionType } from "@/core/actions/ActionType";
import type { AnalyticsClient } from "@/core/analytics/AnalyticsClient";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { inOrder, serve } from "@/core/saga/serve";
import type { CrashReports } from "@/platform/crashReports";

/** Starts and ends the collecting of data, as the learner chooses. */
export class DataSharingSaga extends PublicSaga {
  constructor(
    private readonly analytics: AnalyticsClient,
    private readonly crashReports: CrashReports | undefined,
  ) {
    super();
  }

  run() {
    return [
      inOrder(
        serve(
          {
            request: ActionType.DATA_SHARING__ENABLE_ANALYTICS,
            progress: ActionType.DATA_SHARING__ENABLING_ANALYTICS,
          },
          async () => {
            await this.crashReports?.setCollectionEnabled(true);
            this.analytics.setCollectionEnabled(true);
          },
        ),
        serve(
          {
            request: ActionType.DATA_SHARING__DISABLE_ANALYTICS,
            progress: ActionType.DATA_SHARING__DISABLING_ANALYTICS,
          },
          async () => {
            this.analytics.setCollectionEnabled(false);
            await this.crashReports?.setCollectionEnabled(false);
          },
        ),
      ),
    ];
  }
}
