/*
 * Switches two collectors, analytics and crash reports, on or off together when an action asks for
 * it. It keeps no state of its own: each request sets both collectors, so repeating one asks for
 * the same setting again.
 */
import { ActionType } from "@/core/actions/ActionType";
import type { Collector } from "@/core/analytics/Collector";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { inOrder, serve } from "@/core/saga/serve";

/** Starts and ends the collecting of data, as the learner chooses. */
export class DataSharingSaga extends PublicSaga {
  constructor(
    private readonly analytics: Collector,
    private readonly crashReports: Collector,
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
          () => {
            // Crash reports are switched on first and, below, switched off last, so that they
            // cover the switching of analytics in both directions.
            this.crashReports.setCollectionEnabled(true);
            this.analytics.setCollectionEnabled(true);
          },
        ),
        serve(
          {
            request: ActionType.DATA_SHARING__DISABLE_ANALYTICS,
            progress: ActionType.DATA_SHARING__DISABLING_ANALYTICS,
          },
          () => {
            this.analytics.setCollectionEnabled(false);
            this.crashReports.setCollectionEnabled(false);
          },
        ),
      ),
    ];
  }
}
