import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ActivityState } from "@/core/enums/ActivityState";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import type { Resolved } from "@/core/validator/AbstractResolver";
import type { StatisticsResolver } from "@/validation/serviceRecords";

/** What a screen's model holds of the learner's statistics. */
export interface StatisticsState {
  statistics: Resolved<StatisticsResolver> | undefined;
  fetchState: ActivityState;
}

interface Failure {
  error?: string | { message?: string };
}

export class StatisticsDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly statisticsState: StatisticsState,
  ) {}

  /** `onUnauthorized` is called when the server no longer knows who asks. */
  readonly getStatistics = (onUnauthorized?: () => void): void => {
    this.eventBus.pubsub(
      createAction(ActionType.STATISTICS__GET_STATISTICS),
      group(
        on(ActionType.STATISTICS__GETTING_STATISTICS, () =>
          this.update({ fetchState: ActivityState.ACTIVE }),
        ),
        once(
          ActionType.STATISTICS__GET_STATISTICS_SUCCEEDED,
          ({ statistics }: Pick<StatisticsState, "statistics">) =>
            this.update({ statistics, fetchState: ActivityState.INACTIVE }),
        ),
        once(ActionType.STATISTICS__GET_STATISTICS_FAILED, ({ error }: Failure) => {
          this.update({ statistics: undefined, fetchState: ActivityState.ERROR });
          const text = typeof error === "string" ? error : (error?.message ?? "");
          if (text.includes("401")) onUnauthorized?.();
        }),
      ),
    );
  };

  private update(changes: Partial<StatisticsState>): void {
    runInAction(() => Object.assign(this.statisticsState, changes));
  }
}
