/*
 * Reads and changes the learner's sets and remembers which one is selected. Requests go to the
 * models, with writes inside a transaction on the user database; the shared database is used just
 * to learn who is signed in. Adding, editing and fetching meet in shared steps: adding a known set
 * turns into an edit, and both read the set back after the write, so that the answer shows what
 * was stored. Changes are written as "local" ones.
 */
import { put } from "redux-saga/effects";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { SetStatus } from "@/core/enums/SetStatus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import type { SagaIterator } from "@/core/saga/SagaLoop";
import type { SagaServices } from "@/core/saga/SagaServices";
import { inOrder, serve } from "@/core/saga/serve";
import { wait } from "@/core/saga/wait";
import { assertExists } from "@/core/utils/assertExists";
import { assertRequired } from "@/core/utils/assertRequired";
import { CodedError } from "@/core/utils/CodedError";
import { text } from "@/core/validator/rules";
import type { DatabaseHandle } from "@/platform/database/types";
import type { LearningSet, NewSet, SetChange } from "../models/SetModel";
import type { WriteOptions } from "../rows/WriteSource";

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.SET__FETCH_ALL]: { set?: NewSet };
    [ActionType.SET__FETCH_ALL_SUCCEEDED]: { setList: LearningSet[] };
    [ActionType.PLAYLIST__FETCH_ALL_SUCCEEDED]: { setList: LearningSet[] };
    [ActionType.SET__FETCH]: { setStatus: SetStatus };
    [ActionType.SET__FETCH_SUCCEEDED]: { setList: LearningSet[] };
    [ActionType.SET__ADD]: { set: NewSet };
    [ActionType.SET__ADD_SUCCEEDED]: { set: LearningSet };
    [ActionType.SET__EDIT]: WriteOptions & { set: SetChange };
    /** Of the set's settings it holds only those that were edited. */
    [ActionType.SET__EDIT_SUCCEEDED]: { set: LearningSet };
    [ActionType.SET__SELECT]: { setId: string };
  }
}

/** Serves the learner's word sets, one for each language they learn. */
export class SetSaga extends ProtectedSaga {
  private readonly userDb: DatabaseHandle;
  private readonly sharedDb: DatabaseHandle;
  private readonly models: SagaServices["models"];

  constructor({ database, models }: SagaServices) {
    super();
    this.userDb = database.getDb("user");
    this.sharedDb = database.getDb("shared");
    this.models = models;
  }

  run() {
    return [
      inOrder(
        serve({ request: ActionType.SET__FETCH_ALL, progress: ActionType.SET__FETCHING_ALL }, ({ set }) =>
          this.fetchAll(set),
        ),
        serve({ request: ActionType.SET__FETCH, progress: ActionType.SET__FETCHING }, ({ setStatus }) =>
          this.models.setModel.getSetsLanguageByStatus(this.userDb, setStatus),
        ),
        serve({ request: ActionType.SET__ADD, progress: ActionType.SET__ADDING }, async ({ set }) => ({
          set: await this.add(set),
        })),
        serve(
          { request: ActionType.SET__EDIT, progress: ActionType.SET__EDITING },
          async ({ set, doNotPublishEvent }) => ({
            set: await this.edit(set, { doNotPublishEvent }),
          }),
        ),
        serve({ request: ActionType.SET__SELECT }, ({ setId }) => this.select(setId)),
      ),
    ];
  }

  /**
   * A generator rather than an async method, because it has to put the playlists as an action of
   * their own before its result is ready.
   */
  private *fetchAll(defaultSet?: NewSet): SagaIterator<{ setList: LearningSet[] }> {
    const { languages, playLists } = yield* wait(this.models.setModel.getLanguagesAndPlayLists(this.userDb));
    // First, so that no screen opens without the lists in which the learner keeps videos.
    yield put(createAction(ActionType.PLAYLIST__FETCH_ALL_SUCCEEDED, { setList: playLists }));
    // The given set counts just for a learner without languages. Without a given set the answer is
    // the empty list, and nothing is written.
    if (languages.length > 0 || !defaultSet) return { setList: languages };
    return yield* wait(this.addFirstSet(defaultSet));
  }

  /** A learner without any set starts with the given one. */
  private async addFirstSet(defaultSet: NewSet): Promise<{ setList: LearningSet[] }> {
    const { setModel } = this.models;
    // The list is read after the transaction has ended, so it holds the new set.
    await this.userDb.transaction((transaction) => setModel.insertDefaultSet(transaction, defaultSet));
    return setModel.getAllSetsLanguage(this.userDb);
  }

  private async add(set: NewSet): Promise<LearningSet> {
    const { setModel } = this.models;
    // The name is checked before the lookup, so an empty one is refused whether or not the set is
    // known.
    assertRequired(set, { setName: text });
    const known = (await setModel.getSetById(this.userDb, set.setId))?.set;
    // Only an active set stands in the way. One with another status falls through to the edit
    // below, which also gives it the new name.
    if (known?.setStatus === SetStatus.ACTIVE) throw new CodedError(ErrorCode.SET__ALREADY_EXISTS);
    if (known) {
      // Adding a language again brings its archived or deleted set back, with all its words.
      await this.edit({ setId: set.setId, setName: set.setName, setStatus: SetStatus.ACTIVE });
    } else {
      await this.userDb.transaction((transaction) => setModel.insertSet(transaction, set, "local"));
    }
    // The answer of `edit` would not do here: no settings were sent to it, so its `extraData`
    // would be empty. Reading again gives the whole set in both cases.
    return this.read(set.setId);
  }

  /** Answers with the edited settings alone, in the order in which they were sent. */
  private async edit({ extraData = [], ...fields }: SetChange, options?: WriteOptions): Promise<LearningSet> {
    const now = new Date();
    // `fields` holds `setId` in any case, so more than one key means that the set itself changes.
    // An edit of `{ setId, extraData }` leaves one key and sets neither date, while `{ setId,
    // setStatus }` leaves two and sets both, to the same moment.
    const change = {
      ...fields,
      ...(Object.keys(fields).length > 1 && { updatedAt: now }),
      ...(fields.setStatus && { updatedStatusAt: now }),
      extraData,
    };
    // A name that was not sent stays as it is and needs no check; an empty one was sent, and is
    // refused.
    if (fields.setName !== undefined) assertRequired(fields, { setName: text });
    this.models.setExtraDataModel.assertReadable(extraData);
    // The result is not used: this read makes an edit of an unknown set fail before anything is
    // written.
    await this.read(fields.setId);
    await this.userDb.transaction((transaction) =>
      this.models.setModel.updateSet(transaction, change, "local", options),
    );
    const set = await this.read(fields.setId);
    const settings = new Map(set.extraData.map((item) => [item.dataName as string, item]));
    // Walks the names that were sent and looks each one up in the stored set. With A, B and C
    // stored, an edit that sent C and A is answered with C and A. A setting that is not found
    // after the write is left out, since `flatMap` drops the empty list.
    return { ...set, extraData: extraData.flatMap(({ dataName }) => settings.get(dataName) ?? []) };
  }

  /** Starts no upload of its own: it travels with the next one. */
  private async select(setId: string): Promise<void> {
    const { sessionModel, userModel } = this.models;
    // Who is signed in stands in the shared database, while the choice itself is stored with the
    // user in the user database.
    const userId = assertExists(await sessionModel.getUserId(this.sharedDb), "Nobody is signed in.");
    const dataName = UserExtraDataName.SET_CURRENT_ACTIVE;
    // If no user is found, the comparison below fails and the update is tried all the same. The
    // set is not looked up, so the choice may name one that does not exist yet.
    const { user } = await userModel.getUserById(this.userDb, userId);
    // Each start selects the last one again, which must not pass for newer than what another device has chosen since.
    if (user?.extraData.find((item) => item.dataName === dataName)?.dataValue === setId) return;
    const extraData = [{ dataName, dataValue: setId }];
    await this.userDb.transaction((transaction) =>
      userModel.updateUser(transaction, { userId, extraData }, "local", {
        doNotMarkDirty: true,
        doNotPublishEvent: true,
      }),
    );
  }

  /**
   * Turns a missing set into a failure, so that callers can count on having one.
   */
  private async read(setId: string): Promise<LearningSet> {
    const found = await this.models.setModel.getSetById(this.userDb, setId);
    return assertExists(found, `There is no set "${setId}".`).set;
  }
}
