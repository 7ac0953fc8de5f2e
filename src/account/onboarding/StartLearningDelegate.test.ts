/*
 * Runs the start of learning against a test server with a real store and event bus, while
 * navigator, dialogs and the switch to the tabs are faked. Each run ends in one of two ways, and
 * start turns both into a value: "tabs" with the screen name, or the error code of the failure
 * dialog. The tests then read the stores to see what became of the answers. They share one server,
 * but each opens its own app.
 */
import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { setFailureReporter } from "@/core/utils/reportFailure";
import type { OnboardingSetting } from "@/state/onboarding/ObservableOnboardingSettingStore";
import { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { createAccountApp } from "../testing/createAccountApp";
import { StartLearningDelegate } from "./StartLearningDelegate";

let server: TestServer;
beforeAll(async () => {
  // One test provokes a failure on purpose, which need not be reported.
  setFailureReporter(() => {});
  server = await startTestServer();
});
afterAll(() => server.close());

/**
 * The default is worked out at each call, so server is already set by beforeAll.
 */
async function open(url = server.url) {
  const app = await createAccountApp(url);
  runInAction(() => {
    app.rootStore.networkStore.isConnected = true;
  });
  // Replaced by each start. The fakes below look it up when they are called, so they settle the
  // latest promise; starts must therefore follow one another.
  let end = (_: unknown) => {};
  // The delegate makes its own RootScreenDelegate, so the method is replaced on the prototype.
  jest
    .spyOn(RootScreenDelegate.prototype, "setRootToTabBasedScreen")
    .mockImplementation((name?: string) => end(`tabs ${name ?? ""}`));
  const dialogDelegate = createFakeDialogs({ showFailedDialog: ({ errorCode }) => end(errorCode) });
  const navigator = createFakeNavigator();
  const delegate = new StartLearningDelegate(
    createFakeScreen({
      eventBus: app.bus,
      rootStore: app.rootStore,
      navigatorDelegate: navigator,
      dialogDelegate,
    }),
  );
  const start = (setting?: OnboardingSetting) =>
    new Promise((resolve) => {
      // Has to be in place before the delegate runs, or an early end would be lost.
      end = resolve;
      delegate.handleLanguageSetting(setting);
    });
  return { ...app, delegate, start, navigator };
}

test("the first answers become a guest's word book and settings", async () => {
  const { rootStore, start, ask } = await open();
  const setting = {
    languageCode: "ja",
    translationCode: "zh",
    level: "intermediate",
    goalId: 1,
    reminded: "8:05 PM",
    typeLearning: "type1",
    firstMaterial: ScreenName.EXPLORE_SCREEN,
  };
  runInAction(() => {
    rootStore.onboardingSettingStore.onboardingSetting = setting;
  });
  // firstMaterial is given, so the language has no say in which tab opens.
  expect(await start(setting)).toBe("tabs EXPLORE_SCREEN");

  const { userStore, setStore, onboardingSettingStore } = rootStore;
  expect(setStore.currentSet?.learningLanguageCode).toBe("ja");
  // Fetched by an action instead of read from the store. The set is named after the entry for "ja"
  // in the language table.
  const { setList } = await ask(ActionType.SET__FETCH_ALL, {});
  expect(setList).toMatchObject([{ setName: "Japanese", translatedToLanguageCode: "zh" }]);
  const user = userStore.existingCurrentUser;
  expect(user).toMatchObject({ provider: "guest", nativeLanguage: "zh", level: 3, goalId: 1 });
  // One answer feeds both reminders: 8:05 PM is split into hours 20 and minutes 5 here, and stays
  // a text in the notification below.
  expect(user.globalReminder).toMatchObject({ reminderEnabled: true, hours: 20, minutes: 5 });
  expect(user.notification).toEqual({ dailyTrainingReminder: true, reminderMeAt: "8:05 PM" });
  expect(user.getSetting(UserExtraDataName.USER_COMPLETED_ONBOARD)).toBe(true);
  // Naming a way of learning stores an empty list of topics; without that answer the setting would
  // be left undefined.
  expect(user.getSetting(UserExtraDataName.USER_FAVORITE_TOPIC)).toEqual([]);
  // A later sign-in does not write the answers over what was chosen since.
  expect(onboardingSettingStore.onboardingSetting).toMatchObject({
    translationCode: "",
    translationCodeToTracking: "zh",
    typeLearning: "type1",
  });
});

test("who learns what no course teaches begins with words, and who wants no reminder gets none", async () => {
  const { rootStore, start } = await open();
  // The refusal matters: with neither a time nor a refusal, no reminder settings would be written
  // at all.
  expect(await start({ languageCode: "fr", translationCode: "en", refusesReminder: true })).toBe(
    "tabs MY_LIBRARY_SCREEN",
  );
  expect(rootStore.userStore.existingCurrentUser).toMatchObject({
    globalReminder: { reminderEnabled: false },
    notification: { dailyTrainingReminder: false },
  });
});

test("who answers nothing starts with English, and the next try after a failure goes on with their guest", async () => {
  const { rootStore, delegate, start, ask } = await open();
  const { onboardingSettingStore, setStore, userStore, networkStore } = rootStore;
  // No translationCode is given in this test, so the learner's own language has to be found, and
  // the set below is expected to have this one.
  runInAction(() => {
    networkStore.langNativeCode = "vi";
  });
  // This guest is not made by the delegate, so its id is not kept as guestId and the first start
  // must make another.
  await ask(ActionType.USER__SIGN_IN_AS_GUEST);
  const other = userStore.existingCurrentUser.userId;
  // Without a name no set can be added.
  expect(await start({ languageCode: "" })).toBeDefined();
  // A flag left on would make the next start return at once, and its promise would never settle.
  expect(delegate.isStarting).toBe(false);
  const guest = userStore.existingCurrentUser;
  expect(guest.userId).not.toBe(other);

  // No language is given either, so the taught one is assumed and no particular tab is asked for.
  expect(await start()).toBe("tabs ");
  // The first try had signed the guest in before it failed, and the id it kept is recognised now.
  expect(userStore.existingCurrentUser.userId).toBe(guest.userId);
  expect(setStore.currentSet).toMatchObject({
    learningLanguageCode: "en",
    storedTranslatedToLanguageCode: "vi",
  });
  // A guess is no choice.
  expect(guest.nativeLanguage).toBeUndefined();
  // A reminder was neither chosen nor refused, so the delegate sends no settings for it.
  expect(guest.notification).toBeUndefined();
  // The answers are stored only along with a translationCode that was given.
  expect(onboardingSettingStore.onboardingSetting).toBeUndefined();
});

test("whose own language nothing tells is asked for it", async () => {
  const { rootStore, start, navigator } = await open();
  // Not awaited yet: the delegate stops at the language menu, and the promise settles only after a
  // choice.
  const started = start();
  // The language is asked for before the sign-in, so leaving the menu creates no guest.
  expect(rootStore.userStore.currentUser).toBeUndefined();
  // Choosing Spanish starts again with "es" as translationCode. It now counts as an answer and,
  // unlike a guess, is saved as the native language.
  navigator.showSelectionMenu.mock.lastCall?.[0].items.get("es")?.onPress();
  expect(await started).toBe("tabs ");
  expect(rootStore.setStore.currentSet?.storedTranslatedToLanguageCode).toBe("es");
  expect(rootStore.userStore.currentUser?.nativeLanguage).toBe("es");
});
