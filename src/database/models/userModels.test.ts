/*
 * Checks how a user is stored, sent and downloaded. openUser prepares a learner and returns
 * helpers: write merges a change with the learner's id and stores it under the given source,
 * startUpload reads what would be sent, and getUser reads the user back. The tests write as the
 * learner and as the server, and compare what was kept, sent or announced.
 */
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { DatabaseEvent } from "../facade/DatabaseEvent";
import { createLearner, daysAgo, USER_ID } from "../testing/createLearner";
import type { UserChange } from "./UserModel";

const { SET_CURRENT_ACTIVE, COURSE_DOWNLOADED, USER_LEVEL } = UserExtraDataName;

async function openUser() {
  const { models, userDb, databaseEvents } = await createLearner();
  const { userModel, dirtyUserModel } = models;
  const events: DatabaseEvent[] = [];
  databaseEvents.subscribe((event) => events.push(event));
  // The cast lets tests pass partial changes without spelling out the whole type. The id comes
  // first in the spread, so a change that carried its own userId would win.
  const write = (change: object, source: "local" | "remote", options = {}) =>
    userDb.transaction((transaction) =>
      userModel.updateUser(transaction, { userId: USER_ID, ...change } as UserChange, source, options),
    );
  const getUser = async () => (await userModel.getUserById(userDb, USER_ID)).user!;
  const startUpload = () => dirtyUserModel.getDirtyUserForSyncing(userDb, USER_ID);
  return { userDb, userModel, events, write, getUser, startUpload };
}

test("a user as bare as servers may send it is stored and read", async () => {
  const { userDb, userModel } = await openUser();
  const user = { userId: "binh", email: null, provider: null, createdAt: null, userStatus: undefined };
  await userDb.transaction((transaction) => userModel.insertUser(transaction, user, "remote"));
  expect(await userModel.userExists(userDb, "binh")).toBe(true);
  const stored = (await userModel.getUserById(userDb, "binh")).user;
  // Null and missing are not treated alike: a null provider stays null, the undefined status
  // becomes ACTIVE, and a learning time that was not given reads as zero milliseconds.
  expect(stored).toMatchObject({
    email: "",
    provider: null,
    userStatus: "ACTIVE",
    timeLearning: new Date(0),
  });
  expect(await userModel.getUserById(userDb, "nobody")).toEqual({ user: null });
});

test("an upload holds what changed and the learning time, and nothing that would wipe the server's values", async () => {
  const { write, startUpload, userDb, events } = await openUser();
  const quietly = { doNotMarkDirty: true, doNotPublishEvent: true };
  // Stored without a dirty mark, so no upload is due yet. The 5000 milliseconds still go out
  // below, with the upload that another change causes.
  await write({ timeLearning: 5000, extraData: [] }, "local", quietly);
  expect((await startUpload()).user).toBeNull();
  expect(events).toEqual([]);
  const extraData = [
    { dataName: USER_LEVEL, dataValue: 3 },
    { dataName: COURSE_DOWNLOADED, dataValue: "c1" },
    { dataName: "goLesson1", dataValue: 1 },
  ];
  // Of the three settings only USER_LEVEL reaches the upload; the other two are left out.
  await write({ displayName: "An", extraData }, "local");
  expect(events).toEqual(["USER_UPDATED_FROM_LOCAL"]);
  const upload = await startUpload();
  expect(upload.user).toEqual({
    userId: USER_ID,
    displayName: "An",
    timeLearning: new Date(5000),
    extraData: [expect.objectContaining({ dataName: USER_LEVEL, dataValue: 3 })],
  });
  // Handed over as a bare function, so markUserAsSynced has to work without its object.
  await userDb.transaction(upload.markUserAsSynced);
  expect((await startUpload()).user).toBeNull();
});

test("a download keeps the set chosen on this device, and the name not yet sent", async () => {
  const { write, getUser } = await openUser();
  const times = {
    createdAt: daysAgo(1),
    updatedAt: daysAgo(1),
    firstSyncedAt: null,
    lastSyncedAt: daysAgo(1),
  };
  const select = (dataValue: string) => ({
    extraData: [{ dataName: SET_CURRENT_ACTIVE, dataValue, ...times }],
  });
  await write(select("old"), "remote");
  // No dirty mark is set here, so the mark cannot be what keeps "new" when "old" is downloaded
  // again below.
  await write(select("new"), "local", { doNotMarkDirty: true, doNotPublishEvent: true });
  await write({ displayName: "An" }, "local");
  // The name is refused because "An" still waits to be sent; lang was not changed here and gets
  // through.
  await write({ displayName: "Old An", lang: "vi", ...select("old") }, "remote");
  const { extraData, ...user } = await getUser();
  expect(user).toMatchObject({ displayName: "An", lang: "vi" });
  expect(extraData.find(({ dataName }) => dataName === SET_CURRENT_ACTIVE)?.dataValue).toBe("new");
});
