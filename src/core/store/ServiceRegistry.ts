import type { EventBusFactory } from "../events/EventBusFactory";
import type { ObservableRootStore } from "./ObservableRootStore";

/** What every screen receives. Rooms add theirs by declaration merging, as with `RootStores`. */
export interface Services {
  rootStore: ObservableRootStore;
  eventBusFactory: EventBusFactory;
}

export class ServiceRegistry {
  private static registry: Services | undefined;

  static registerAll(services: Services): void {
    ServiceRegistry.registry = services;
  }

  static get services(): Services {
    if (!ServiceRegistry.registry) throw new Error("Start-up has not registered the services yet.");
    return ServiceRegistry.registry;
  }
}
