/*
 * Drives the account sagas through the action bus against a local test server, then checks the
 * answers, the stored token and the order of the actions seen. One server serves the whole run, so
 * accounts made by one test remain for the next, and tests that register use different addresses.
 * Passing one app's `platform` to another stands for a restart on the same device, and `NOWHERE`
 * stands for having no network.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { socialSignIn } from "@/platform/social-sign-in/index.node";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { getGuestPassword } from "../guestPasswords";
import { createAccountApp } from "../testing/createAccountApp";

const {
  USER__GET_SESSION,
  USER__SIGN_IN,
  USER__SIGN_IN_AS_GUEST,
  USER__SIGN_OUT,
  USER__SIGN_UP,
  USER__EDIT,
  ROOT__FORK_PROTECTED_SAGAS_SUCCEEDED,
} = ActionType;

/**
 * Nothing is expected to listen on this port, so a request to it fails as it would offline.
 */
const NOWHERE = "http://127.0.0.1:1";
const PASSWORD = "long enough";

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer({ now: Date.now });
});
afterAll(() => server.close());
// Several tests provoke failures on purpose, so the reports of them are silenced.
beforeEach(() => setFailureReporter(() => {}));

/**
 * `fields` is spread last and replaces the defaults one by one: overriding only `password` leaves
 * the default confirmation in place.
 */
const signUp = (email: string, fields: object = {}) => ({
  email,
  password: PASSWORD,
  confirmPassword: PASSWORD,
  ...fields,
});
const signIn = (email: string, password = PASSWORD) => ({ email, password, type: "jwt" as const });
/**
 * One fork of the protected sagas marks one full opening of a session, so the count shows whether
 * `open` reused the running one.
 */
const countSetUps = (seen: ActionType[]) =>
  seen.filter((type) => type === ROOT__FORK_PROTECTED_SAGAS_SUCCEEDED).length;

test("a guest comes back without a network, and after signing out with the password kept on the device", async () => {
  const first = await createAccountApp(server.url);
  const { user } = await first.ask(USER__SIGN_IN_AS_GUEST);
  expect(user.email).toMatch(/@guest\.tovi\.app$/);
  const password = await getGuestPassword(user.email ?? "");
  expect(password).toMatch(/^[a-z2-9]{16}$/);
  const token = await first.getToken();

  // Same storage but no server: the user and the token both have to come from the device.
  const offline = await createAccountApp(NOWHERE, first.platform);
  expect(await offline.ask(USER__GET_SESSION)).toMatchObject({
    user: {
      userId: user.userId,
      email: user.email,
      displayName: "guest",
      provider: "guest",
      confirmed: true,
    },
  });
  expect(await offline.getToken()).toBe(token);

  const second = await createAccountApp(server.url, first.platform);
  await second.ask(USER__GET_SESSION);
  expect(await second.ask(USER__SIGN_OUT)).toBeNull();
  expect(await second.getToken()).toBeNull();
  expect(await second.ask(USER__GET_SESSION)).toEqual({ user: null });
  // The empty password makes `getCredentials` fall back to the one kept for this guest address,
  // which signing out has left in place.
  expect(await second.ask(USER__SIGN_IN, signIn(user.email ?? "", ""))).toMatchObject({
    user: { userId: user.userId },
  });
});

test("a new account is signed in at once; a wrong password is refused and opens nothing", async () => {
  const app = await createAccountApp(server.url);
  const stages: unknown[] = [];
  app.bus.subscribe(({ action }) => {
    if (action.is(ActionType.USER__SIGNING_UP_CUSTOM) || action.is(ActionType.USER__SIGNING_IN_CUSTOM))
      stages.push([action.type, action.payload.caseMessage]);
  });
  const { user } = await app.ask(USER__SIGN_UP, signUp("new@example.com", { userName: "An" }));
  expect(user).toMatchObject({ email: "new@example.com", username: "An", extraData: [] });
  // Signing up asks for `USER__SIGN_IN` itself, so its own two stages are followed by the two of
  // signing in.
  expect(stages).toEqual([
    [ActionType.USER__SIGNING_UP_CUSTOM, 0],
    [ActionType.USER__SIGNING_UP_CUSTOM, 1],
    [ActionType.USER__SIGNING_IN_CUSTOM, 0],
    [ActionType.USER__SIGNING_IN_CUSTOM, 1],
  ]);
  await app.ask(USER__SIGN_OUT);
  expect(await app.ask(USER__SIGN_IN, signIn("new@example.com", "wrong"))).toMatchObject({
    errorCode: "USER__WRONG_CREDENTIALS",
  });
  expect(await app.getToken()).toBeNull();
  // The one set-up comes from the sign-up; the refused sign-in fails before `open` is reached.
  expect(countSetUps(app.seen)).toBe(1);
});

// The seven-character password also differs from its confirmation, yet the weak password is what
// gets reported. An empty address gives another code than a malformed one.
test.each([
  ["a guest's address", signUp("a@GUEST.tovi.app"), ErrorCode.USER__INVALID_EMAIL],
  ["no address", signUp("nobody"), ErrorCode.USER__INVALID_EMAIL],
  ["an empty address", signUp(""), ErrorCode.GENERAL__UNKNOWN_ERROR],
  ["a short password", signUp("a@example.com", { password: "1234567" }), ErrorCode.USER__WEAK_PASSWORD],
  [
    "another confirmation",
    signUp("a@example.com", { confirmPassword: "other" }),
    ErrorCode.USER__CONFIRM_PASSWORD_MISMATCHED,
  ],
])("signing up with %s fails before the server is asked", async (_, payload, errorCode) => {
  const app = await createAccountApp(NOWHERE);
  expect(await app.ask(USER__SIGN_UP, payload)).toMatchObject({ errorCode });
  // The first stage is announced only after validation, so its absence shows that no request was
  // tried.
  expect(app.seen).not.toContain(ActionType.USER__SIGNING_UP_CUSTOM);
});

// The first case fails while the database is being set up, the second within the work that `open`
// runs afterwards; both must end in the same clean-up.
test.each([
  ["opening the database", "checkUserDb"],
  ["storing the session", "upsertSessionTime"],
] as const)("a failure while %s leaves no half-open session, and the next try works", async (_, step) => {
  const app = await createAccountApp(server.url);
  const owner = step === "checkUserDb" ? app.database : app.models.sessionModel;
  // Fails once only, so the retry at the end of the test runs the real method.
  jest.spyOn(owner as never, step as never).mockImplementationOnce((() => {
    throw new Error("The disk is full");
  }) as never);
  expect(await app.ask(USER__SIGN_IN_AS_GUEST)).toHaveProperty("errorCode");
  expect(app.database.userDb).toBeUndefined();
  // Second to last, because the clean-up has to finish before the failed request is answered.
  expect(app.seen.at(-2)).toBe(ActionType.ROOT__CANCEL_PROTECTED_SAGAS_SUCCEEDED);
  expect(await app.ask(USER__GET_SESSION)).toEqual({ user: null });
  expect(await app.ask(USER__SIGN_IN_AS_GUEST)).toHaveProperty("user");
});

test("a session that is open is not set up again, and what it does is ended by signing out", async () => {
  const app = await createAccountApp(server.url);
  await app.ask(USER__SIGN_IN_AS_GUEST);
  await app.ask(USER__GET_SESSION);
  expect(countSetUps(app.seen)).toBe(1);
  // The first close fails, so `signOut` pauses and tries again, which makes the two calls expected
  // below.
  const close = jest.spyOn(app.database, "close").mockRejectedValueOnce(new Error("busy"));
  app.bus.publish(createAction(USER__EDIT, { user: { displayName: "late" } }));
  // Still unfinished when signing out cancels the protected sagas, so it is answered as cancelled
  // rather than left waiting.
  const edit = app.ask(USER__EDIT, { user: { displayName: "late" } });
  expect(await app.ask(USER__SIGN_OUT)).toBeNull();
  expect(await edit).toMatchObject({ errorCode: ErrorCode.GENERAL__CANCELLED });
  expect(close).toHaveBeenCalledTimes(2);
  expect(app.database.userDb).toBeUndefined();
});

test("a learner whose database the system has removed gets the account from the server", async () => {
  const first = await createAccountApp(server.url);
  const { user } = await first.ask(USER__SIGN_IN_AS_GUEST);
  // Emptying the table but keeping the session leaves `getUserById` with no user, which sends
  // `readUser` to the server.
  await first.database.userDb?.executeSql("DELETE FROM wend_user");
  const second = await createAccountApp(server.url, first.platform);
  expect(await second.ask(USER__GET_SESSION)).toMatchObject({ user: { userId: user.userId } });
});

// At the first moment, leaving wins the race in `untilLeft` and nothing is opened. At the second,
// the session opens fully and `unlessLeft` signs it out again.
test.each([
  ["the server has answered", ActionType.USER__SIGNING_IN],
  ["the account opens", ActionType.DATABASE__CONNECT_USER_DB_SUCCEEDED],
])("a form that is left before %s signs nobody in, and keeps nobody waiting", async (_, moment) => {
  const app = await createAccountApp(server.url);
  // Both cases register on the shared server, so the moment's name goes into the address to keep
  // the accounts apart.
  const email = `${moment}@example.com`.toLowerCase();
  await app.ask(USER__SIGN_UP, signUp(email));
  await app.ask(USER__SIGN_OUT);
  const end = app.bus.subscribe(({ action }) => {
    if (!action.is(moment)) return;
    // Unsubscribes first, so that the second sign-in below is not left as well.
    end();
    // After those who answer the same notice.
    queueMicrotask(() => app.bus.publish(createAction(ActionType.USER__LEAVE_SIGN_IN)));
  });
  expect(await app.ask(USER__SIGN_IN, signIn(email))).toMatchObject({
    errorCode: ErrorCode.GENERAL__CANCELLED,
  });
  expect([await app.getToken(), await app.ask(USER__GET_SESSION)]).toEqual([null, { user: null }]);
  expect(await app.ask(USER__SIGN_IN, signIn(email))).toMatchObject({ user: { email } });
});

test("signing in does not lower the learning time that this device has counted", async () => {
  const app = await createAccountApp(server.url);
  await app.ask(USER__SIGN_UP, signUp("diligent@example.com"));
  await app.ask(ActionType.USER__UPDATE_LEARNING_TIME, { seconds: 90 });
  await app.ask(USER__SIGN_OUT);
  // The 90 seconds are held as a date 90,000 ms after the epoch. The answer is read back from the
  // device's database, which is why the local count shows in it.
  expect((await app.ask(USER__SIGN_IN, signIn("diligent@example.com"))).user.timeLearning).toEqual(
    new Date(90_000),
  );
});

test("a provider's account opens with its token; turning back is no failure to tell of", async () => {
  const app = await createAccountApp(server.url);
  const payload = { email: "", password: "", type: "google" as const };
  // No token has been set for the provider yet, which `getCredentials` treats as the learner
  // turning back.
  expect(await app.ask(USER__SIGN_IN, payload)).toMatchObject({ errorCode: ErrorCode.GENERAL__CANCELLED });
  socialSignIn.setToken("google", "test:friend@example.com");
  expect(await app.ask(USER__SIGN_IN, payload)).toMatchObject({ user: { email: "friend@example.com" } });
  await app.ask(USER__SIGN_OUT);
  // Signing out also ends the provider's own session, found through the stored login provider.
  expect(await socialSignIn.getProviders()).toEqual([]);
});

test("the mails of sign-up and password reset are asked for", async () => {
  const app = await createAccountApp(server.url);
  const email = "mail@example.com";
  expect(await app.ask(ActionType.USER__SIGN_UP_SEND_EMAIL, { email })).toBeNull();
  expect(await app.ask(ActionType.USER__SIGN_UP_SEND_EMAIL, { email: "no address" })).toHaveProperty(
    "errorCode",
  );
  expect(await app.ask(ActionType.USER__REQUEST_PASSWORD_RESET_EMAIL, { email })).toBeNull();
});
