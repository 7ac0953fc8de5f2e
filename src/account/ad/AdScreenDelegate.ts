import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { on } from "@/core/events/on";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ObservableAdScreen } from "./ObservableAdScreen";

export class AdScreenDelegate {
  private timer?: ReturnType<typeof setTimeout>;
  private hasLeft = false;

  constructor(
    private readonly eventBus: EventBus,
    private readonly observableScreen: ObservableAdScreen,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  /** The ad saga asks for consent instead, where that is still needed. */
  showAdOrGoogleConsentForm(actionPro: unknown): void {
    this.eventBus.publish(createAction(ActionType.AD__SHOW_AD, { actionPro }));
  }

  autoPopOnAdClosedOrConsentStatusChanged(): void {
    this.eventBus.subscribe(on([ActionType.AD__AD_CLOSED, ActionType.AD__CONSENT_STATUS_CHANGED], this.back));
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
    this.eventBus.publish(createAction(ActionType.AD__CLEAR_AD));
  }
}
