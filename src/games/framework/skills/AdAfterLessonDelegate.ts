import type { IObservableValue } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { Observer } from "@/core/observer/Observer";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";

/** Shows the ad, or the question for consent to ads, that may be due after a lesson. */
export class AdAfterLessonDelegate {
  constructor(
    private readonly observer: Observer,
    private readonly shouldShowAdOrGoogleConsentForm: IObservableValue<boolean>,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  showAdOrGoogleConsentForm(onClose: () => void): void {
    this.navigatorDelegate.push(ScreenName.AD_SCREEN, { onClose });
  }

  /** Leaves the lesson by way of the ad if one is due; otherwise the caller goes on. */
  handleShowAdOrGoogleConsentForm(): boolean {
    const isDue = this.shouldShowAdOrGoogleConsentForm.get();
    if (isDue) this.showAdOrGoogleConsentForm(() => this.navigatorDelegate.dismissScreen());
    return isDue;
  }

  /** While an ad is due, the lesson cannot be swiped away. */
  autoDisablePopGestureWhenAdRequiredToShow(): void {
    this.observer.autorun(() => {
      if (this.shouldShowAdOrGoogleConsentForm.get())
        this.navigatorDelegate.mergeOptions({ popGesture: false });
    });
  }
}
