/*
 * Fetches the learner's statistics over the event bus and writes the outcome into a state object
 * that the caller provides. The state goes to ACTIVE first, then to INACTIVE with the statistics
 * or to ERROR without them. A failed request ends in that state and doesn't reject the promise.
 */
import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { ActivityState } from "@/core/enums/ActivityState";
import type { EventBus } from "@/core/events/EventBus";
import { isUnauthorized } from "@/core/request/getStatus";
import type { Resolved } from "@/core/validator/AbstractResolver";
import type { StatisticsResolver } from "@/validation/serviceRecords";

/** What a screen's model holds of the learner's statistics. */
export interface StatisticsState {
  statistics: Resolved<StatisticsResolver> | undefined;
  fetchState: ActivityState;
}

export class StatisticsDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly statisticsState: StatisticsState,
  ) {}

  /** `onUnauthorized` is called when the server no longer knows who asks. */
  readonly fetchStatistics = async (onUnauthorized?: () => void): Promise<void> => {
    // Only the state changes here, so statistics from an earlier fetch stay in place until the new
    // answer.
    this.update({ fetchState: ActivityState.ACTIVE });
    try {
      const { statistics } = await this.eventBus.request(ActionType.STATISTICS__GET_STATISTICS);
      this.update({ statistics, fetchState: ActivityState.INACTIVE });
    } catch (caught) {
      this.update({ statistics: undefined, fetchState: ActivityState.ERROR });
      // The state is ERROR already when the callback runs.
      if (isUnauthorized(toFailure(caught).error)) onUnauthorized?.();
    }
  };

  private update(changes: Partial<StatisticsState>): void {
    // After an `await` the code is outside any MobX action, so each write is wrapped in one;
    // observers see both fields change together.
    runInAction(() => Object.assign(this.statisticsState, changes));
  }
}
