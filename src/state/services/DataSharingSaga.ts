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
            await this.analytics.setCollectionEnabled(true);
          },
        ),
        serve(
          {
            request: ActionType.DATA_SHARING__DISABLE_ANALYTICS,
            progress: ActionType.DATA_SHARING__DISABLING_ANALYTICS,
          },
          // Crash reports tell nothing about the learner, and go on until the app ends.
          () => this.analytics.setCollectionEnabled(false),
        ),
      ),
    ];
  }
}
