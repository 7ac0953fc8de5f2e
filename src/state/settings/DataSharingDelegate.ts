import { ActionType } from "@/core/actions/ActionType";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import type { EventBus } from "@/core/events/EventBus";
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
      ({ isOptedIn, needsConsent }) => void this.toggle(isOptedIn || !needsConsent),
    );
  }

  private async toggle(isOn: boolean): Promise<void> {
    try {
      await this.eventBus.request(
        isOn ? ActionType.DATA_SHARING__ENABLE_ANALYTICS : ActionType.DATA_SHARING__DISABLE_ANALYTICS,
      );
    } catch {
      // The logger stays as the services are.
      return;
    }
    RemoteLogger.analyticsEnabled = isOn;
    RemoteLogger.crashlyticsEnabled = isOn;
  }
}
