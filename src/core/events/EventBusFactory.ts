/*
 * Gives each caller its own `EventBus`, with separate subscriptions, over one shared store and
 * event facade.
 */
import { type ActionDispatcher, EventBus } from "./EventBus";
import type { EventFacade } from "./EventFacade";

export class EventBusFactory {
  constructor(
    private readonly store: ActionDispatcher,
    private readonly eventFacade: EventFacade,
  ) {}

  createBus(): EventBus {
    return new EventBus(this.store, this.eventFacade);
  }
}
