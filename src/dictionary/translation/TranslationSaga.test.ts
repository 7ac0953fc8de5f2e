/*
 * Runs the look-up sagas against a local test server and dictionary files made on the spot.
 * Requests go over the event bus as in the app, and `asked` lists the paths that were requested,
 * which shows whether an answer came from the network, from memory or from the device. Each test
 * creates its own app, so that no answers are carried over, while the server is shared.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { DownloadType } from "@/core/enums/DownloadType";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { httpClient } from "@/core/request/httpClient";
import { networkError } from "@/core/request/networkError";
import { files } from "@/platform/files";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { LocalesTranslateModel } from "../offline/LocalesTranslateModel";
import { createLookupApp } from "../testing/createLookupApp";
import { createTestDictionary } from "../testing/createTestDictionary";

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

const toVietnamese = { sourceLanguageCode: "en", translatedToLanguageCode: "vi" };

test("a text is translated once per run, and without a connection by the dictionary on the device", async () => {
  const { ask, asked } = await createLookupApp(server.url);
  const request = { sourceText: "water", ...toVietnamese, isConnected: true };
  const { data } = await ask(ActionType.FULL__TRANSLATE, request);
  expect(data).toMatchObject({ text: "nước", source: { _id: "water" } });
  // `toBe` asks for the very same object: the second action gets the kept answer, although it is
  // of another type.
  expect((await ask(ActionType.SIMPLE__TRANSLATE, request)).data).toBe(data);
  expect(asked).toEqual(["/api/translate-full"]);

  // The file does not exist yet, so the first answer is empty. That miss must not be kept, as the
  // same request has to succeed once the dictionary is there.
  const offline = { sourceText: "went", ...toVietnamese, isConnected: false, idDic: "vi", urlDic: "vi.db" };
  expect((await ask(ActionType.FULL__TRANSLATE, offline)).data).toEqual({});
  await createTestDictionary("vi.db");
  expect((await ask(ActionType.FULL__TRANSLATE, offline)).data).toMatchObject({ _id: "go", text: "đi" });
  // Still the one request for "water": the offline look-ups sent none.
  expect(asked).toHaveLength(1);
});

test("nobody waits for the table of sentences when the translator has answered", async () => {
  const { ask } = await createLookupApp(server.url);
  // This promise never settles, so a look-up that waited for the table would run into the time
  // limit.
  const reading = jest
    .spyOn(LocalesTranslateModel.prototype, "checkAndOpenLocalesTranslate")
    .mockReturnValue(new Promise(() => {}));
  const table = { idLocales: "locales-vi", urlLocales: "vi.csv" };
  const request = { sourceText: "How are you?", ...toVietnamese, ...table, isConnected: true };
  expect((await ask(ActionType.FULL__TRANSLATE, request)).data.text).toBe("Bạn khỏe không?");
  // Shows that the table was really being read, and not just left out.
  expect(reading).toHaveBeenCalled();
});

test("a dictionary that was removed and downloaded again is read from its new file", async () => {
  const { ask, bus } = await createLookupApp(server.url);
  const request = { ...toVietnamese, sourceText: "went", idDic: "vi", urlDic: "again.db" };
  await createTestDictionary("again.db");
  expect((await ask(ActionType.FULL__TRANSLATE, request)).data.text).toBe("đi");
  await files.delete("documents/again.db");
  // Deleting the file is not enough: this action tells the saga to let go of the dictionary that
  // it has open.
  bus.publish(
    createAction(ActionType.DOWNLOAD__GENERAL_DELETE_DOWNLOAD_SUCCEEDED, {
      id: "vi",
      type: DownloadType.LOCALES_DICTIONARY,
    }),
  );
  expect((await ask(ActionType.FULL__TRANSLATE, request)).data).toEqual({});
  // Another translation than the first "đi", so that an answer left over from the old file would
  // be noticed.
  await createTestDictionary("again.db", "tới");
  expect((await ask(ActionType.FULL__TRANSLATE, request)).data.text).toBe("tới");
});

test("a slang request that fails is answered as failed, and is sent again the next time", async () => {
  const { ask } = await createLookupApp(server.url);
  // Only the next request fails. The one after it reaches the server, which shows that the failure
  // was not kept as the answer for "lit".
  jest.mocked(httpClient.request).mockRejectedValueOnce(networkError());
  const failure = { text: "lit", errorCode: ErrorCode.GENERAL__NETWORK_ERROR };
  expect(await ask(ActionType.FULL__SLANG, { text: "lit" })).toMatchObject(failure);
  expect((await ask(ActionType.FULL__SLANG, { text: "lit" })).data).toMatchObject({ error: false });
});

test("library translations come from the translator, and need no account for it", async () => {
  const { ask, asked } = await createLookupApp(server.url);
  const translate = (languageCodePair: string, sourceText = "water") =>
    ask(ActionType.TRANSLATION__TRANSLATE_BIDIRECTION, { sourceText, languageCodePair });
  // The language codes come from the two halves of "en-vi".
  expect((await translate("en-vi")).translations).toEqual([
    {
      sourceText: "water",
      sourceLanguageCode: "en",
      translatedText: "nước",
      translatedLanguageCode: "vi",
      translatedBy: "google",
    },
  ]);
  expect(asked).toEqual(["/api/translate-full"]);
  // A single code is no pair, and is refused before anything is asked.
  expect((await translate("en")).errorCode).toBe(ErrorCode.GENERAL__INVALID_DATA);
  // Nobody is signed in to the server, which is asked about what the translator does not know.
  expect((await translate("en-vi", "zzyx")).errorCode).toBeDefined();
});

// The token is stored first, as the entry is asked for in the name of a signed-in learner.
test("clearing the dictionary entry ends the look-up, and the next one is served", async () => {
  const { ask, request, bus, models, database } = await createLookupApp(server.url);
  const { token } = await server.signUp("an@example.com");
  const sharedDb = database.getDb("shared");
  await sharedDb.transaction((transaction) => models.sessionModel.upsertAccessToken(transaction, token));
  const search = { searchTerm: "water", searchTermLanguageCode: "en", translatedToLanguageCode: "vi" };
  // Not awaited here: the look-up has to be still running when the next line clears it.
  const cleared = request(createAction(ActionType.DICTIONARY__GET_ENTRY, search));
  bus.publish(createAction(ActionType.DICTIONARY__CLEAR_ENTRY));
  expect((await cleared).payload).toMatchObject({
    searchTerm: "water",
    errorCode: ErrorCode.GENERAL__CANCELLED,
  });
  // The same search again, to show that clearing ended the running look-up and not the handler.
  const { dictionaryEntry } = await ask(ActionType.DICTIONARY__GET_ENTRY, search);
  expect(dictionaryEntry).toMatchObject({ vocabularyTerm: "water", definitions: expect.any(Array) });
});
