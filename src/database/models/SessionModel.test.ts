/*
 * Tests the session and the remote configuration against a real shared database and the secure
 * storage of the test platform. A restart is played by a new SessionModel, which has no tokens in
 * memory and must find them through the mark in the session row.
 */
import { createDatabasePlatform } from "@/platform/database/index.node";
import { secureStorage } from "@/platform/secure-storage";
import { DatabaseFacade } from "../facade/DatabaseFacade";
import { DefaultRemoteConfig, RemoteConfigModel } from "./RemoteConfigModel";
import { SessionModel } from "./SessionModel";

async function openSharedDb() {
  const facade = new DatabaseFacade(createDatabasePlatform());
  await facade.connectSharedDb("shared");
  await facade.checkSharedDb();
  const sharedDb = facade.getDb("shared");
  // All rows as one JSON text, so that a test can search for a secret in any column.
  const readRows = async () => JSON.stringify((await sharedDb.executeSql("SELECT * FROM wend_session")).rows);
  return { sharedDb, readRows };
}

/** The app started anew on the same device. */
const restart = () => new SessionModel();

test("the token outlives a restart, never lies in the database, and goes with the sign-out", async () => {
  const { sharedDb, readRows } = await openSharedDb();
  const session = new SessionModel();
  // The second round replaces a token that is already stored, as a renewal does.
  for (const token of ["first token", "renewed token"]) {
    await sharedDb.transaction((transaction) => {
      session.upsertUserId(transaction, "an");
      session.upsertAccessToken(transaction, token);
    });
    expect(await session.getAccessToken(sharedDb)).toBe(token);
  }
  // The new model's memory is empty, so this answer comes from secure storage.
  expect(await restart().getAccessToken(sharedDb)).toBe("renewed token");
  // A row serialised with the token as its last value would end in this text; a mark ends in a
  // UUID instead.
  expect(await readRows()).not.toContain('token"}');
  await sharedDb.transaction((transaction) => session.deleteAllSessionValues(transaction));
  expect(await session.getAccessToken(sharedDb)).toBeNull();
  expect(await session.getUserId(sharedDb)).toBeNull();
  // Checked apart from the row: the secret is deleted only after the commit, and without its row a
  // leftover would not show in getAccessToken.
  expect(await secureStorage.get("session.accessToken")).toBeNull();
});

test("a token that an earlier app kept in the clear still signs in, and is hidden at its first use", async () => {
  const { sharedDb, readRows } = await openSharedDb();
  await sharedDb.executeSql("INSERT INTO wend_session VALUES ('accessToken', 'plain secret')");
  expect(await new SessionModel().getAccessToken(sharedDb)).toBe("plain secret");
  // The first read waits for the move, so the row already holds a mark here.
  expect(await readRows()).not.toContain("plain secret");
  expect(await restart().getAccessToken(sharedDb)).toBe("plain secret");
});

test("a session never gets the token of another one", async () => {
  const { sharedDb } = await openSharedDb();
  const session = new SessionModel();
  await sharedDb.transaction((transaction) => session.upsertAccessToken(transaction, "token of an"));
  // Puts the secret of another session under the same key, as a single object without a list,
  // which the reader accepts too.
  await secureStorage.set(
    "session.accessToken",
    JSON.stringify({ mark: "secure:other", value: "token of binh" }),
  );
  // The mark in the row differs from "secure:other", so no token is found. A restarted model is
  // needed, as the first one would answer from memory.
  expect(await restart().getAccessToken(sharedDb)).toBeNull();
});

test("the fetched configuration holds where it is usable, else the built-in one", async () => {
  const { sharedDb } = await openSharedDb();
  const model = new RemoteConfigModel();
  const sync = { ...DefaultRemoteConfig.sync, uploadLimit: 7 };
  const store = (config: object) =>
    sharedDb.transaction((transaction) =>
      model.insertRemoteConfig(transaction, config as typeof DefaultRemoteConfig),
    );
  expect(await model.getRemoteConfig(sharedDb)).toEqual(DefaultRemoteConfig);
  // The empty list of languages has no effect, because the built-in one is merged in last.
  await store({ sync, languages: [] });
  expect(await model.getRemoteConfig(sharedDb)).toEqual({ ...DefaultRemoteConfig, sync });
  // One wrong number costs no other, and neither stops the synchronisation nor lets it run without a rest.
  const wrong = { uploadLimit: 0, downloadLimit: 7, minDelay: 0, maxDelay: 1e12, incrementDelayOnError: -1 };
  await store({ sync: wrong, ad: { isEnabled: true, termsBetweenAds: 0 } });
  // The wrong sync numbers fall back to their defaults one by one and the valid 7 stays. The wrong
  // termsBetweenAds is just left out, since the stored `ad` has replaced the built-in one.
  expect(await model.getRemoteConfig(sharedDb)).toEqual({
    ...DefaultRemoteConfig,
    ad: { isEnabled: true },
    sync: { ...DefaultRemoteConfig.sync, downloadLimit: 7 },
  });
  await store({ sync: "soon" });
  expect(await model.getRemoteConfig(sharedDb)).toEqual(DefaultRemoteConfig);
  // Text that is not JSON must lead to the defaults, not to a rejection.
  await sharedDb.executeSql("UPDATE wend_session SET sessionValue = '{' WHERE sessionKey = 'remoteConfig'");
  expect(await model.getRemoteConfig(sharedDb)).toEqual(DefaultRemoteConfig);
  await sharedDb.transaction((transaction) => model.insertLastFetchTime(transaction, 1_700_000_000));
  expect(await model.getLastFetchTime(sharedDb)).toBe(1_700_000_000);
});
