import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { RootStores } from "@/core/store/RootStores";
import { reportFailure } from "@/core/utils/reportFailure";
import type { CoinDelegate } from "@/gamification/coins/CoinDelegate";
import type { LearningDayDelegate } from "@/gamification/day/LearningDayDelegate";
import { Navigation } from "@/platform/navigation";
import { notifications } from "@/platform/notifications";
import type { CheckUpdateDelegate } from "@/state/installation/CheckUpdateDelegate";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import { languageStrings, showLanguageMenu } from "@/state/settings/showLanguageMenu";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import type { DeepLinkDelegate } from "./DeepLinkDelegate";
import type { GlobalLookupDelegate } from "./GlobalLookupDelegate";
import { WhatsNewDelegate } from "./WhatsNewDelegate";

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
    private readonly rootStore: Pick<RootStores, "userStore" | "setStore">,
    private readonly helpers: Helpers,
  ) {}

  readonly initOnceData = (goToCourse: Parameters<DeepLinkDelegate["init"]>[0]): void => {
    const { deepLinkDelegate, coinDelegate, globalLookupDelegate } = this.helpers;
    deepLinkDelegate.init(goToCourse);
    globalLookupDelegate.watch();
    this.checkGetLearningInfo(this.initOnceDataLater);
    coinDelegate.fetchCoinHistory();
    this.openLaunchNotification();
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

  private finishOnboarding(): void {
    const { USER_COMPLETED_ONBOARD } = UserExtraDataName;
    if (!this.rootStore.userStore.existingCurrentUser.getSetting(USER_COMPLETED_ONBOARD))
      void saveUserSettings(this.eventBus, { [USER_COMPLETED_ONBOARD]: true });
    this.askOwnLanguage();
  }

  /** Earlier versions took the language of the country for the learner's own, also when it was the one they learn. */
  private askOwnLanguage(): void {
    const { userStore, setStore } = this.rootStore;
    const { OWN_LANGUAGE_ASKED, USER_NATIVE_LANGUAGE } = UserExtraDataName;
    const { learningLanguageCode, storedTranslatedToLanguageCode } = setStore.currentSet ?? {};
    const isDoubtful = learningLanguageCode === storedTranslatedToLanguageCode;
    // Over news of the streak it would be closed unread.
    if (!isDoubtful || userStore.existingCurrentUser.getSetting(OWN_LANGUAGE_ASKED) || Navigation.depth > 0)
      return;
    void saveUserSettings(this.eventBus, { [OWN_LANGUAGE_ASKED]: true });
    showLanguageMenu(this.helpers.navigatorDelegate, languageStrings.askOwn, undefined, (code) => {
      void saveUserSettings(this.eventBus, { [USER_NATIVE_LANGUAGE]: code });
    });
  }
}
