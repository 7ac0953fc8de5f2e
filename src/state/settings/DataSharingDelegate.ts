import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import type { EventBus } from "@/core/events/EventBus";
import { once } from "@/core/events/once";
import type { Observer } from "@/core/observer/Observer";
import type { ObservableAdStore } from "@/core/stores/ObservableAdStore";
import type { ObservableUserStore } from "../user/ObservableUserStore";

export class DataSharingDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly observer: Observer,
    private readonly userStore: ObservableUserStore,
    private readonly adStore: ObservableAdStore,
  ) {}

  /** Where the law asks for consent, or the place is not known, nothing is collected without it. */
  autoToggleDataSharing(): void {
    this.observer.reaction(
      () => {
        const isOptedIn = this.userStore.currentUser?.globalDataSharing === true;
        return { isOptedIn, needsConsent: this.adStore.isRequestLocationInEeaOrUnknown };
      },
      ({ isOptedIn, needsConsent }) => this.toggle(isOptedIn || !needsConsent),
    );
  }

  private toggle(isOn: boolean): void {
    const [request, succeeded] = isOn
      ? [ActionType.DATA_SHARING__ENABLE_ANALYTICS, ActionType.DATA_SHARING__ENABLE_ANALYTICS_SUCCEEDED]
      : [ActionType.DATA_SHARING__DISABLE_ANALYTICS, ActionType.DATA_SHARING__DISABLE_ANALYTICS_SUCCEEDED];
    this.eventBus.pubsub(
      createAction(request),
      once(succeeded, () => {
        RemoteLogger.analyticsEnabled = isOn;
        RemoteLogger.crashlyticsEnabled = isOn;
      }),
    );
  }
}
