import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { RootStores } from "@/core/store/RootStores";
import { reportFailure } from "@/core/utils/reportFailure";
import type { CoinDelegate } from "@/gamification/coins/CoinDelegate";
import type { LearningDayDelegate } from "@/gamification/day/LearningDayDelegate";
import { notifications } from "@/platform/notifications";
import type { CheckUpdateDelegate } from "@/state/installation/CheckUpdateDelegate";
import type { DeepLinkDelegate } from "@/state/links/DeepLinkDelegate";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import { WhatsNewDelegate } from "@/state/whats-new/WhatsNewDelegate";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import type { GlobalLookupDelegate } from "./GlobalLookupDelegate";

const OTHER_TABS_DELAY = 2000;

interface Helpers {
  navigatorDelegate: NavigatorDelegate;
  rootScreenDelegate: RootScreenDelegate;
  deepLinkDelegate: DeepLinkDelegate;
  coinDelegate: CoinDelegate;
  learningDayDelegate: LearningDayDelegate;
  checkUpdateDelegate: CheckUpdateDelegate;
  globalLookupDelegate: GlobalLookupDelegate;
}

/** What the app does once each time it is opened: in the first tab, which is there as long as somebody is signed in. */
export class StartUpDelegate {
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly eventBus: EventBus,
    private readonly rootStore: Pick<RootStores, "userStore" | "networkStore">,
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

  readonly checkGetLearningInfo = (onDone?: () => void): void => {
    this.helpers.learningDayDelegate
      .start()
      .then(onDone)
      .catch((failure) => reportFailure(failure, "Start of the learning day"));
  };

  readonly initOnceDataLater = (): void => {
    this.helpers.checkUpdateDelegate.checkUpdateNative();
    this.finishOnboarding();
    this.timer = setTimeout(() => {
      this.eventBus.publish(createAction(ActionType.TASK__FETCH_WATCH));
      // The Material tab shows nothing until it is opened: too late for news of the version.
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

  readonly stop = (): void => {
    clearTimeout(this.timer);
    this.helpers.learningDayDelegate.stop();
  };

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

  private get user() {
    return this.rootStore.userStore.existingCurrentUser;
  }
}
