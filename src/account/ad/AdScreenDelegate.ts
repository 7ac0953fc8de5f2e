import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import type { AdDelegate } from "@/state/ads/AdDelegate";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableAdScreen extends ObservableScreen {
  /** Nobody is held here for longer than an ad takes to come. */
  @observable accessor closable = false;
}

export class AdScreenDelegate {
  /** The learner has seen an ad, and closed it. */
  wasShown = false;
  private timer?: ReturnType<typeof setTimeout>;
  private hasLeft = false;

  constructor(
    private readonly eventBus: EventBus,
    private readonly observableScreen: ObservableAdScreen,
    private readonly adDelegate: AdDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  showAdOrGoogleConsentForm(actionPro: unknown): void {
    this.adDelegate.showAdOrGoogleConsentForm(actionPro);
  }

  autoPopOnAdClosedOrConsentStatusChanged(): void {
    this.eventBus.subscribe(
      group(
        on(ActionType.AD__AD_CLOSED, ({ wasShown }) => {
          this.wasShown = wasShown;
          this.back();
        }),
        on(ActionType.AD__CONSENT_STATUS_CHANGED, this.back),
      ),
    );
  }

  closableAfterMs(delay: number): void {
    this.timer = setTimeout(() => {
      runInAction(() => (this.observableScreen.closable = true));
      this.navigatorDelegate.mergeOptions({ popGesture: true });
    }, delay);
  }

  /** Once: a second closing event must not close the screen below. */
  back = (): void => {
    if (this.hasLeft) return;
    this.hasLeft = true;
    this.navigatorDelegate.dismissScreen();
  };

  clearAd(): void {
    clearTimeout(this.timer);
    this.adDelegate.clearAd();
  }
}
