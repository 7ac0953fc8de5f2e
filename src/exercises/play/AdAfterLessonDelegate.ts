import { computed, type IObservableValue, runInAction } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { CoinActivity } from "@/core/enums/CoinActivity";
import { ScreenName } from "@/core/enums/ScreenName";
import { ScreenState } from "@/core/enums/ScreenState";
import { AdDelegate } from "@/state/ads/AdDelegate";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { gameViewStrings } from "../stage/gameViewStrings";

export interface LessonWithAd {
  readonly screenName: ScreenName;
  readonly screenState: ScreenState;
  readonly vocabularyList: { readonly size: number };
  readonly saveState: IObservableValue<ActivityState>;
  readonly shouldShowAdOrGoogleConsentForm: IObservableValue<boolean>;
}

type Opened = Pick<ScreenTools, "eventBus" | "navigatorDelegate" | "observer" | "rootStore">;

/** Shows the ad, or the question for consent to ads, that may be due after a lesson. */
export class AdAfterLessonDelegate {
  /** An ad screen that could not be opened must not bar the way out a second time. */
  private hasTried = false;

  private readonly adDelegate: AdDelegate;

  constructor(
    private readonly screen: Opened,
    private readonly lesson: LessonWithAd,
  ) {
    this.adDelegate = new AdDelegate(screen);
  }

  /** Loads the ad while the lesson runs. It is due once the lesson is finished, unless saving it has failed. */
  autoPrepareAd(isFinished: () => boolean): void {
    const { adDelegate, lesson } = this;
    const { observer } = this.screen;
    // Computed, so that terms which come later do not ask again after a failed load.
    const shouldLoad = computed(() => !isFinished() && adDelegate.shouldLoadAd(lesson.vocabularyList.size));
    observer.autorun(() => {
      if (shouldLoad.get()) adDelegate.loadAd();
    });
    observer.autorun(() => {
      const isOver = isFinished() && lesson.saveState.get() !== ActivityState.ERROR;
      const isDue = isOver && adDelegate.shouldShowAdOrGoogleConsentForm;
      runInAction(() => lesson.shouldShowAdOrGoogleConsentForm.set(isDue));
    });
  }

  showAdOrGoogleConsentForm(onClose: (wasShown: boolean) => void): void {
    this.screen.navigatorDelegate.push(ScreenName.AD_SCREEN, { actionPro: this.lesson.screenName, onClose });
  }

  /**
   * Leaves the lesson by way of the ad if one is due; otherwise the caller goes on.
   *
   * @param next follows when the lesson has gone
   */
  handleShowAdOrGoogleConsentForm(next?: () => void): boolean {
    if (this.hasTried || !this.lesson.shouldShowAdOrGoogleConsentForm.get()) return false;
    this.hasTried = true;
    const leave = (wasShown: boolean) => {
      if (next && !wasShown)
        this.screen.observer.when(() => this.lesson.screenState === ScreenState.UNMOUNTED, next);
      this.screen.navigatorDelegate.dismissScreen();
      if (wasShown)
        this.screen.navigatorDelegate.showLightBox(ScreenName.GIFT_LIGHT_BOX_SCREEN, {
          coinActivity: CoinActivity.VIEW_ADS,
          title: gameViewStrings.adGiftTitle,
          description: gameViewStrings.adGiftDescription,
          onClose: next,
        });
    };
    // The result is saved first.
    this.screen.observer.when(
      () => this.lesson.saveState.get() !== ActivityState.ACTIVE,
      () => this.showAdOrGoogleConsentForm(leave),
    );
    return true;
  }

  /** While an ad is due, the lesson cannot be swiped away. */
  autoDisablePopGestureWhenAdRequiredToShow(): void {
    this.screen.observer.autorun(() => {
      if (this.lesson.shouldShowAdOrGoogleConsentForm.get())
        this.screen.navigatorDelegate.mergeOptions({ popGesture: false });
    });
  }
}

/** Begins at once to follow the lesson, until its screen is left. */
export function createAdAfterLesson(
  screen: Opened,
  lesson: LessonWithAd,
  isFinished: () => boolean,
): AdAfterLessonDelegate {
  const delegate = new AdAfterLessonDelegate(screen, lesson);
  delegate.autoPrepareAd(isFinished);
  delegate.autoDisablePopGestureWhenAdRequiredToShow();
  return delegate;
}
