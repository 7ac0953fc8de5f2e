/*
 * Fetches the featured collections and publishes them as an event; this class writes to no store
 * itself. The progress can be followed in `fetchState`.
 */
import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ActivityState } from "@/core/enums/ActivityState";
import type { EventBus } from "@/core/events/EventBus";
import { type Collection, findCollections } from "../../catalogue/findCollections";

/**
 * Gives the event its payload type, so that publishing it is checked by the compiler.
 */
declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.GO_COURSE__FEATURE_FETCH_SUCCEEDED]: { data: readonly Collection[] };
  }
}

const MOST = 20;

/** Puts the featured collections of videos into the category store. */
export class GoCourseDelegate {
  readonly fetchState = observable.box<ActivityState>(ActivityState.INACTIVE);

  constructor(private readonly eventBus: EventBus) {}

  async fetchFeature(): Promise<void> {
    this.setState(ActivityState.ACTIVE);
    try {
      const { list } = await findCollections({ feature: true, number: MOST });
      // Published inside the `try`, before the state turns INACTIVE: an error thrown while
      // publishing ends in ERROR as well.
      this.eventBus.publish(createAction(ActionType.GO_COURSE__FEATURE_FETCH_SUCCEEDED, { data: list }));
      this.setState(ActivityState.INACTIVE);
    } catch {
      // Not thrown on, so awaiting the call does not tell whether it succeeded.
      this.setState(ActivityState.ERROR);
    }
  }

  /**
   * An action of its own, since code after an `await` no longer runs in the action that began it.
   */
  private setState(state: ActivityState): void {
    runInAction(() => this.fetchState.set(state));
  }
}
