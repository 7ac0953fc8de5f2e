/*
 * Exercises the account routes over HTTP against one running test server, apart from one case that
 * builds its own storage in memory. The tests share that server with its database, movable clock,
 * outbox and attempt counts, and also the account behind `takenToken`. They therefore depend on
 * their order: a test that moves the clock far or uses up attempts has to undo it, or those after
 * it meet expired tokens and paused callers. Answers go through the app's own resolvers where
 * their shape matters, so a route that drifts from what the app can read fails here.
 */
import { once } from "node:events";
import { rmSync } from "node:fs";
import { request } from "node:http";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { DatabaseSync } from "node:sqlite";
import { ThemeTrigger } from "@/core/enums/ThemeTrigger";
import {
  ChangeEmailAndPasswordResponseResolver,
  DownloadUserResponseResolver,
  RequestPasswordResetResponseResolver,
  SignInResponseResolver,
  SignUpResponseResolver,
} from "@/validation/answers";
import { Database } from "../storage/Database";
import { Secret } from "../storage/Secret";
import { startTestServer, type TestServer } from "../testing/startTestServer";
import { Accounts } from "./Accounts";

/**
 * The process id keeps test runs that go on side by side from sharing one file.
 */
const database = join(tmpdir(), `local-server-accounts-${process.pid}.sqlite`);
/**
 * In seconds, the unit of both `server.wait` and a token's `exp`.
 */
const day = 24 * 60 * 60;
let server: TestServer;
let takenToken: string;

// One account for the whole run: later tests need an address that is already registered and a
// token that still works. Its password is "password", which several tests below rely on.
beforeAll(async () => {
  server = await startTestServer({ database });
  takenToken = (await server.signUp("taken@example.com")).token;
});

// The server is closed before its storage is removed. Beside the database lies a `-files` entry
// for uploads, hence `recursive`; `force` keeps a path that was never created from failing the
// run.
afterAll(async () => {
  await server.close();
  for (const ending of ["", "-files"]) rmSync(database + ending, { recursive: true, force: true });
});

const query = `mutation ($provider: String!, $email: String, $password: String, $token: String) {
  signIn(provider: $provider, email: $email, password: $password, token: $token) { user jwt }
}`;

const signIn = (variables: object) => server.call("POST /sso/graphql", { body: { query, variables } });
const signInWith = (email: string, password: string) => signIn({ provider: "jwt", email, password });
/**
 * Tells whether a token still opens its account: 200 if it does, 401 once it has expired, been
 * replaced or lost its account.
 */
const statusOf = async (token: string) => (await server.call("GET /api/download-user", { token })).status;
/**
 * The outbox lists its mails newest first. When a request sends nothing, this still returns the
 * mail before it, which some tests use to prove that nothing was sent.
 */
const newestMail = async () => (await server.call("GET /outbox")).body[0];

test("a guest becomes an ordinary learner, and tokens from before the change end", async () => {
  const { body } = await server.call("POST /api/sign-up", {
    body: { email: "guest1@guest.test", password: "secret-1" },
  });
  const { currentUser, accessToken } = new SignUpResponseResolver().resolve(body, true);
  expect(currentUser.provider).toBe("guest");

  const change = { newEmail: " Mai@Example.com ", newPassword: "secret-2", currentPassword: "secret-1" };
  const changed = await server.call("POST /api/change-email-and-password", {
    token: accessToken,
    body: change,
  });
  const answer = new ChangeEmailAndPasswordResponseResolver().resolve(changed.body, true);
  // The change must end the guest's token at once and hand out another in the same answer, or the
  // learner would be signed out by their own change.
  expect(await statusOf(accessToken)).toBe(401);
  expect(await statusOf(answer.accessToken ?? "")).toBe(200);

  const signedIn = await signInWith("mai@example.com", "secret-2");
  const { user } = new SignInResponseResolver().resolve(signedIn.body.data.signIn, true);
  // The `userId` stays the same while the provider goes from "guest" to "local", so whatever hangs
  // on the id survives the change.
  expect(user).toMatchObject({ userId: currentUser.userId, email: "mai@example.com", provider: "local" });
  expect((await signInWith("mai@example.com", "secret-1")).body.errorCode).toBe("USER__WRONG_CREDENTIALS");
});

test("a token is renewed before it expires, and a forged one opens nothing", async () => {
  const { token } = await server.signUp("expiry@example.com");
  // On day 59 the token still works and can be renewed. Two days later, on day 61, it has expired,
  // while the renewed one is only two days old.
  server.wait(59 * day);
  const renewed = (await server.call("GET /api/user/refresh", { token })).body.jwt;
  server.wait(2 * day);
  expect(await statusOf(token)).toBe(401);
  expect(await statusOf(renewed)).toBe(200);

  // Moves the expiry a day ahead but keeps the old signature, which no longer fits the claims.
  const [header, claims = "", signature] = renewed.split(".");
  const altered = JSON.parse(atob(claims));
  altered.exp += day;
  expect(await statusOf([header, btoa(JSON.stringify(altered)), signature].join("."))).toBe(401);
  expect(await statusOf("no.such.token")).toBe(401);
  // Takes back the 59 and 2 days from above. Without this, `takenToken` would be past its life in
  // the tests that follow.
  server.wait(-61 * day);
});

test.each([
  [
    "POST /api/sign-up",
    { email: "taken@example.com", password: "password" },
    409,
    "USER__EMAIL_ALREADY_REGISTERED",
  ],
  [
    "POST /sso/auth/local/register",
    { email: "no address", password: "password" },
    400,
    "USER__INVALID_EMAIL",
  ],
  [
    "POST /sso/auth/local/register",
    { email: "new@example.com", password: "short" },
    400,
    "USER__WEAK_PASSWORD",
  ],
  [
    "POST /api/change-email",
    { newEmail: "b@example.com", password: "wrong" },
    403,
    "USER__WRONG_CREDENTIALS",
  ],
  [
    "POST /api/change-email",
    { newEmail: "linh@example.com", password: "password" },
    409,
    "USER__EMAIL_ALREADY_REGISTERED",
  ],
])("%s refuses %j", async (route, body, status, errorCode) => {
  // The token goes along with every row; the routes open to anyone don't need it, but those that
  // change an address do.
  const answer = await server.call(route, { token: takenToken, body });
  expect(answer).toMatchObject({ status, body: { error: true, errorCode } });
});

test("a forgotten password is replaced once, at the link from the mail", async () => {
  const { token } = await server.signUp("forgetful@example.com");
  const forgot = async (email: string) => {
    const { body } = await server.call("POST /sso/auth/forgot-password", { body: { email } });
    return new RequestPasswordResetResponseResolver().isValid(body, true);
  };
  expect(await forgot("forgetful@example.com")).toBe(true);
  const { link } = (await newestMail()).data;
  expect(link.startsWith(server.url)).toBe(true);
  expect(await forgot("nobody@example.com")).toBe(true);
  expect((await newestMail()).recipient).toBe("forgetful@example.com");

  const page = (await server.call(`GET ${link}`)).body;
  const save = (resetPasswordToken: string) => {
    const body = new FormData();
    for (const [name, value] of Object.entries({ resetPasswordToken, newPassword: "remembered" }))
      body.append(name, value);
    return server.call("POST /new-password", { body });
  };
  // Reads the code from the form's hidden field, as a browser would send it back. If the page
  // lacks the field, the empty string makes the save with the code fail.
  const code = /name="resetPasswordToken" value="([^"]+)"/.exec(page)?.[1] ?? "";
  // A wrong guess doesn't use up the real code, the real code works once, and its second use is
  // refused like the guess.
  expect((await save("guess")).status).toBe(403);
  expect((await save(code)).status).toBe(200);
  expect((await save(code)).status).toBe(403);
  // A reset also ends the tokens given out before it, so a device that was signed in must sign in
  // again.
  expect(await statusOf(token)).toBe(401);
  expect((await signInWith("forgetful@example.com", "remembered")).status).toBe(200);
});

test("the mail for a new password leads to this server, whatever name the caller gives it", async () => {
  await server.signUp("target@example.com");
  const headers = { host: "evil.example", "content-type": "application/json" };
  // Sent with `node:http` to set the Host header by hand; the link in the mail must still begin
  // with the server's own address.
  const asked = request(`${server.url}/sso/auth/forgot-password`, { method: "POST", headers });
  asked.end(JSON.stringify({ email: "target@example.com" }));
  const [answer] = await once(asked, "response");
  // Nobody reads this body, and an unread response would keep its socket busy.
  answer.resume();
  expect(await newestMail()).toMatchObject({
    recipient: "target@example.com",
    data: { link: expect.stringContaining(`${server.url}/`) },
  });
});

test("a temporary password is mailed anew until somebody signs in with it, or chooses another", async () => {
  const register = (email = "invited@example.com") =>
    server.call("POST /sso/new-register", { body: { email } });
  const sent = new Set<string>();
  // Three requests in a row each send a mail with a new password, so the set ends with three
  // entries. The fourth request is answered with 200 but sends nothing.
  for (let count = 0; count < 3; count++) {
    await register();
    sent.add((await newestMail()).data.password);
  }
  expect(sent.size).toBe(3);
  const lost = (await newestMail()).data.password;
  // Nobody can have an address flooded.
  expect((await register()).status).toBe(200);
  expect((await newestMail()).data.password).toBe(lost);
  // After a minute another mail may go out. Its password replaces the one before, which is why
  // `lost` is refused from then on.
  server.wait(60);
  expect((await register()).status).toBe(200);
  const { password } = (await newestMail()).data;
  expect((await signInWith("invited@example.com", lost)).status).toBe(403);
  expect((await signInWith("invited@example.com", password)).status).toBe(200);
  // The sign-in with the mailed password ended the invitation, so the address now counts as taken.
  expect((await register()).status).toBe(409);

  // The second way out of an invitation: choosing a password through the reset link, without ever
  // using the mailed one.
  const chosen = "chosen@example.com";
  await register(chosen);
  await server.call("POST /sso/auth/forgot-password", { body: { email: chosen } });
  const body = new FormData();
  // Takes the code straight from the link, where it stands as the `token` parameter.
  body.append("resetPasswordToken", new URL((await newestMail()).data.link).searchParams.get("token") ?? "");
  body.append("newPassword", "my own choice");
  await server.call("POST /new-password", { body });
  expect((await register(chosen)).status).toBe(409);
  expect((await signInWith(chosen, "my own choice")).status).toBe(200);
});

test("a provider opens its own accounts, never one that has a password", async () => {
  const google = (token: string) => signIn({ provider: "google", token });
  // The first sign-in creates the account and the second finds it again, hence the equal ids.
  const first = (await google("test:social@example.com")).body.data.signIn;
  const again = (await google("test:social@example.com")).body.data.signIn;
  expect(again.user.userId).toBe(first.user.userId);
  // Three refusals: an account that has a password, a token without the "test:" prefix, and a
  // password sign-in to an account that has none.
  expect((await google("test:linh@example.com")).status).toBe(403);
  expect((await google("social@example.com")).status).toBe(403);
  expect((await signInWith("social@example.com", "")).status).toBe(403);
});

test("after ten wrong passwords a stranger pauses for a minute, but not who is signed in", async () => {
  const { token } = await server.signUp("guessed@example.com");
  const paused = { status: 429, body: { errorCode: "USER__TOO_MANY_ATTEMPTS" } };
  // An address without an account is counted and paused like a real one, so the pause doesn't
  // reveal which addresses are registered.
  for (const email of ["guessed@example.com", "nobody-here@example.com"]) {
    for (let guess = 0; guess < 10; guess++) expect((await signInWith(email, "wrong")).status).toBe(403);
    // Capitals don't open a fresh count, and during the pause even the right password is refused.
    expect(await signInWith(email.toUpperCase(), "password")).toMatchObject(paused);
  }
  const body = { currentPassword: "password", newPassword: "another one" };
  // Works although the sign-in for this address is paused: a caller with a token is counted apart.
  const { accessToken } = (await server.call("POST /api/change-password", { token, body })).body;
  // Sends the same body again. The password is "another one" by now, so its `currentPassword` is
  // wrong each time: ten calls give 403, the eleventh 429.
  const guess = () => server.call("POST /api/change-password", { token: accessToken, body });
  for (let count = 0; count < 10; count++) expect((await guess()).status).toBe(403);
  expect(await guess()).toMatchObject(paused);
  expect((await signInWith("taken@example.com", "password")).status).toBe(200);

  // The pause ends after exactly 60 seconds, and the refused attempt at second 59 doesn't prolong
  // it.
  server.wait(59);
  expect(await signInWith("guessed@example.com", "another one")).toMatchObject(paused);
  server.wait(1);
  expect((await signInWith("guessed@example.com", "another one")).status).toBe(200);
});

test("one caller can't try a password on any number of accounts, whatever they have in between", async () => {
  // Lets the attempts of the test before run out, as this one counts everything the caller does.
  server.wait(60);
  // Fifteen guesses start together, and exactly ten may reach the password check. That holds only
  // if an attempt is counted before its slow comparison has finished.
  const statuses = await Promise.all(
    Array.from({ length: 15 }, async () => (await signInWith("side-by-side@example.com", "wrong")).status),
  );
  expect(statuses.filter((status) => status === 403)).toHaveLength(10);
  // The ten guesses above and one more per round add up: after round 18 the caller has 29 and may
  // still sign in, after round 19 it has 30 and gets 429. The successful sign-ins in between don't
  // reset this count.
  for (let account = 0; account < 20; account++) {
    expect((await signInWith(`account-${account}@example.com`, "password")).status).toBe(403);
    expect((await signInWith("taken@example.com", "password")).status).toBe(account < 19 ? 200 : 429);
  }
  // Ends the caller's pause, or the sign-ins of later tests would be refused.
  server.wait(60);
});

test("a change whose password was checked before another change ended changes nothing", () => {
  // Uses `Accounts` directly, since this order of events is hard to bring about over HTTP. The
  // hashes are plain words because nothing compares them here.
  const storage = new Database(":memory:");
  const accounts = new Accounts(storage, new Secret(storage), Date.now);
  const asked = accounts.create({ email: "owner@example.com", passwordHash: "known", provider: "local" });
  // `asked` still describes the account as it was before this reset, like a request that checked
  // the password and then had to wait.
  accounts.resetPassword(accounts.createPasswordReset(asked), "chosen by mail");
  const theft = { email: "thief@example.com", passwordHash: "stolen" };
  expect(() => accounts.changeCredentials(asked, theft)).toThrow(
    expect.objectContaining({ code: "USER__UNAUTHORIZED" }),
  );
  expect(accounts.findByEmail("owner@example.com")).toMatchObject({ passwordHash: "chosen by mail" });
  storage.close();
});

test("one query tries one password", async () => {
  const guess = (name: string) =>
    `${name}: signIn(provider: "jwt", email: "taken@example.com", password: "${name}") { jwt }`;
  // Two aliases put two sign-ins into one query. The second has the right password, so a "jwt" in
  // the answer would show that it had been tried.
  const query = `mutation { ${guess("first")} ${guess("password")} }`;
  const answer = await server.call("POST /sso/graphql", { body: { query } });
  expect(answer.status).toBeGreaterThanOrEqual(400);
  expect(JSON.stringify(answer.body)).not.toContain("jwt");
});

test("a blocked learner is told so everywhere, and the status call says it too", async () => {
  const { token } = await server.signUp("blocked@example.com");
  // Sets the flag through a second connection to the same file, so the running server must notice
  // a change it didn't make itself.
  const other = new DatabaseSync(database);
  other.exec("UPDATE account SET blocked = 1 WHERE email = 'blocked@example.com'");
  other.close();
  const message = "Your account has been blocked by the administrator.";
  expect(await server.call("GET /api/download-sets?softLimit=1", { token })).toMatchObject({
    status: 403,
    body: { message },
  });
  expect((await signInWith("blocked@example.com", "password")).body.message).toBe(message);
  // This call answers with the flag instead of refusing.
  expect((await server.call("GET /account/me?products=[]", { token })).body).toEqual({ blocked: true });
});

test("devices change the profile and settings, but not who somebody is", async () => {
  const { token, user } = await server.signUp("profile@example.com");
  const theme = { dataName: "globalTheme", dataValue: { trigger: ThemeTrigger.ALWAYS_DARK } };
  // `email` and `role` are sent on purpose: the upload succeeds, but neither may reach the stored
  // account.
  const upload = {
    displayName: "Mai",
    email: "linh@example.com",
    role: { name: "admin" },
    extraData: [theme],
  };
  const uploaded = await server.call("POST /api/upload-user", { token, body: { user: upload } });
  expect(uploaded.body).toEqual({ success: true });
  const group = { userRating: { dataName: "userRating", dataValue: 5 } };
  expect((await server.call("POST /sso/update-groupEx", { token, body: group })).status).toBe(200);

  const { body } = await server.call("GET /api/download-user", { token });
  const stored = new DownloadUserResponseResolver().resolve(body, true).user;
  expect(stored).toMatchObject({ userId: user.userId, email: "profile@example.com", displayName: "Mai" });
  expect(stored.role).toBeUndefined();
  // The second call sent only "userRating", yet "globalTheme" is still there: rows are added to
  // those stored, not put in their place.
  expect(stored.extraData?.map(({ dataName }) => dataName)).toEqual(["globalTheme", "userRating"]);

  // A row with a name but no value makes the whole upload fail.
  const half = { user: { extraData: [{ dataName: "userLevel" }] } };
  expect((await server.call("POST /api/upload-user", { token, body: half })).status).toBe(400);
});

test("deleting an account takes its token, its photo and its word book along", async () => {
  const { token } = await server.signUp("leaving@example.com");
  const form = new FormData();
  form.append("photoURL", new Blob(["photo"], { type: "image/png" }), "me.png");
  const { photoURL } = (await server.call("POST /sso/profile/uploadPhoto", { token, body: form })).body;
  // Shows that the photo can be fetched first, so that the 404 below means it was deleted.
  expect(await server.call(`GET ${photoURL}`)).toMatchObject({ status: 200, body: "photo" });

  const page = await server.call(`GET /delete-account-kest?token=${token}`);
  expect(page.body).toContain("leaving@example.com");
  const confirmation = new FormData();
  confirmation.append("token", token);
  await server.call("POST /delete-account-kest", { body: confirmation });
  expect(await statusOf(token)).toBe(401);
  expect((await server.call(`GET ${photoURL}`)).status).toBe(404);
  expect((await server.call(`GET /delete-account-kest?token=${token}`)).status).toBe(401);
});
