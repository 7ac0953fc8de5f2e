/*
 * Runs the media sagas against a local server that is started once for these tests, with a learner
 * signed in anew by each test. Requests go through the core as actions, and what was stored is
 * read back from the server by its address. A failed request comes back as a payload with an
 * errorCode, so the tests compare results and catch no exceptions.
 */
import type { PayloadArgument } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { config } from "@/core/config/config";
import { createTestCore } from "@/core/testing/createTestCore";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { createLearner } from "@/database/testing/createLearner";
import { files } from "@/platform/files/index.node";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { mediaSagas } from "./mediaSagas";

const { IMAGE__UPLOAD_AVATAR, IMAGE__UPLOAD_IMAGE, AUDIO__UPLOAD, CERT__UPLOAD, CERT__CHECK } = ActionType;

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());
beforeEach(() => setFailureReporter(() => {}));

async function signIn(email: string) {
  const { token } = await server.signUp(email);
  const { models, sharedDb, ...services } = await createLearner();
  // The server's token goes into the learner's own database, through the same models that the
  // sagas get among their services.
  await sharedDb.transaction((transaction) => models.sessionModel.upsertAccessToken(transaction, token));
  const general = { ...config.general, SSO_API: `${server.url}/sso`, API_URL_V2: `${server.url}/content` };
  const core = createTestCore(mediaSagas, { services: { ...services, models }, config: { general } });
  await core.signIn();
  // Gives just the payload of the answer, be it a success or a failure.
  const ask = async <Type extends ActionType>(type: Type, ...payload: PayloadArgument<Type>) =>
    (await core.request(createAction(type, ...payload))).payload;
  return { ask, token };
}

/**
 * No token is passed, so a file that can be read this way is open to everybody.
 */
const read = async (url: string) => (await server.call(`GET ${url}`)).body;

test("a profile photo and a term's picture arrive, by path or by address", async () => {
  const { ask, token } = await signIn("photo@example.com");
  await files.write("cache/me.jpg", "me");
  const sourceURL = await files.getUri("cache/me.jpg");
  const { photoURL } = await ask(IMAGE__UPLOAD_AVATAR, { sourceURL, mime: "image/jpeg", fileName: "me.jpg" });
  expect(await read(photoURL)).toBe("me");
  expect((await server.call("GET /api/download-user", { token })).body.user.photoURL).toBe(photoURL);
  const picture = { path: "cache/me.jpg", sourceURL: "", mime: "image/jpeg", filename: "a.jpg" };
  expect(await read((await ask(IMAGE__UPLOAD_IMAGE, picture)).url)).toBe("me");
  // A file that does not exist fails the request with a code; the promise does not reject.
  expect(await ask(IMAGE__UPLOAD_IMAGE, { ...picture, path: "cache/none.jpg" })).toHaveProperty("errorCode");
});

test("a term's picture travels with the keys of the form, and without the learner's token", async () => {
  const { ask } = await signIn("painter@example.com");
  await files.write("cache/a.jpg", "a");
  // Without an implementation of its own the spy calls through, so the picture is still sent while
  // its headers and form are recorded.
  const fetch = jest.spyOn(globalThis, "fetch");
  await ask(IMAGE__UPLOAD_IMAGE, { path: "cache/a.jpg", mime: "image/jpeg", filename: "a.jpg" });
  const { headers, body } = fetch.mock.calls[0]?.[1] ?? {};
  expect(new Headers(headers).has("Authorization")).toBe(false);
  // toEqual compares the order as well, so this also holds the saga to its order of append calls.
  // The field "key" is there only while baseConstants.keyUpload is set.
  expect([...(body as FormData).keys()]).toEqual(["files", "key", "keyUpload"]);
});

test("recordings are stored in their order; one that is missing or does not arrive fails the request", async () => {
  const { ask } = await signIn("voice@example.com");
  const record = async (name: string) => {
    await files.write(`cache/${name}`, name);
    return { path: `cache/${name}`, mime: "audio/mp4", filename: name };
  };
  const audioArr = [await record("one.wav"), await record("two.wav")];
  const { urlArr } = await ask(AUDIO__UPLOAD, { audioArr });
  // Promise.all keeps the order of urlArr, so equal lists show that the addresses follow the
  // recordings.
  expect(await Promise.all(urlArr.map(read))).toEqual(["one.wav", "two.wav"]);
  // The query of the signed address must have been cut off.
  expect(urlArr.join()).not.toContain("?");
  expect(await ask(AUDIO__UPLOAD, { audioArr: [] })).toEqual({ urlArr: [] });
  const missing = { path: "cache/none.wav", mime: "", filename: "none.wav" };
  expect(await ask(AUDIO__UPLOAD, { audioArr: [missing] })).toHaveProperty("errorCode");

  // The current fetch is kept before the spy replaces it, or the mock would call itself. Only the
  // PUT is rejected, so the signed address is still obtained and the failure falls on the upload
  // itself.
  const { fetch } = globalThis;
  jest
    .spyOn(globalThis, "fetch")
    .mockImplementation((url, init) =>
      init?.method === "PUT" ? Promise.reject(new Error("lost")) : fetch(url, init),
    );
  expect(await ask(AUDIO__UPLOAD, { audioArr })).toMatchObject({
    errorCode: "GENERAL__NETWORK_ERROR",
    error: { message: "Cant upload audio" },
  });
});

test("a certificate is found under both its names, with its data beside it", async () => {
  const { ask } = await signIn("graduate@example.com");
  await files.write("cache/cert.png", "picture");
  const names = { filename: "cert-1.png", filenameCheck: "cert-an.png", dataName: "cert-1.txt" };
  const payload = { path: "cache/cert.png", mime: "image/png", data: "Chúc mừng", ...names };
  const { url } = await ask(CERT__UPLOAD, payload);
  // The address given back is that of filename, not of filenameCheck, which the next step looks
  // up.
  expect(url).toBe(`${server.url}/media/cert-1.png`);
  expect(await ask(CERT__CHECK, { url: `${server.url}/media/cert-an.png` })).toEqual({ has: true });
  expect(await read(`${server.url}/media/cert-1.txt`)).toBe("Chúc mừng");
  expect(await ask(CERT__CHECK, { url: `${server.url}/media/none.png` })).toMatchObject({
    errorCode: "GENERAL__INVALID_DATA",
  });
  // A store that does not answer has not said that there is none.
  expect(await ask(CERT__CHECK, { url: "http://127.0.0.1:1/cert-an.png" })).toMatchObject({
    errorCode: "GENERAL__NETWORK_ERROR",
  });
});
