/*
 * Sets up a signed-in learner whose requests go to a test server, for tests of the AI screens. It
 * redirects the HTTP client, creates the learner, stores the token of a new account, and only then
 * builds the core and signs in. The result joins the learner, the core and the fakes, with
 * `openScreen` to make screens that share them.
 */
import { config } from "@/core/config/config";
import { env } from "@/core/config/env";
import { KeyStorage } from "@/core/names/KeyStorage";
import { httpClient } from "@/core/request/httpClient";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { coreStores } from "@/core/store/coreStores";
import type { RootStores } from "@/core/store/RootStores";
import { createTestCore } from "@/core/testing/createTestCore";
import { createLearner, ENGLISH, USER_ID } from "@/database/testing/createLearner";
import { dictionarySagas } from "@/dictionary/dictionarySagas";
import { stateStores } from "@/state/stateStores";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { wordbookSagas } from "@/wordbook/wordbookSagas";
import type { TestServer } from "../../../local-server/testing/startTestServer";
import { aiSagas } from "../aiSagas";

/** A learner from Vietnam with an account at the given server, and what their AI screens work with. */
export async function createAiApp(server: TestServer, email: string) {
  // Taken before the spy is set, or the mock would call itself without end. For the same reason
  // the spy must be restored before this function is called again.
  const { request } = httpClient;
  jest
    .spyOn(httpClient, "request")
    .mockImplementation((description) =>
      request({ ...description, url: description.url.replace(env.SERVER_URL, server.url) }),
    );
  const learner = await createLearner();
  const { token } = await server.signUp(email);
  await learner.database
    .getDb("shared")
    .transaction((transaction) => learner.models.sessionModel.upsertAccessToken(transaction, token));
  // What signing out leaves of an earlier learner.
  for (const key of [KeyStorage.KEY_AI, KeyStorage.AI_URL]) await KeyValueStorage.delete(`${key}_${USER_ID}`);
  // The name doubles as the config key below, so renaming it would drop the override.
  const CMS_URL_CHAT_V2 = `${server.url}/ai`;
  // The config is copied at both levels, so the shared object stays as it is for other tests.
  const core = createTestCore(
    {
      stores: [...coreStores, ...stateStores],
      publicSagas: dictionarySagas.publicSagas,
      protectedSagas: [wordbookSagas, dictionarySagas, aiSagas].flatMap(
        ({ protectedSagas }) => protectedSagas,
      ),
    },
    { services: learner, config: { ...config, general: { ...config.general, CMS_URL_CHAT_V2 } } },
  );
  // Comes after the token is stored and the old keys are deleted, so that signing in starts from
  // that state.
  await core.signIn();
  // `setStore` and `userStore` are replaced whole, and the cast hides what they lack: any field
  // not listed here is undefined.
  const stores = {
    ...core.rootStore,
    setStore: {
      currentSetId: ENGLISH,
      existingCurrentSetId: ENGLISH,
      existingActiveSetList: new Map(),
      currentSet: { learningLanguageCode: "en", translatedToLanguageCode: "vi" },
    },
    userStore: { settings: { nativeLanguage: "vi" }, existingCurrentUser: { userId: email } },
  } as unknown as RootStores;
  // One set of dialogs and one navigator serve every screen opened below.
  const dialogs = createFakeDialogs();
  const navigator = createFakeNavigator();
  /** An open screen with this model. */
  const openScreen = <Model>(observableScreen: Model, eventBus = core.bus) =>
    createFakeScreen({
      eventBus,
      rootStore: stores,
      observableScreen,
      navigatorDelegate: navigator,
      dialogDelegate: dialogs,
    });
  return { ...learner, ...core, token, userId: USER_ID, stores, dialogs, navigator, openScreen };
}
