import { computed, type IObservableValue, runInAction } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { CoinActivity } from "@/core/enums/CoinActivity";
import { ScreenName } from "@/core/enums/ScreenName";
import { ScreenState } from "@/core/enums/ScreenState";
import type { Observer } from "@/core/observer/Observer";
import type { AdDelegate } from "@/state/ads/AdDelegate";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { gameViewStrings } from "../stage/gameViewStrings";

export interface LessonWithAd {
  readonly screenName: ScreenName;
  readonly screenState: ScreenState;
  readonly vocabularyList: { readonly size: number };
  readonly saveState: IObservableValue<ActivityState>;
  readonly shouldShowAdOrGoogleConsentForm: IObservableValue<boolean>;
}

/** Shows the ad, or the question for consent to ads, that may be due after a lesson. */
export class AdAfterLessonDelegate {
  /** An ad screen that could not be opened must not bar the way out a second time. */
  private hasTried = false;

  constructor(
    private readonly observer: Observer,
    private readonly screen: LessonWithAd,
    private readonly adDelegate: AdDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly dialogDelegate: DialogDelegate,
  ) {}

  /** Loads the ad while the lesson runs. It is due once the lesson is finished, unless saving it has failed. */
  autoPrepareAd(isFinished: () => boolean): void {
    const { observer, screen, adDelegate } = this;
    // Computed, so that terms which come later do not ask again after a failed load.
    const shouldLoad = computed(() => !isFinished() && adDelegate.shouldLoadAd(screen.vocabularyList.size));
    observer.autorun(() => {
      if (shouldLoad.get()) adDelegate.loadAd();
    });
    observer.autorun(() => {
      const isOver = isFinished() && screen.saveState.get() !== ActivityState.ERROR;
      const isDue = isOver && adDelegate.shouldShowAdOrGoogleConsentForm;
      runInAction(() => screen.shouldShowAdOrGoogleConsentForm.set(isDue));
    });
  }

  showAdOrGoogleConsentForm(onClose: (wasShown: boolean) => void): void {
    this.navigatorDelegate.push(ScreenName.AD_SCREEN, { actionPro: this.screen.screenName, onClose });
  }

  /**
   * Leaves the lesson by way of the ad if one is due; otherwise the caller goes on.
   *
   * @param next follows when the lesson has gone
   */
  handleShowAdOrGoogleConsentForm(next?: () => void): boolean {
    if (this.hasTried || !this.screen.shouldShowAdOrGoogleConsentForm.get()) return false;
    this.hasTried = true;
    const leave = (wasShown: boolean) => {
      if (next && !wasShown)
        this.observer.when(() => this.screen.screenState === ScreenState.UNMOUNTED, next);
      this.navigatorDelegate.dismissScreen();
      if (wasShown)
        this.dialogDelegate.showGiftLightBox(
          CoinActivity.VIEW_ADS,
          gameViewStrings.adGiftTitle,
          gameViewStrings.adGiftDescription,
          next,
        );
    };
    // The result is saved first.
    this.observer.when(
      () => this.screen.saveState.get() !== ActivityState.ACTIVE,
      () => this.showAdOrGoogleConsentForm(leave),
    );
    return true;
  }

  /** While an ad is due, the lesson cannot be swiped away. */
  autoDisablePopGestureWhenAdRequiredToShow(): void {
    this.observer.autorun(() => {
      if (this.screen.shouldShowAdOrGoogleConsentForm.get())
        this.navigatorDelegate.mergeOptions({ popGesture: false });
    });
  }
}
