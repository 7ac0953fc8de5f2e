/*
 * Checks when an ad or the consent form is due after a lesson, and what follows once it closes.
 * `finishLesson` plays a whole lesson against a test core with fake navigation: it prepares the
 * ad, answers the load, ends the lesson and counts its terms. The tests then ask the delegate for
 * the way out and drive the rest by changing the screen's observables or calling the `onClose`
 * handlers that the fakes recorded.
 */
import { configure, observable } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ActivityState } from "@/core/enums/ActivityState";
import { ConsentStatus } from "@/core/enums/ConsentStatus";
import { ScreenName } from "@/core/enums/ScreenName";
import { ScreenState } from "@/core/enums/ScreenState";
import { on } from "@/core/events/on";
import { createTestCore } from "@/core/testing/createTestCore";
import { DefaultRemoteConfig } from "@/database/models/RemoteConfigModel";
import { stores } from "@/stores";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { AdAfterLessonDelegate } from "./AdAfterLessonDelegate";

// The tests assign to stores and observables outside actions, which MobX would otherwise warn
// about.
configure({ enforceActions: "never" });

/**
 * With these values an ad is due: 40 terms before and 10 in the lesson make the 50 between ads.
 * Each case changes only what it is about.
 */
const usual = {
  isEnabled: true,
  isConnected: true,
  reviewedBefore: 40,
  consentStatus: ConsentStatus.PERSONALIZED,
  loads: true,
  saveState: ActivityState.INACTIVE,
};

/** A lesson of ten terms, where an ad comes after fifty. */
function finishLesson(changes: Partial<typeof usual>) {
  const { isEnabled, isConnected, reviewedBefore, consentStatus, loads, saveState } = {
    ...usual,
    ...changes,
  };
  const { bus, rootStore } = createTestCore({ stores });
  const { adStore, userStore, networkStore, remoteConfigStore } = rootStore;
  const ad = { isEnabled, termsBetweenAds: 50 };
  remoteConfigStore.remoteConfig = { ...DefaultRemoteConfig, supportedLanguagePairs: [], ad };
  userStore.setUser({ userId: "ann", email: "a@b.c", username: "a" });
  networkStore.isConnected = isConnected;
  Object.assign(adStore, { isInitialized: true, requestLocation: true, consentStatus });
  adStore.numberOfTermsReviewed = reviewedBefore;
  const load = jest.fn();
  // Has to come before `autoPrepareAd`, whose autorun may ask for the ad at once.
  bus.subscribe(on(ActionType.AD__LOAD_AD, load));
  // Shallow, so the boxes stay boxes with `get` and `set`, while assigning `screenState` still
  // wakes whoever waits for it.
  const screen = observable.object(
    {
      screenName: ScreenName.WRITING_LESSON_SCREEN,
      screenState: ScreenState.MOUNTED,
      vocabularyList: { size: 10 },
      saveState: observable.box(saveState),
      shouldShowAdOrGoogleConsentForm: observable.box(false),
    },
    {},
    { deep: false },
  );
  const isFinished = observable.box(false);
  const navigator = createFakeNavigator();
  const opened = createFakeScreen({ eventBus: bus, rootStore, navigatorDelegate: navigator });
  const delegate = new AdAfterLessonDelegate(opened, screen);
  delegate.autoPrepareAd(() => isFinished.get());
  // Stands in for the answer to the load: without a request nothing is loaded, even where `loads`
  // is true.
  adStore.isAdLoaded = loads && load.mock.calls.length > 0;
  // Finished first, counted second. The other way round, the delegate would be asked about loading
  // once more, with the ten terms already counted and still taken as to come.
  isFinished.set(true);
  adStore.numberOfTermsReviewed += 10;
  return { delegate, load, screen, navigator };
}

// The columns are the changes, how often an ad is requested, and whether the way out leads through
// the ad screen. Missing consent is due without any load, but only online. A failed save comes
// after the load, so that case has one request and still nothing due.
test.each([
  ["the fiftieth term", {}, 1, true],
  ["the forty-ninth", { reviewedBefore: 39 }, 0, false],
  ["consent still needed", { consentStatus: ConsentStatus.UNKNOWN }, 0, true],
  ["consent still needed, offline", { consentStatus: ConsentStatus.UNKNOWN, isConnected: false }, 0, false],
  ["ads switched off", { isEnabled: false }, 0, false],
  ["a failed load", { loads: false }, 1, false],
  ["a result that is not saved", { saveState: ActivityState.ERROR }, 1, false],
])("%s", (_, changes, loadCount, isDue) => {
  const { delegate, load } = finishLesson(changes);
  expect(load).toHaveBeenCalledTimes(loadCount);
  expect(delegate.handleShowAdOrGoogleConsentForm()).toBe(isDue);
  // The second call is false in every case: either nothing was due, or the one attempt has been
  // used.
  expect(delegate.handleShowAdOrGoogleConsentForm()).toBe(false);
});

test("the ad waits for a result that is still being saved", () => {
  const { delegate, screen, navigator } = finishLesson({ saveState: ActivityState.ACTIVE });
  // True already while saving, as the caller must not leave by itself; only the push is held back.
  expect(delegate.handleShowAdOrGoogleConsentForm()).toBe(true);
  expect(navigator.push).not.toHaveBeenCalled();
  screen.saveState.set(ActivityState.INACTIVE);
  expect(navigator.push).toHaveBeenCalledTimes(1);
});

test("the next lesson begins when this one has gone, and after an ad when its coins are taken", () => {
  const open = () => {
    const lesson = finishLesson({});
    const next = jest.fn();
    // The save state is inactive here, so the ad screen is pushed within this call and its
    // `onClose` can be read right after.
    lesson.delegate.handleShowAdOrGoogleConsentForm(next);
    const [, { onClose }] = lesson.navigator.push.mock.lastCall as unknown as [
      ScreenName,
      { onClose(wasShown: boolean): void },
    ];
    return { ...lesson, next, onClose };
  };
  const asked = open();
  asked.onClose(false);
  expect(asked.next).not.toHaveBeenCalled();
  // Without an ad shown, `next` waits for the lesson's screen to unmount.
  asked.screen.screenState = ScreenState.UNMOUNTED;
  expect(asked.next).toHaveBeenCalledTimes(1);

  const shown = open();
  shown.onClose(true);
  shown.screen.screenState = ScreenState.UNMOUNTED;
  // After an ad, unmounting is not enough: `next` is handed to the gift box and runs when that
  // closes.
  expect(shown.next).not.toHaveBeenCalled();
  const gift = shown.navigator.showLightBox.mock.lastCall as unknown as [ScreenName, { onClose(): void }];
  gift[1].onClose();
  expect(shown.next).toHaveBeenCalledTimes(1);
});
