/*
 * Runs the database and set sagas through a test core against a real database on Node, from the
 * first connection to the mending of damaged rows. Most tests sign a learner in, send requests and
 * compare the payloads of the answers. Where an answer does not tell enough, they read the tables
 * or models directly, and they damage rows with plain SQL to see what the check makes of them.
 */
import type { PayloadArgument } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { SetStatus } from "@/core/enums/SetStatus";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { createTestCore } from "@/core/testing/createTestCore";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { createDatabasePlatform } from "@/platform/database/index.node";
import { SetBuilder } from "../builders/SetBuilder";
import { createDatabaseServices } from "../createDatabaseServices";
import { createLearner, ENGLISH, USER_ID } from "../testing/createLearner";
import { databaseSagas } from "./databaseSagas";

const { DATABASE__CONNECT_SHARED_DB, DATABASE__CHECK_SHARED_DB, SET__ADD, SET__EDIT, SET__FETCH } =
  ActionType;

// Several tests ask for things that must fail, so failures are reported to a function that does
// nothing.
beforeEach(() => setFailureReporter(() => {}));

/**
 * The set's id follows from the learner and the language, not from the name: "French" and
 * "Français" both give "an_fr_any", and so meet in the same set.
 */
const build = (learningLanguageCode: string, setName: string) =>
  new SetBuilder().build(USER_ID, { learningLanguageCode, setName, translatedToLanguageCode: "vi" });

test("the databases open step by step, and a second start finds the shared one ready", async () => {
  const services = createDatabaseServices(createDatabasePlatform());
  const { request } = createTestCore(databaseSagas, { services });
  const types = [];
  // The first check comes before any connection and must fail. It leaves the saga's state alone,
  // so the same check succeeds once the connection is there. The repeated pair then gets the two
  // "already" answers.
  for (const action of [
    createAction(DATABASE__CHECK_SHARED_DB),
    createAction(DATABASE__CONNECT_SHARED_DB),
    createAction(DATABASE__CHECK_SHARED_DB),
    createAction(DATABASE__CONNECT_SHARED_DB),
    createAction(DATABASE__CHECK_SHARED_DB),
    createAction(ActionType.DATABASE__CONNECT_USER_DB, { userId: "an" }),
    createAction(ActionType.DATABASE__CHECK_USER_DB),
  ]) {
    // Each request is awaited before the next is sent, so the list of types shows the steps in
    // order.
    types.push((await request(action)).type.replace("DATABASE__", ""));
  }
  expect(types).toEqual([
    "CHECK_SHARED_DB_FAILED",
    "CONNECT_SHARED_DB_SUCCEEDED",
    "CHECK_SHARED_DB_SUCCEEDED",
    "ALREADY_CONNECTED_SHARED_DB",
    "ALREADY_CHECKED_SHARED_DB",
    "CONNECT_USER_DB_SUCCEEDED",
    "CHECK_USER_DB_SUCCEEDED",
  ]);
  // A database that was just made holds no sets, and reading it proves that the connection works.
  expect((await services.models.setModel.getAllSets(services.database.getDb("user"))).setList).toEqual([]);
});

/**
 * Gives a signed-in learner along with `ask`, which returns only the payload of the answer. A
 * failed request does not throw here: it shows as a payload with an `errorCode`.
 */
async function signIn() {
  const learner = await createLearner();
  const core = createTestCore(databaseSagas, { services: learner });
  await core.signIn();
  const ask = async <Type extends ActionType>(type: Type, ...payload: PayloadArgument<Type>) =>
    (await core.request(createAction(type, ...payload))).payload;
  return { ...learner, bus: core.bus, ask };
}

test("a set is added once; adding it again after it was deleted brings it back", async () => {
  const { ask } = await signIn();
  expect(await ask(SET__ADD, { set: build("fr", "French") })).toMatchObject({ set: { setId: "an_fr_any" } });
  expect(await ask(SET__ADD, { set: build("fr", "French") })).toMatchObject({
    errorCode: "SET__ALREADY_EXISTS",
  });
  expect(await ask(SET__ADD, { set: build("de", "") })).toMatchObject({ errorCode: "SET__EMPTY_SET_NAME" });
  // Deleting is an edit of the status. The row stays, which the fetch by status shows, and that is
  // what lets the next request bring the set back under its new name.
  await ask(SET__EDIT, { set: { setId: "an_fr_any", setStatus: SetStatus.DELETED } });
  expect(await ask(SET__FETCH, { setStatus: SetStatus.DELETED })).toMatchObject({
    setList: [{ setName: "French" }],
  });
  expect(await ask(SET__ADD, { set: build("fr", "Français") })).toMatchObject({
    set: { setName: "Français", setStatus: SetStatus.ACTIVE },
  });
});

test("an edit answers with the edited settings in the order sent, and fails for a set that is not there", async () => {
  const { ask } = await signIn();
  const { SET_VOICE_HIGH, SET_VOICE_MEDIUM, SET_VOICE_READER } = SetExtraDataName;
  const setting = (dataName: string) => ({ dataName, dataValue: "x" });
  // This setting is stored first and must be missing from the next answer, which may hold just the
  // two settings sent with that edit.
  await ask(SET__EDIT, { set: { setId: ENGLISH, extraData: [setting(SET_VOICE_HIGH)] } });
  // `toMatchObject` compares arrays by length and order, so both an extra setting and a changed
  // order would fail the test.
  const extraData = [setting(SET_VOICE_READER), setting(SET_VOICE_MEDIUM)];
  expect(await ask(SET__EDIT, { set: { setId: ENGLISH, extraData } })).toMatchObject({
    set: { setName: "English", extraData },
  });
  expect(await ask(SET__EDIT, { set: { setId: "nobody's", extraData } })).toHaveProperty("errorCode");
});

test("a learner without sets starts with the given one, and the selected set is remembered", async () => {
  const { ask, bus, userDb, models } = await signIn();
  const set = build("fr", "French");
  // Three sets are there already, so the given one is not used.
  expect((await ask(ActionType.SET__FETCH_ALL, { set })).setList).toHaveLength(3);
  // Emptying the tables leaves the learner without a set, which sends the next fetch down the path
  // that adds the given one.
  for (const part of [
    "definition",
    "vocabulary_category",
    "vocabulary_writing",
    "vocabulary_speaking",
    "vocabulary_local_data",
  ]) {
    await userDb.executeSql(`DELETE FROM wend_${part}`);
  }
  await userDb.executeSql("DELETE FROM wend_vocabulary");
  await userDb.executeSql("DELETE FROM wend_set");
  // Published without waiting for an answer, and before the set exists, which `select` does not
  // mind. The fetch that follows is awaited, and the test reads the stored choice after it.
  bus.publish(createAction(ActionType.SET__SELECT, { setId: "an_fr_any" }));
  expect(await ask(ActionType.SET__FETCH_ALL, { set })).toMatchObject({ setList: [{ setName: "French" }] });
  const { user } = await models.userModel.getUserById(userDb, USER_ID);
  expect(user?.extraData).toContainEqual(
    expect.objectContaining({ dataName: "setCurrentActive", dataValue: "an_fr_any" }),
  );

  // The next start selects it again: that is no change for other devices.
  await userDb.executeSql("UPDATE wend_user_extra_data SET fieldState = 'SYNCED'");
  // The same id is stored already, so `select` returns before it writes. A single distinct state,
  // still SYNCED, shows that no row was touched.
  bus.publish(createAction(ActionType.SET__SELECT, { setId: "an_fr_any" }));
  await ask(ActionType.SET__FETCH_ALL, {});
  expect((await userDb.executeSql("SELECT DISTINCT fieldState FROM wend_user_extra_data")).rows).toEqual([
    { fieldState: "SYNCED" },
  ]);
});

test("a start mends the only language, its settings and the learner, with all that can still be read", async () => {
  const { ask, userDb, database, models } = await signIn();
  const set = build("en", "English");
  // Stores a name and a setting of the learner's own through the model, so that the test can tell
  // mended data from a set built anew: that one would be called "English".
  await userDb.transaction((transaction) => {
    const extraData = [{ dataName: SetExtraDataName.SET_VOICE_HIGH, dataValue: "x" }];
    models.setModel.updateSet(transaction, { setId: ENGLISH, setName: "My English", extraData }, "local");
  });
  // Damages the user's status and date and the value of the setting; the loop then breaks one
  // column of the set at a time.
  await userDb.executeSql("UPDATE wend_user SET userStatus = '?', createdAt = 'x'");
  await userDb.executeSql("UPDATE wend_set_extra_data SET dataValue = '{'");
  for (const column of ["setStatus", "setType"]) {
    // The other sets are given another type, so that the English one is the only language left to
    // be listed.
    await userDb.executeSql(`UPDATE wend_set SET setType = 'OTHER' WHERE setId != '${ENGLISH}'`);
    await userDb.executeSql(`UPDATE wend_set SET ${column} = '?' WHERE setId = '${ENGLISH}'`);
    await database.checkUserDb();
    const { setList } = await ask(ActionType.SET__FETCH_ALL, { set });
    expect(setList).toMatchObject([{ setId: ENGLISH, setName: "My English", setStatus: SetStatus.ACTIVE }]);
  }
  expect((await models.userModel.getUserById(userDb, USER_ID)).user).toMatchObject({ userStatus: "ACTIVE" });
  // The name survives and is ready for the upload, while the setting that could not be read is not
  // sent.
  const { setList } = await models.dirtySetModel.getDirtySetsForSyncing(userDb, 10);
  expect(setList).toMatchObject([{ setId: ENGLISH, setName: "My English", extraData: [] }]);
});

test("a choice of the device's own time zone that nobody could read reaches the account after all", async () => {
  const { userDb, database, models } = await signIn();
  const extraData = [{ dataName: UserExtraDataName.USER_TIMEZONE, dataValue: "" }];
  // The cast to `never` turns off type checking for this change, so the compiler does not hold the
  // handmade setting to the declared shape.
  await userDb.transaction((transaction) =>
    models.userModel.updateUser(transaction, { userId: USER_ID, extraData } as never, "local"),
  );
  await database.checkUserDb();
  const { user } = await models.dirtyUserModel.getDirtyUserForSyncing(userDb, USER_ID);
  expect(user?.extraData).toMatchObject([{ dataName: UserExtraDataName.USER_TIMEZONE, dataValue: ":" }]);
});
