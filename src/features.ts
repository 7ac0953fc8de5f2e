/*
 * Gathers what the parts of the app offer into the tables from which it is put together: stores
 * and sagas for the core, screens by name, and views that are loaded on demand. Importing this
 * module also registers the reader's library shelves, as a side effect. A part that is not listed
 * here stays unknown to these tables, even if its own module is complete.
 */
import { accountSagas } from "@/account/sagas/accountSagas";
import type { CoreTables } from "@/core/saga/createCore";
import { accountScreens } from "./account/accountScreens";
import { onboardingScreens } from "./account/onboarding/onboardingScreens";
import { aiSagas } from "./ai/aiSagas";
import { aiScreens } from "./ai/aiScreens";
import type { SagaTables } from "./core/saga/SagaFacade";
import { courseSagas } from "./courses/courseSagas";
import { courseScreens } from "./courses/courseScreens";
import { lessonScreens } from "./courses/lessonScreens";
import { outcomeScreens } from "./courses/outcome/outcomeScreens";
import { databaseSagas } from "./database/sagas/databaseSagas";
import { syncSagas } from "./database/sync/syncSagas";
import { dictionarySagas } from "./dictionary/dictionarySagas";
import { dictionaryScreens } from "./dictionary/dictionaryScreens";
import { clipScreens } from "./games/clips/clipScreens";
import { gameScreens } from "./games/gameScreens";
import { gradeScreens } from "./games/grades/gradeScreens";
import { reviewScreens } from "./games/review/reviewScreens";
import { gameSettingScreens } from "./games/settings/gameSettingScreens";
import { gamificationSagas } from "./gamification/gamificationSagas";
import { gamificationScreens } from "./gamification/gamificationScreens";
import { readerSagas } from "./reader/readerSagas";
import { readerScreens } from "./reader/readerScreens";
import { settingsSagas } from "./settings/settingsSagas";
import { settingsScreens } from "./settings/settingsScreens";
import { mediaSagas } from "./state/media/mediaSagas";
import { serviceSagas } from "./state/services/serviceSagas";
import { stores } from "./stores";
import { lightBoxScreens } from "./ui-framework/dialogs/lightBoxScreens";
import { ScreenContainers } from "./ui-framework/registration/ScreenContainers";
import type { HiddenViewTable } from "./ui-framework/root/HiddenViewTable";
import { videoSagas } from "./video/videoSagas";
import { videoScreens } from "./video/videoScreens";
import { addLibraryShelves } from "./wordbook/library/addLibraryShelves";
import { wordbookSagas } from "./wordbook/wordbookSagas";
import { wordbookScreens } from "./wordbook/wordbookScreens";

/**
 * Each entry carries public and protected sagas. `features` flattens them into two separate lists,
 * and both keep the order given here.
 */
const sagas: readonly SagaTables[] = [
  databaseSagas,
  syncSagas,
  serviceSagas,
  mediaSagas,
  accountSagas,
  wordbookSagas,
  gamificationSagas,
  dictionarySagas,
  videoSagas,
  courseSagas,
  readerSagas,
  aiSagas,
  settingsSagas,
];

// Hands over a loader, not the shelves: the reader's module is imported only when the loader is
// called.
addLibraryShelves(async () => (await import("./reader/library/readerShelves")).readerShelves);

/** What the rooms offer, for `createCore`: each room adds its tables here. */
export const features: CoreTables = {
  stores,
  publicSagas: sagas.flatMap(({ publicSagas }) => publicSagas),
  protectedSagas: sagas.flatMap(({ protectedSagas }) => protectedSagas),
};

/**
 * The test beside this file loads each entry of the resulting table and expects a `name` equal to
 * the key it is registered under, so the two must be renamed together. It also adds the gallery's
 * screens, which are not part of this list, before it compares the names that nothing opens with
 * its short list of exceptions.
 */
export const screens = new ScreenContainers(
  lightBoxScreens,
  accountScreens,
  onboardingScreens,
  wordbookScreens,
  dictionaryScreens,
  videoScreens,
  gameScreens,
  clipScreens,
  gameSettingScreens,
  gradeScreens,
  reviewScreens,
  courseScreens,
  lessonScreens,
  outcomeScreens,
  settingsScreens,
  gamificationScreens,
  readerScreens,
  aiScreens,
);

/**
 * Each entry is a function around a dynamic import, so building this table loads none of these
 * modules. The function then picks one named export, which must go on existing under that name in
 * its module.
 */
export const hiddenViews: HiddenViewTable = {
  downloads: async () => (await import("./dictionary/offline/downloads/DownloadKeeper")).DownloadKeeper,
  documentTextReader: async () => (await import("./platform/documents")).DocumentTextReader,
  wordCutter: async () => (await import("./platform/word-cutter")).WordCutterPage,
  youtubeLinkResolver: async () => (await import("./video/links/YoutubeLinkResolver")).YoutubeLinkResolver,
};
