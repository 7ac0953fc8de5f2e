/*
 * Runs account actions in an app against a test server and checks what becomes of the token, the
 * guest's password and the stored data. Tests that need a learner begin with `startAsGuest`, which
 * signs in a new guest, so they can share one server and one database file. They play the outside
 * world in two ways: `endTokens` and direct SQL change accounts behind the app's back, while
 * `answerNext` and `holdNextAnswer` lose, replace or delay answers on their way to it. The
 * server's clock is shared too, through `delay`, which has to be back at 0 before the next test.
 */
import { rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { DatabaseSync } from "node:sqlite";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { once } from "@/core/events/once";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { apiHttpClient } from "@/core/request/apiHttpClient";
import { createRequest } from "@/core/request/createRequest";
import { httpClient } from "@/core/request/httpClient";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { until } from "@/core/testing/until";
import { assertExists } from "@/core/utils/assertExists";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { getUserDatabaseName } from "@/database/facade/getUserDatabaseName";
import { files } from "@/platform/files";
import { lifecycle } from "@/platform/lifecycle/index.node";
import { secureStorage } from "@/platform/secure-storage/index.node";
import { storage } from "@/platform/storage";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { getGuestPassword } from "../guestPasswords";
import { createAccountApp } from "../testing/createAccountApp";
import { getMinExpireFromToken } from "./TokenKeeper";

const { USER__EDIT, USER__FETCH, USER__REFRESH_TOKEN, USER__UPDATE_LEARNING_TIME } = ActionType;
const { USER__CHANGE_EMAIL, USER__CHANGE_PASSWORD, USER__CHANGE_EMAIL_AND_PASSWORD, USER__CHECK } =
  ActionType;

const DAY = 24 * 60 * 60 * 1000;
const PASSWORD = "long enough";
/**
 * The process id keeps test processes that run at the same time off each other's file. The path is
 * known here because tests open the same file themselves to change accounts.
 */
const serverDatabase = join(tmpdir(), `user-saga-${process.pid}.db`);

let server: TestServer;
/** How far the server's clock goes behind: its tokens end that much earlier. */
let delay = 0;
beforeAll(async () => {
  // `now` reads `delay` at each call, so a test can set the clock back for the sign-in and put it
  // right again afterwards without a new server.
  server = await startTestServer({ now: () => Date.now() - delay, database: serverDatabase });
});
// The server is closed first, since it works on the files that are then removed. `force` lets the
// removal pass when one of them was never made.
afterAll(async () => {
  await server.close();
  for (const file of [serverDatabase, `${serverDatabase}-files`])
    rmSync(file, { recursive: true, force: true });
});
beforeEach(() => {
  // Some tests end with the clock still 50 days behind. Without this line the next guest would get
  // a token that is already due for renewal.
  delay = 0;
  setFailureReporter(() => {});
});

async function startAsGuest() {
  const app = await createAccountApp(server.url);
  const guest = (await app.ask(ActionType.USER__SIGN_IN_AS_GUEST)).user;
  // The address of a guest may be missing by its type, while the password lookup and the later
  // checks take a string.
  const user = { ...guest, email: guest.email ?? "" };
  const password = assertExists(await getGuestPassword(user.email), "The guest has no password.");
  // Asks the server directly with the stored token. Through `httpClient` a refused token could be
  // renewed and the request repeated, which would hide that the stored one was no longer good.
  const isWelcome = async () => {
    const token = (await app.getToken()) ?? "";
    return (await server.call("GET /api/download-user", { token })).status === 200;
  };
  return { ...app, user, password, isWelcome };
}

test("a change that brings no new token is told as done, with what to do next", async () => {
  const { ask, user, password } = await startAsGuest();
  // The answer reports success but holds no token, so `sendChange` returns false.
  // `changeCredentials` then still forgets the guest's password and only afterwards throws the
  // text that asks for a new login. The mock stands in for one request; the server itself never
  // hears of this change.
  jest
    .spyOn(apiHttpClient, "request")
    .mockResolvedValueOnce({ data: { success: true }, status: 200, headers: {} });
  const change = { newPassword: PASSWORD, confirmPassword: PASSWORD, currentPassword: password };
  expect((await ask(USER__CHANGE_PASSWORD, change)).errorCode).toMatch(/^Your new details are saved/);
  expect(await getGuestPassword(user.email)).toBeUndefined();
});

test("a guest takes an address and a password, and stays signed in with the new token", async () => {
  const { ask, user, password, isWelcome } = await startAsGuest();
  const newEmail = "an@example.com";
  const change = { newEmail, newPassword: PASSWORD, confirmPassword: PASSWORD };
  expect(await ask(USER__CHANGE_EMAIL_AND_PASSWORD, { ...change, currentPassword: "wrong" })).toMatchObject({
    errorCode: "USER__WRONG_CREDENTIALS",
  });
  // A refused change throws out of `sendChange` before `forgetOldCredentials` is reached. The
  // password has to survive that, because it is the only way to sign this guest in again.
  expect(await getGuestPassword(user.email)).toBe(password);
  expect(await ask(USER__CHANGE_EMAIL_AND_PASSWORD, { ...change, currentPassword: password })).toEqual({
    newEmail,
  });
  expect(await isWelcome()).toBe(true);
  expect(await getGuestPassword(user.email)).toBeUndefined();
  // The second change gives the new password as the current one, so it passes only if the first
  // change really reached the account.
  expect(await ask(USER__CHANGE_EMAIL, { newEmail: "bo@example.com", currentPassword: PASSWORD })).toEqual({
    newEmail: "bo@example.com",
  });
  expect(await isWelcome()).toBe(true);
});

test("an app that ends while it stores a new token is still signed in at its next start", async () => {
  const { ask, platform, password, database } = await startAsGuest();
  // The session rows as one string, compared before and after to tell whether the database has
  // already been changed.
  const readMark = async () =>
    JSON.stringify((await database.getDb("shared").executeSql("SELECT * FROM wend_session")).rows);
  // The copy is taken before `spyOn` replaces `set`, so the mock can still call the real one.
  const [mark, { set }] = [await readMark(), { ...secureStorage }];
  // Plays an app that dies right after the database transaction: writes to the secure storage
  // count only while the session rows are unchanged. `store` therefore has to call
  // `keepAccessToken` before `upsertAccessToken`. In the opposite order the new token would be
  // lost here, and the next start would find a session without it.
  const writing = jest.spyOn(secureStorage, "set").mockImplementation(async (key, value) => {
    // What was to follow the change of the database does not happen any more.
    if ((await readMark()) === mark) await set(key, value);
  });
  const change = { newPassword: PASSWORD, confirmPassword: PASSWORD, currentPassword: password };
  expect(await ask(USER__CHANGE_PASSWORD, change)).toBeNull();
  // Proves that the moment of the supposed end was reached; otherwise the mock would have let
  // every write through and the test would show nothing.
  expect(await readMark()).not.toBe(mark);
  writing.mockRestore();
  // The second app gets the same `platform`, and so starts on what the first one left behind.
  const next = await createAccountApp(server.url, platform);
  expect((await next.ask(ActionType.USER__GET_SESSION)).user).not.toBeNull();
  const token = (await next.getToken()) ?? "";
  expect((await server.call("GET /api/download-user", { token })).status).toBe(200);
});

test.each([
  [USER__CHANGE_EMAIL, { newEmail: "b@guest.tovi.app" }, ErrorCode.USER__INVALID_EMAIL],
  [USER__CHANGE_PASSWORD, { newPassword: "short", confirmPassword: "short" }, ErrorCode.USER__WEAK_PASSWORD],
  [
    USER__CHANGE_PASSWORD,
    { newPassword: PASSWORD, confirmPassword: "other" },
    ErrorCode.USER__CONFIRM_PASSWORD_MISMATCHED,
  ],
] as const)("%s with %j is refused without asking the server", async (type, payload, errorCode) => {
  const { ask, seen } = await startAsGuest();
  // The current password is wrong as well, yet the expected code is that of the faulty new value:
  // the check of the input comes before anything that depends on the account.
  expect(await ask(type, { ...payload, currentPassword: "any" })).toMatchObject({ errorCode });
  expect(seen).not.toContain(ActionType.USER__CHANGING_EMAIL);
  expect(seen).not.toContain(ActionType.USER__CHANGING_PASSWORD);
});

/**
 * Goes through `httpClient`, for which `TokenKeeper` is the token source, so a refusal leads to
 * `renew` and, if that brings a token, to a second try. The caller sees only the final outcome.
 */
const askWith = (accessToken: string | null) =>
  httpClient.request(
    createRequest("get", server.url, "/api/download-user", { credentials: { accessToken } }),
  );

/** As a change of the password on another device does. */
function endTokens(userId: string): void {
  // A connection of its own to the server's file, closed at once so that it does not stay open
  // beside the server's. The password is left alone, so signing in with it still works.
  const other = new DatabaseSync(serverDatabase);
  other.prepare("UPDATE account SET tokenVersion = tokenVersion + 1 WHERE id = ?").run(userId);
  other.close();
}

/** Answers the next requests in place of the server, but for that of the configuration, which may come at any time. */
function answerNext(...answers: (typeof fetch)[]): void {
  // Takes whatever `fetch` is in place now. Requests beyond the given answers fall through to it:
  // with two answers, the first request gets the first, the second gets the second, and the third
  // goes out normally.
  const { fetch } = globalThis;
  jest.spyOn(globalThis, "fetch").mockImplementation((...request) => {
    // A request for the configuration must not use up an answer, or the one meant for the request
    // under test would go to it by chance.
    const answer = String(request[0]).includes("/get-remote-config") ? fetch : (answers.shift() ?? fetch);
    return answer(...request);
  });
}

/** The server does what the next request asks. The returned function lets its answer through. */
function holdNextAnswer() {
  const { fetch } = globalThis;
  const held: { release?(): void } = {};
  // The real request is finished before the wait begins. Once `release` is set, the server has
  // thus already acted, and only the app does not know it yet.
  answerNext(async (...request) => {
    const answer = await fetch(...request);
    await new Promise<void>((resolve) => (held.release = resolve));
    return answer;
  });
  // Waiting and releasing are two steps: the promise gives the function instead of calling it, so
  // a test can do something between the server's act and the arrival of its answer.
  return async () => {
    await until(() => held.release !== undefined);
    return held.release!;
  };
}

test("a guest whose token is refused is signed in again unnoticed; anybody else is asked to", async () => {
  const { ask, seen, user, password, getToken } = await startAsGuest();
  endTokens(user.userId);
  // The refused token is still the current one, so `renew` calls `signInAgain`, which finds the
  // guest's password on the device. The request is repeated with the token that this brings.
  expect((await askWith(await getToken())).data.user.userId).toBe(user.userId);
  expect(seen).not.toContain(ActionType.USER__SESSION_EXPIRED);

  // The change makes the app forget the guest's password. After the next refusal `signInAgain` has
  // nothing to sign in with, so the session is reported as expired and the 401 reaches the caller.
  await ask(USER__CHANGE_PASSWORD, {
    currentPassword: password,
    newPassword: PASSWORD,
    confirmPassword: PASSWORD,
  });
  endTokens(user.userId);
  await expect(askWith(await getToken())).rejects.toHaveProperty("response.status", 401);
  expect(seen).toContain(ActionType.USER__SESSION_EXPIRED);
});

test("a deleted account is told from a session that has expired, and leaves nothing on the device", async () => {
  const { ask, seen, user, getToken, platform, rootStore, bus } = await startAsGuest();
  // Puts an entry into the login history, so that the check for an empty history further down has
  // something to disprove.
  bus.publish(createAction(ActionType.HISTORY__SAVE_LOGIN, { user: user as never }));
  const other = new DatabaseSync(serverDatabase);
  other.prepare("DELETE FROM account WHERE id = ?").run(user.userId);
  other.close();
  // The guest's password is still on the device, but it opens no account any more. `renew` then
  // asks the main server why the token is refused, and the message id in that answer decides
  // between deleted and expired.
  await expect(askWith(await getToken())).rejects.toHaveProperty("response.status", 401);
  expect(seen).toContain(ActionType.USER__SESSION_DELETED);
  expect(seen).not.toContain(ActionType.USER__SESSION_EXPIRED);

  // From here on the device is filled with traces of the learner in several stores, plus one text
  // of another learner, which must outlast the clearing.
  await KeyValueStorage.saveString(`learningState_${user.userId}`, "{}");
  await KeyValueStorage.saveObj("https://pages.example/private", { title: "What they read" });
  rootStore.historySearchStore.add("a secret");
  rootStore.translateCacheStore.transCache.set("a secret_vi", "một bí mật");
  rootStore.translateCacheStore.save();
  await files.write(`documents/texts/${user.userId}/1`, "A text");
  await files.write(`documents/chats/${user.userId}.json`, "[]");
  await files.write("documents/texts/another/1", "A text");
  await ask(ActionType.USER__SIGN_OUT);
  await ask(ActionType.USER__FORGET, user);
  expect(await files.list("documents/texts")).toEqual(["another"]);
  expect(await files.list("documents/chats")).toEqual([]);
  const keys = await storage.getKeys();
  const kept = await Promise.all(keys.map(async (key) => `${key}: ${await storage.getItem(key)}`));
  // Looks at keys and values alike, since the user id may stand in the name of an entry as well as
  // in its content.
  expect(kept.filter((entry) => /secret|pages\.example/.test(entry) || entry.includes(user.userId))).toEqual(
    [],
  );
  expect(rootStore.historyLoginStore.histories).toEqual([]);
  expect(await getGuestPassword(user.email)).toBeUndefined();
  const database = platform.createDatabase();
  await database.open(getUserDatabaseName(user.userId));
  // No rows in `sqlite_master` means that not even a table is left in the learner's database, not
  // merely that the tables are empty.
  expect((await database.executeSql("SELECT * FROM sqlite_master")).rows).toEqual([]);
});

test("a request that names the token in a field too is repeated with the new one in both places", async () => {
  const { user, getToken } = await startAsGuest();
  const askCourses = async (method: string, path: string, fields: object) => {
    const token = await getToken();
    // The tokens end after this one has been read, so the request goes out with a token that is
    // certain to be refused and has to pass through a renewal.
    endTokens(user.userId);
    const sent = { ...fields, token };
    // A GET carries the fields, token included, in the query; other methods carry them in the
    // body. The two calls below cover one case each.
    const [query, body] = method === "get" ? [sent, null] : [null, sent];
    const request = createRequest(method, `${server.url}/course/`, path, {
      query,
      body,
      credentials: { accessToken: token },
    });
    return (await httpClient.request(request)).status;
  };
  const change = { videoId: "1", videoGameProgress: {} };
  expect(await askCourses("post", "update-video-game-progress", change)).toBe(200);
  expect(await askCourses("get", "get-audio-book-by-userId", { group: "videoId", hasAudio: "true" })).toBe(
    200,
  );
});

test("another service that refuses a token which the main server takes ends no session", async () => {
  const { ask, seen, password, getToken } = await startAsGuest();
  // Without a guest password no renewal could succeed, so a needless attempt would show up as an
  // expired session. What prevents it is `getRefusal`: the main server still takes the token, and
  // `renew` stops there.
  await ask(USER__CHANGE_PASSWORD, {
    currentPassword: password,
    newPassword: PASSWORD,
    confirmPassword: PASSWORD,
  });
  // This service wants a key of its own.
  const request = createRequest("get", server.url, "/ai/v1/status", {
    credentials: {
      accessToken: await getToken(),
    },
  });
  await expect(httpClient.request(request)).rejects.toHaveProperty("response.status", 401);
  expect(seen).not.toContain(ActionType.USER__SESSION_EXPIRED);
});

test("a request that meets a change of the password goes on with the new token", async () => {
  const { ask, seen, password, getToken } = await startAsGuest();
  const token = await getToken();
  const whenHeld = holdNextAnswer();
  // Not awaited, because its answer is held back until `release` is called.
  void ask(USER__CHANGE_PASSWORD, {
    currentPassword: password,
    newPassword: PASSWORD,
    confirmPassword: PASSWORD,
  });
  const release = await whenHeld();
  // Sent with the old token while the change is still unanswered. The renewal waits its turn
  // behind the change, then finds another token stored and the refused one among `replacedTokens`,
  // and so hands out the current one.
  const request = askWith(token);
  release();
  expect((await request).status).toBe(200);
  expect(seen).not.toContain(ActionType.USER__SESSION_EXPIRED);
});

test("a request that is refused after its learner has signed out is not repeated in the next one's name", async () => {
  const { ask, seen, user, getToken } = await startAsGuest();
  const token = await getToken();
  endTokens(user.userId);
  const whenHeld = holdNextAnswer();
  const request = askWith(token);
  // The refusal has been given by now but has not reached the app, so sign-out and the next
  // sign-in both happen before it is dealt with.
  const release = await whenHeld();
  await ask(ActionType.USER__SIGN_OUT);
  await ask(ActionType.USER__SIGN_IN_AS_GUEST);
  release();
  await expect(request).rejects.toHaveProperty("response.status", 401);
  // The stored token is now the second guest's, and the old one is not among those that this
  // session replaced. `renew` gives nothing in that case, as otherwise one learner's request would
  // run on another's account.
  await expect(askWith(token)).rejects.toHaveProperty("response.status", 401);
  expect(seen).not.toContain(ActionType.USER__SESSION_EXPIRED);
});

test.each([
  ["at once", "lost@example.com", "nothing"],
  ["when it is saved again", "again@example.com", "repeat"],
  ["with the next request", "later@example.com", "request"],
])("a change of credentials whose answer is lost comes through %s", async (_, newEmail, afterwards) => {
  const { ask, user, password, getToken, isWelcome } = await startAsGuest();
  const change = { newEmail, newPassword: PASSWORD, confirmPassword: PASSWORD, currentPassword: password };
  const { fetch } = globalThis;
  const lose = () => Promise.reject(new Error("no network"));
  // The server carries out the request and only its answer is lost, whereas `lose` alone keeps the
  // request from ever reaching it.
  const loseAnswer: typeof fetch = (...request) => fetch(...request).then(lose);
  // Only the answer to the change is lost. `sendChange` tries the new credentials at once, they
  // open the account, and the change counts as done.
  if (afterwards === "nothing") answerNext(loseAnswer);
  else {
    // The sign-in that follows the lost answer fails too, so the change ends in an error. The
    // credentials stay in `unconfirmed`.
    answerNext(loseAnswer, lose);
    expect(await ask(USER__CHANGE_EMAIL_AND_PASSWORD, change)).toHaveProperty("errorCode");
  }
  // The old token is refused here, and `signInAgain` tries the unconfirmed credentials first. In
  // the repeated change it is `sendChange` itself that signs in with them after the refusal.
  if (afterwards === "request") await askWith(await getToken());
  else expect(await ask(USER__CHANGE_EMAIL_AND_PASSWORD, change)).toEqual({ newEmail });
  expect(await isWelcome()).toBe(true);
  expect(await getGuestPassword(user.email)).toBeUndefined();
});

test("a token that soon ends is renewed when the learner returns to the app, and only then", async () => {
  // The token is given out as if 50 days ago, which leaves it within the 15 days before its end in
  // which `extendExpired` asks for a new one.
  delay = 50 * DAY;
  const { ask, bus, getToken, isWelcome } = await startAsGuest();
  delay = 0;
  const old = await getToken();
  // Subscribed before the app comes to the foreground, so that the success cannot be missed.
  const renewed = new Promise((resolve) => {
    bus.subscribe(once(ActionType.USER__REFRESH_TOKEN_SUCCEEDED, resolve));
  });
  lifecycle.setState("background");
  lifecycle.setState("foreground");
  await renewed;
  const token = await getToken();
  expect(token).not.toBe(old);
  expect(await isWelcome()).toBe(true);
  // The new token was made with the right clock and holds for longer than 15 days, so this call
  // leaves it alone.
  await ask(USER__REFRESH_TOKEN);
  expect(await getToken()).toBe(token);
});

test("a slow renewal does not replace the token that a new password has brought", async () => {
  delay = 50 * DAY;
  const { ask, password, isWelcome } = await startAsGuest();
  const { fetch } = globalThis;
  // Only the renewal's answer is slowed by 300 ms. As both actions run in turn, the change starts
  // after the renewed token is stored and sends that one. Side by side, the late renewal could
  // overwrite the token of the new password.
  answerNext(async (...request) => {
    const answer = await fetch(...request);
    await new Promise((resolve) => setTimeout(resolve, 300));
    return answer;
  });
  const change = { currentPassword: password, newPassword: PASSWORD, confirmPassword: PASSWORD };
  const answers = await Promise.all([ask(USER__REFRESH_TOKEN), ask(USER__CHANGE_PASSWORD, change)]);
  expect(answers).toEqual([null, null]);
  expect(await isWelcome()).toBe(true);
});

test("a renewal that fails, or comes after sign-out, leaves the stored session as it is", async () => {
  delay = 50 * DAY;
  const { ask, getToken } = await startAsGuest();
  const token = await getToken();
  // An answer without `jwt` counts as no new token, so `store` is not called.
  answerNext(async () => Response.json({}));
  expect(await ask(USER__REFRESH_TOKEN)).toBeNull();
  expect(await getToken()).toBe(token);
  let answer = (_: Response) => {};
  answerNext(() => new Promise((resolve) => (answer = resolve)));
  const renewal = ask(USER__REFRESH_TOKEN);
  // Sign-out closes the keeper while the renewal waits for its answer. When the late token
  // arrives, `store` first calls `getToken`, which throws the cancelled code, so nothing is
  // written.
  await ask(ActionType.USER__SIGN_OUT);
  answer(Response.json({ jwt: "late" }));
  expect(await renewal).toMatchObject({ errorCode: ErrorCode.GENERAL__CANCELLED });
  expect(await getToken()).toBeNull();
});

test("a token ends with the earlier of its two dates, and at once when it cannot be read", () => {
  const token = (claims: object) => `a.${Buffer.from(JSON.stringify(claims)).toString("base64url")}.c`;
  // The dates in a token are seconds and the result is milliseconds: 30 becomes 30,000. The odd
  // name makes the base64url text contain "_", which `atob` does not take until `readClaims` has
  // turned it into "/".
  expect(getMinExpireFromToken(token({ exp: 30, name: "ÿÿ??>>" }))).toBe(30_000);
  // The inner token ends at 3 and the outer at 30; the smaller counts, times 1000.
  expect(getMinExpireFromToken(token({ exp: 30, ssoToken: token({ exp: 3 }) }))).toBe(3000);
  // The first two have no second part and the third has one that cannot be decoded, so reading
  // throws. The last is readable but has no `exp`, which counts as 0.
  expect(["", "a", "a.b.c", token({})].map(getMinExpireFromToken)).toEqual([0, 0, 0, 0]);
});

test("settings saved at the same moment are all kept, and only some are sent to the server", async () => {
  const { ask, models, database, user } = await startAsGuest();
  const setting = (dataName: string, dataValue: unknown) => ({ extraData: [{ dataName, dataValue }] });
  // Started together on purpose: each action builds on the stored user, and one that wrote back an
  // outdated copy would wipe out another's change. The learning times must add up, 60 + 30 seconds
  // giving 90,000 ms.
  const [edit] = await Promise.all([
    ask(USER__EDIT, { user: setting("userNativeLanguage", "vi"), downloadData: "x", doNotMarkDirty: true }),
    ask(USER__EDIT, { user: { displayName: "An" } }),
    ask(USER__UPDATE_LEARNING_TIME, { seconds: 60 }),
    ask(USER__UPDATE_LEARNING_TIME, { seconds: 30 }),
  ]);
  expect(edit).toMatchObject({ downloadData: "x", editedUser: setting("userNativeLanguage", "vi") });
  expect((await ask(USER__FETCH)).user).toMatchObject({
    displayName: "An",
    timeLearning: new Date(90_000),
    ...setting("userNativeLanguage", "vi"),
  });
  const unsent = await models.dirtyUserModel.getDirtyUserForSyncing(database.getDb("user"), user.userId);
  // The name was edited without `doNotMarkDirty`, so it has to be waiting among the changes for
  // the server.
  expect(unsent.user).toMatchObject({ displayName: "An" });
});

test("a setting that could not be read again is not saved, and says so", async () => {
  const { ask } = await startAsGuest();
  const user = { extraData: [{ dataName: UserExtraDataName.USER_TIMEZONE, dataValue: "" }] };
  expect(await ask(USER__EDIT, { user })).toHaveProperty("errorCode");
  // A new guest has no extra data, so the empty list shows that the failed edit left nothing
  // behind.
  expect((await ask(USER__FETCH)).user.extraData).toEqual([]);
});

test("a learner counts as blocked only when the server says so", async () => {
  const { ask, user } = await startAsGuest();
  expect(await ask(USER__CHECK)).toEqual({ blocked: false });
  answerNext(() => Promise.reject(new Error("no network")));
  // A check that gets no answer must not lock the learner out. The lost answer is used up here, so
  // the next check reaches the server again.
  expect(await ask(USER__CHECK)).toEqual({ blocked: false });
  const other = new DatabaseSync(serverDatabase);
  other.prepare("UPDATE account SET blocked = 1 WHERE email = ?").run(user.email);
  other.close();
  expect(await ask(USER__CHECK)).toEqual({ blocked: true });
});

test("the profile and a message to the administrator reach the server", async () => {
  const { ask } = await startAsGuest();
  // Success is answered with null. The refused name below shows that a failure of the same action
  // does come back, as an `errorCode`.
  expect(await ask(ActionType.USER__UPDATE_INFO, { user: { displayName: "An" } })).toBeNull();
  // @ts-expect-error: a name that the server refuses
  expect(await ask(ActionType.USER__UPDATE_INFO, { user: { displayName: 1 } })).toHaveProperty("errorCode");
  const message = {
    adminEmail: "a@example.com",
    replyToEmail: "b@example.com",
    subject: "Hi",
    message: "Hello",
  };
  expect(await ask(ActionType.USER__CONTACT_ADMIN, message)).toBeNull();
});
