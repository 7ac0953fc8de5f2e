/*
 * Drives the waiting screen: it starts the ad or the consent form, listens for their end, and
 * dismisses the screen once. Closing events, consent changes and the close button all end in the
 * same back method, which a private flag guards. A timer makes the screen closable if no ad ends
 * the wait earlier. The timer has to be cleared together with the ad when the screen goes.
 */
import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { AdDelegate } from "@/state/ads/AdDelegate";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableAdScreen extends ObservableScreen {
  /** Nobody is held here for longer than an ad takes to come. */
  @observable accessor closable = false;
}

export class AdScreenDelegate {
  /** The learner has seen an ad, and closed it. */
  wasShown = false;
  /**
   * Undefined until closableAfterMs has run; clearTimeout accepts that, so clearAd may be called
   * at any time.
   */
  private timer?: ReturnType<typeof setTimeout>;
  private hasLeft = false;
  private readonly adDelegate: AdDelegate;

  constructor(private readonly screen: OpenScreen<object, ObservableAdScreen>) {
    this.adDelegate = new AdDelegate(screen);
  }

  showAdOrGoogleConsentForm(actionPro: unknown): void {
    this.adDelegate.showAdOrGoogleConsentForm(actionPro);
  }

  autoPopOnAdClosedOrConsentStatusChanged(): void {
    this.screen.eventBus.subscribe(
      group(
        on(ActionType.AD__AD_CLOSED, ({ wasShown }) => {
          // Stored before leaving, so the result is already there when the dismissal starts.
          // Leaving by the button or a consent change does not touch it.
          this.wasShown = wasShown;
          this.back();
        }),
        on(ActionType.AD__CONSENT_STATUS_CHANGED, this.back),
      ),
    );
  }

  closableAfterMs(delay: number): void {
    this.timer = setTimeout(() => {
      // The callback runs later, outside any MobX action, so the change needs an action of its
      // own.
      runInAction(() => (this.screen.observableScreen.closable = true));
      // The swipe gesture is off when the screen opens and is allowed together with the button.
      this.screen.navigatorDelegate.mergeOptions({ popGesture: true });
    }, delay);
  }

  /** Once: a second closing event must not close the screen below. */
  back = (): void => {
    // The flag is set before the dismissal, so a call that arrives while the screen is closing
    // also stops here.
    if (this.hasLeft) return;
    this.hasLeft = true;
    this.screen.navigatorDelegate.dismissScreen();
  };

  clearAd(): void {
    clearTimeout(this.timer);
    this.adDelegate.clearAd();
  }
}
