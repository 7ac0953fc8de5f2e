/*
 * Runs the work of one app start, split into what goes out at once and what can wait.
 * `initOnceData` sets up links, lookups, the coin history and the launch notification straight
 * away, and hands `initOnceDataLater` to the start of the learning day as its continuation. That
 * second stage looks for an update, settles onboarding and sets a timer for the work of the other
 * tabs. `stop` ends what is still pending: the timer and the learning day.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { reportFailure } from "@/core/utils/reportFailure";
import { LearningDayDelegate } from "@/gamification/day/LearningDayDelegate";
import { Navigation } from "@/platform/navigation";
import { notifications } from "@/platform/notifications";
import { CheckUpdateDelegate } from "@/state/installation/CheckUpdateDelegate";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import { languageStrings, showLanguageMenu } from "@/state/settings/showLanguageMenu";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import { DeepLinkDelegate } from "./DeepLinkDelegate";
import { GlobalLookupDelegate } from "./GlobalLookupDelegate";
import { WhatsNewDelegate } from "./WhatsNewDelegate";

/**
 * In milliseconds, counted from the end of the learning day's start and not from the opening of
 * the app. News of the version waits another 1000 of its own, so it comes 3000 after that point at
 * the earliest.
 */
const OTHER_TABS_DELAY = 2000;

/** What the app does once each time it is opened: in the first tab, which is there as long as somebody is signed in. */
export class StartUpDelegate {
  /**
   * Unset until `initOnceDataLater` has run. `clearTimeout` accepts undefined, so `stop` may come
   * before that.
   */
  private timer?: ReturnType<typeof setTimeout>;
  private readonly deepLinkDelegate: DeepLinkDelegate;
  private readonly learningDayDelegate: LearningDayDelegate;

  constructor(private readonly screen: ScreenTools) {
    this.deepLinkDelegate = new DeepLinkDelegate(screen);
    this.learningDayDelegate = new LearningDayDelegate(screen);
  }

  readonly initOnceData = (goToCourse: Parameters<DeepLinkDelegate["init"]>[0]): void => {
    // Comes first because the launch notification below goes through the same delegate, which has
    // to know `goToCourse` by then.
    this.deepLinkDelegate.init(goToCourse);
    new GlobalLookupDelegate(this.screen).watch();
    // Not awaited: the coin history and the launch notification don't wait for the learning day.
    this.checkGetLearningInfo(this.initOnceDataLater);
    this.screen.eventBus.publish(createAction(ActionType.COIN__GET_HISTORY));
    this.openLaunchNotification();
  };

  /**
   * `onDone` runs only after a start that succeeded; a failed one is reported and the later stage
   * is left out. As the catch stands behind `then`, it reports what `onDone` throws as well.
   */
  readonly checkGetLearningInfo = (onDone?: () => void): void => {
    this.learningDayDelegate
      .start()
      .then(onDone)
      .catch((failure) => reportFailure(failure, "Start of the learning day"));
  };

  readonly initOnceDataLater = (): void => {
    new CheckUpdateDelegate(this.screen).checkUpdateNative();
    this.finishOnboarding();
    this.timer = setTimeout(() => {
      this.screen.eventBus.publish(createAction(ActionType.TASK__FETCH_WATCH));
      // The Material tab shows nothing until it is opened: too late for news of the version.
      new WhatsNewDelegate(this.screen)
        .checkUpdateNative()
        .catch((failure) => reportFailure(failure, "What's new"));
    }, OTHER_TABS_DELAY);
  };

  /** A blocked account is signed out. */
  readonly checkUser = async (): Promise<void> => {
    const { eventBus, rootStore } = this.screen;
    // A failed request counts as no answer, so being offline signs nobody out.
    const answer = await eventBus.request(ActionType.USER__CHECK).catch(() => undefined);
    if (answer?.blocked)
      new RootScreenDelegate(rootStore.themeStore).setRootToSingleScreen(ScreenName.SIGN_OUT_SCREEN);
  };

  readonly stop = (): void => {
    clearTimeout(this.timer);
    this.learningDayDelegate.stop();
  };

  private openLaunchNotification(): void {
    const notification = notifications.takeLaunchNotification();
    if (notification) this.deepLinkDelegate.deepLinkFromNoti(notification);
  }

  private finishOnboarding(): void {
    const { USER_COMPLETED_ONBOARD } = UserExtraDataName;
    const { eventBus, rootStore } = this.screen;
    if (!rootStore.userStore.existingCurrentUser.getSetting(USER_COMPLETED_ONBOARD))
      void saveUserSettings(eventBus, { [USER_COMPLETED_ONBOARD]: true });
    this.askOwnLanguage();
  }

  /** Earlier versions took the language of the country for the learner's own, also when it was the one they learn. */
  private askOwnLanguage(): void {
    const { eventBus, navigatorDelegate, rootStore } = this.screen;
    const { userStore, setStore } = rootStore;
    const { OWN_LANGUAGE_ASKED, USER_NATIVE_LANGUAGE } = UserExtraDataName;
    const { learningLanguageCode, storedTranslatedToLanguageCode } = setStore.currentSet ?? {};
    // Learning "en" with a stored "en" is doubtful; learning "en" with a stored "vi" is not, and
    // the learner is never asked.
    const isDoubtful = learningLanguageCode === storedTranslatedToLanguageCode;
    // Over news of the streak it would be closed unread.
    if (!isDoubtful || userStore.existingCurrentUser.getSetting(OWN_LANGUAGE_ASKED) || Navigation.depth > 0)
      return;
    // Saved before the menu opens, so a learner who closes it without choosing is not asked again.
    // The return above leaves the flag unset, so a question held back by another screen can still
    // come at a later start.
    void saveUserSettings(eventBus, { [OWN_LANGUAGE_ASKED]: true });
    showLanguageMenu(navigatorDelegate, languageStrings.askOwn, undefined, (code) => {
      void saveUserSettings(eventBus, { [USER_NATIVE_LANGUAGE]: code });
    });
  }
}
