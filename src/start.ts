/*
 * Starts the app. The core with its stores and event buses comes first, because nearly everything
 * after it is given one or the other. Failure reporting, shared services and screens are set up
 * before the core runs; then come the watchers that follow language, reminders, data sharing and
 * session. The first screen is opened last, while work such as restoring the language may still be
 * going on.
 */
import { autorun, configure, onReactionError } from "mobx";
import { config } from "@/core/config/config";
import { createCore } from "@/core/saga/createCore";
import { LearnerClock } from "@/state/learning-info/LearnerClock";
import { DataSharingDelegate } from "@/state/settings/DataSharingDelegate";
import { setUpSpeechService } from "@/state/speech/getSpeechService";
import { setSoundSwitch } from "@/ui-framework/sounds/soundEffects";
import { watchSession } from "./account/session/watchSession";
import { RequestError } from "./core/actions/RequestError";
import { analyticsClient } from "./core/analytics/RemoteLogger";
import { env } from "./core/config/env";
import { crashReports } from "./core/crash-reports/crashReports";
import { ScreenName } from "./core/enums/ScreenName";
import { Observer } from "./core/observer/Observer";
import { ServiceRegistry } from "./core/store/ServiceRegistry";
import { getLanguage } from "./core/strings/currentLanguage";
import { fontFiles } from "./core/theme/fontFiles";
import { addFailureListener, reportFailure } from "./core/utils/reportFailure";
import { createDatabaseServices } from "./database/createDatabaseServices";
import { features, screens } from "./features";
import { database } from "./platform/database";
import { fonts } from "./platform/fonts";
import { pageLanguage } from "./platform/page-language";
import { splashScreen } from "./platform/splash-screen";
import { restoreLanguage } from "./state/display-language/DisplayLanguageDelegate";
import { keepOnDevice } from "./state/installation/keepOnDevice";
import { keepReminders } from "./state/reminders/keepReminders";
import { keepTheme } from "./state/theme/keepTheme";
import { offerToLoadAgain } from "./ui-framework/messages/offerToLoadAgain";
import { ObservableLightBox } from "./ui-framework/models/ObservableLightBox";
import { ObservableScreenRegistry } from "./ui-framework/models/ObservableScreenRegistry";
import { registerScreens } from "./ui-framework/registration/registerScreens";
import { setDefaultNavigationOptions } from "./ui-framework/registration/setDefaultNavigationOptions";
import { RootScreenDelegate } from "./ui-framework/root/RootScreenDelegate";

/** Builds what lives as long as the app does, and opens the first screen. Nothing here waits. */
export function start(): void {
  // Comes before all other work, so the splash screen is held while the rest is built.
  splashScreen.keep();
  fonts.load(fontFiles);
  // Stores change in sagas, delegates and reducers alike, each of them within one step of the event thread.
  configure({ enforceActions: "never" });
  // getUtcOffset uses clock, which is declared below because it needs the core's store. The
  // function puts off the reading; a call before that declaration has run would throw.
  const core = createCore({
    env,
    config,
    services: { ...createDatabaseServices(database), getUtcOffset: () => clock.utcOffset },
    tables: features,
    enableLogging: env.ENABLE_ACTION_LOGGING,
  });
  const clock: LearnerClock = new LearnerClock(core.rootStore);
  // From here on reported failures also land in the event store, as the message of an Error or
  // else as the thrown value itself.
  addFailureListener((failure, place, isAnswered) => {
    // The store has it from the answer.
    if (isAnswered || failure instanceof RequestError) return;
    core.rootStore.eventStore.add({ place, message: failure instanceof Error ? failure.message : failure });
  });
  // MobX catches what a reaction throws, so without this such failures would not reach
  // reportFailure and the listener above.
  onReactionError((failure) => reportFailure(failure, "A reaction"));
  const observableLightBox = new ObservableLightBox();
  const observableScreenRegistry = new ObservableScreenRegistry();
  ServiceRegistry.registerAll({
    rootStore: core.rootStore,
    eventBusFactory: core.eventBusFactory,
    observableScreenRegistry,
    observableLightBox,
    // The clip code is loaded on first use. The second argument of then handles a failed import
    // alone; an error thrown by openClip itself is not taken for a loading failure.
    openClip: (...clip) =>
      import("./games/clips/cut/openClip").then(
        ({ openClip }) => openClip(...clip, core.rootStore),
        (failure) => {
          // Trying again goes through the registry with the same arguments, and so repeats the
          // import as well.
          offerToLoadAgain(failure, "Opening a clip", () => ServiceRegistry.services.openClip(...clip));
        },
      ),
  });
  setUpSpeechService({
    eventBus: core.eventBusFactory.createBus(),
    // Passed as functions, so the speech service gets the settings and connection of the moment it
    // asks, not those at the start.
    getLocalSettings: () => core.rootStore.settingLocalStore.data,
    // Compared with false, so a connection state that is not known yet does not count as offline.
    isOffline: () => core.rootStore.networkStore.isConnected === false,
  });
  setSoundSwitch(() => core.rootStore.userStore.settings.gameSettings.soundEffects);
  setDefaultNavigationOptions();
  registerScreens(screens);
  // Runs after the services and screens are registered, so that sagas find them in place.
  core.run();
  // Sets the language at once, and again when an observable value read by getLanguage changes.
  autorun(() => pageLanguage.set(getLanguage()));
  keepReminders(core.eventBusFactory.createBus(), core.rootStore);
  analyticsClient.setUp();
  // Both receivers are handed to one delegate, so analytics and crash reports follow the same data
  // sharing choice.
  new DataSharingDelegate(core.eventBusFactory.createBus(), new Observer(), core.rootStore, [
    analyticsClient,
    crashReports,
  ]).autoToggleDataSharing();
  watchSession(core.eventBusFactory.createBus(), core.rootStore, observableLightBox);
  // This and the next two calls are started without waiting, so the first screen may open before
  // they are done.
  void keepOnDevice(core.rootStore, observableScreenRegistry);
  void restoreLanguage();
  void keepTheme(core.rootStore);
  // Needs the registered screens and comes after core.run, so the sagas have been started by the
  // time the first screen opens.
  new RootScreenDelegate(core.rootStore.themeStore).setRootToSingleScreen(ScreenName.PRELOAD_SCREEN);
}
