import { action, observable } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import type { Collector } from "@/core/analytics/Collector";
import { setInfoToTrack } from "@/core/analytics/infoToTrack";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import type { EventBus } from "@/core/events/EventBus";
import { on } from "@/core/events/on";
import type { Observer } from "@/core/observer/Observer";
import type { RootStores } from "@/core/store/RootStores";

/** The learner's own choice always holds. Without one, data is shared only where no consent is needed. */
export const isSharingData = ({ userStore, adStore }: Pick<RootStores, "userStore" | "adStore">): boolean =>
  userStore.settings.globalDataSharing ?? !adStore.isRequestLocationInEeaOrUnknown;

/** Lets events and crash reports leave the device only while the learner who is signed in allows it. */
export class DataSharingDelegate {
  /** Whose account has told its settings in this run. */
  @observable private accessor downloadedUserId: string | undefined;

  constructor(
    private readonly eventBus: EventBus,
    private readonly observer: Observer,
    private readonly stores: Pick<RootStores, "userStore" | "adStore">,
    private readonly collectors: readonly Collector[],
  ) {}

  /** Called when the app starts, before anybody is signed in. */
  autoToggleDataSharing(): void {
    this.eventBus.subscribe(
      on(
        ActionType.USER__DOWNLOAD_USER_SUCCEEDED,
        action(() => {
          this.downloadedUserId = this.stores.userStore.currentUser?.userId;
        }),
      ),
    );
    this.observer.reaction(() => this.isAllowed, this.toggle);
    this.observer.reaction(
      () => this.stores.userStore.currentUser?.userId,
      (userId) => {
        setInfoToTrack({ userId });
        if (!userId) for (const collector of this.collectors) collector.endSession();
      },
    );
  }

  /** Undefined while nobody is signed in, or a choice made on another device may still be on its way. */
  private get isAllowed(): boolean | undefined {
    const { currentUser } = this.stores.userStore;
    if (!currentUser) return undefined;
    const isKnown =
      typeof currentUser.globalDataSharing === "boolean" || currentUser.userId === this.downloadedUserId;
    return isKnown ? isSharingData(this.stores) : undefined;
  }

  private readonly toggle = async (isAllowed: boolean | undefined): Promise<void> => {
    // Stopping must not depend on a service that can fail.
    this.setLogger(false);
    if (!isAllowed) this.setCollectors(isAllowed);
    if (isAllowed === undefined) return;
    try {
      await this.eventBus.request(
        isAllowed ? ActionType.DATA_SHARING__ENABLE_ANALYTICS : ActionType.DATA_SHARING__DISABLE_ANALYTICS,
      );
    } catch {
      return;
    }
    // The learner may have left, or changed their mind, on the way.
    this.setCollectors(this.isAllowed);
    this.setLogger(this.isAllowed === true);
  };

  private setCollectors(isAllowed: boolean | undefined): void {
    for (const collector of this.collectors) collector.setCollectionEnabled(isAllowed);
  }

  private setLogger(isOn: boolean): void {
    RemoteLogger.analyticsEnabled = isOn;
    RemoteLogger.crashlyticsEnabled = isOn;
  }
}
