import { config } from "@/core/config/config";
import { env } from "@/core/config/env";
import { KeyStorage } from "@/core/names/KeyStorage";
import { Observer } from "@/core/observer/Observer";
import { httpClient } from "@/core/request/httpClient";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { coreStores } from "@/core/store/coreStores";
import type { RootStores } from "@/core/store/RootStores";
import { createTestCore } from "@/core/testing/createTestCore";
import { createLearner, ENGLISH, USER_ID } from "@/database/testing/createLearner";
import { dictionarySagas } from "@/dictionary/dictionarySagas";
import { ActiveBookDelegate } from "@/dictionary/translate/ActiveBookDelegate";
import { ObservableActiveBookState } from "@/dictionary/translate/ObservableActiveBookState";
import { TranslateFullDelegate } from "@/dictionary/translation/TranslateFullDelegate";
import { ChatAIDelegate } from "@/state/ai/ChatAIDelegate";
import { PartSpeaker } from "@/state/speech/PartSpeaker";
import { SpeakDelegate } from "@/state/speech/SpeakDelegate";
import { stateStores } from "@/state/stateStores";
import { AddVocabularyDelegate } from "@/state/terms/AddVocabularyDelegate";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { wordbookSagas } from "@/wordbook/wordbookSagas";
import type { TestServer } from "../../../local-server/testing/startTestServer";
import { aiSagas } from "../aiSagas";
import type { AiParts } from "../shared/AiScreenFactory";
import { SaveWordDelegate } from "../shared/SaveWordDelegate";

/** A learner from Vietnam with an account at the given server, and what their AI screens work with. */
export async function createAiApp(server: TestServer, email: string) {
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
  const CMS_URL_CHAT_V2 = `${server.url}/ai`;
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
  await core.signIn();
  const stores = {
    ...core.rootStore,
    setStore: {
      currentSetId: ENGLISH,
      existingCurrentSetId: ENGLISH,
      currentSet: { learningLanguageCode: "en", translatedToLanguageCode: "vi" },
    },
    userStore: { settings: { nativeLanguage: "vi" }, existingCurrentUser: { userId: email } },
  } as unknown as RootStores;
  const dialogs = createFakeDialogs();
  const dialogDelegate = dialogs;
  const navigatorDelegate = createFakeNavigator();
  const { bus } = core;
  const activeBook = new ObservableActiveBookState();
  const parts: AiParts = {
    eventBus: bus,
    stores: stores as AiParts["stores"],
    navigatorDelegate,
    dialogDelegate,
    translateFullDelegate: new TranslateFullDelegate(bus, stores),
    chatAIDelegate: new ChatAIDelegate(bus, dialogDelegate, stores.userStore),
    speaker: new PartSpeaker(new SpeakDelegate(stores)),
    saveWordDelegate: new SaveWordDelegate(
      dialogDelegate,
      new ActiveBookDelegate(new Observer(), bus, stores, navigatorDelegate, dialogDelegate, activeBook),
      activeBook,
      new AddVocabularyDelegate(bus, stores.setStore),
      stores.setStore,
    ),
  };
  return { ...learner, ...core, token, userId: USER_ID, stores, parts, activeBook, dialogs };
}
