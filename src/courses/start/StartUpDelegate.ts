import type { CheckUpdateDelegate } from "@/account/CheckUpdateDelegate";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { RootStores } from "@/core/store/RootStores";
import { makeSetCourseReview } from "@/core/text/makeCourseReviewIds";
import { reportFailure } from "@/core/utils/reportFailure";
import type { CoinDelegate } from "@/gamification/coins/CoinDelegate";
import type { LearningInfoDelegate } from "@/gamification/learning/LearningInfoDelegate";
import { notifications } from "@/platform/notifications";
import type { DeepLinkDelegate } from "@/state/links/DeepLinkDelegate";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import { WhatsNewDelegate } from "@/state/whatsNew/WhatsNewDelegate";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import type { GlobalLookupDelegate } from "./GlobalLookupDelegate";
import { showStreakNews } from "./showStreakNews";

const OTHER_TABS_DELAY = 2000;

interface Helpers {
  dialogDelegate: DialogDelegate;
  navigatorDelegate: NavigatorDelegate;
  rootScreenDelegate: RootScreenDelegate;
  deepLinkDelegate: DeepLinkDelegate;
  coinDelegate: CoinDelegate;
  learningInfoDelegate: LearningInfoDelegate;
  checkUpdateDelegate: CheckUpdateDelegate;
  globalLookupDelegate: GlobalLookupDelegate;
}

/** What the app does once each time it is opened: in the first tab, which is there as long as somebody is signed in. */
export class StartUpDelegate {
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly eventBus: EventBus,
    private readonly rootStore: Pick<RootStores, "userStore" | "setStore" | "networkStore">,
    private readonly helpers: Helpers,
  ) {}

  readonly initOncedata = (goToCourse: Parameters<DeepLinkDelegate["init"]>[0]): void => {
    const { deepLinkDelegate, coinDelegate, globalLookupDelegate } = this.helpers;
    deepLinkDelegate.init(goToCourse);
    globalLookupDelegate.watch();
    const goOn = () => {
      this.checkGetLearningInfo(this.initOnceDataLater);
      this.openLaunchNotification();
    };
    // Without the coin service the learner's day begins all the same.
    coinDelegate.getCoinHistory({ onSucceeded: goOn, onFailed: goOn });
  };

  readonly checkGetLearningInfo = (onDone: () => void = () => {}): void => {
    const { dialogDelegate, learningInfoDelegate } = this.helpers;
    const { setStore, networkStore } = this.rootStore;
    const courseSetId = makeSetCourseReview(this.user.userId);
    learningInfoDelegate
      .init(setStore.currentSet?.setId, courseSetId, () => {
        // Who has no network knows why today's record did not come.
        if (networkStore.isConnected) learningInfoDelegate.onShowCheckMatchDayFalse();
        showStreakNews(learningInfoDelegate, dialogDelegate, this.goToKestStore)
          .catch((failure) => reportFailure(failure, "Streak news"))
          .then(onDone);
      })
      .catch((failure) => reportFailure(failure, "Start of the learning day"));
  };

  readonly initOnceDataLater = (): void => {
    this.helpers.checkUpdateDelegate.checkUpdateNative();
    this.finishOnboarding();
    this.eventBus.publish(createAction(ActionType.API__GET_PHONETIC_INIT));
    this.timer = setTimeout(() => {
      this.eventBus.publish(createAction(ActionType.TASK__FETCH_WATCH));
      // The other tabs are built when they are first opened: too late for news of the version.
      new WhatsNewDelegate(this.helpers.navigatorDelegate, this.rootStore.userStore)
        .checkUpdateNative()
        .catch((failure) => reportFailure(failure, "What's new"));
    }, OTHER_TABS_DELAY);
  };

  /** A blocked account is signed out. */
  readonly checkUser = async (): Promise<void> => {
    const answer = await this.eventBus.request(ActionType.USER__CHECK).catch(() => undefined);
    if (answer?.blocked) this.helpers.rootScreenDelegate.setRootToSingleScreen(ScreenName.SIGN_OUT_SCREEN);
  };

  readonly stop = (): void => clearTimeout(this.timer);

  private openLaunchNotification(): void {
    const notification = notifications.takeLaunchNotification();
    if (notification) this.helpers.deepLinkDelegate.deepLinkFromNoti(notification);
  }

  /** Who has chosen no language of their own most likely speaks that of the country they are in. */
  private finishOnboarding(): void {
    const { nativeLanguage } = this.user;
    const { langNativeCode } = this.rootStore.networkStore;
    if (!nativeLanguage && !langNativeCode) return;
    const isOnboarded = this.user.getSetting(UserExtraDataName.USER_COMPLETED_ONBOARD);
    if (nativeLanguage && isOnboarded) return;
    void saveUserSettings(this.eventBus, {
      [UserExtraDataName.USER_NATIVE_LANGUAGE]: nativeLanguage ? undefined : langNativeCode,
      [UserExtraDataName.USER_COMPLETED_ONBOARD]: isOnboarded ? undefined : true,
    });
  }

  private readonly goToKestStore = (): void =>
    this.helpers.navigatorDelegate.push(ScreenName.KEST_STORE_SCREEN);

  private get user() {
    return this.rootStore.userStore.existingCurrentUser;
  }
}
