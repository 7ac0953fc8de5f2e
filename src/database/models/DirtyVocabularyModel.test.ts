/*
 * Checks that uploads lose no change and never disagree with their marks. The first test follows
 * four kinds of term changes through partial acknowledgements until nothing is due. The second
 * runs the same race for terms, sets and the user: each is described by a `Kind`, which knows how
 * to change it and how to send it, and the test shifts the moment of a second change step by step
 * through the making of an upload.
 */
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { ChangeMarks } from "@/validation/changeMarks";
import { categories, definitions, vocabulary, writings } from "../rows/trackedTables";
import { CHINESE, createLearner, ENGLISH, USER_ID } from "../testing/createLearner";

test("terms are sent with exactly their changed parts, until the server has each of them", async () => {
  const { userDb, models } = await createLearner();
  // Each call starts an upload of what is due, so it is more than a look: the changes it returns
  // count as tried from then on.
  const getDue = () => models.dirtyVocabularyModel.getDirtyVocabularyListForSyncing(userDb, 10);
  const change = { vocabularyId: "apple", level: 5 };
  await userDb.transaction((transaction) => {
    vocabulary.update(transaction, change, "local");
    writings.update(transaction, change, "local");
    definitions.update(transaction, { definitionId: "run 2", meaning: "vận hành" }, "local");
    vocabulary.update(transaction, { vocabularyId: "run", setId: CHINESE }, "local");
    categories.upsert(transaction, { vocabularyId: "pear", categoryName: "Trees" }, "local");
  });
  const upload = await getDue();
  // "run" was changed before "pear" and still comes after it: among changes equally untried, the
  // order is that of the terms' local ids. Only the category comes with more than was written,
  // because it is read as a whole row.
  expect(upload.vocabularyList).toEqual([
    { vocabularyId: "apple", level: 5, writing: { level: 5 } },
    { vocabularyId: "pear", category: expect.objectContaining({ categoryName: "Trees" }) },
    { vocabularyId: "run", definitions: [{ definitionId: "run 2", meaning: "vận hành" }] },
  ]);
  // A move to another set is told here and not in the term itself, which above has no `setId`.
  expect(upload.vocabularyIdSetIdPairs).toEqual([["run", CHINESE]]);

  // Comes after the upload with level 5 was read and before it is acknowledged. The
  // acknowledgement must not cover level 6.
  await userDb.transaction((transaction) => vocabulary.update(transaction, { ...change, level: 6 }, "local"));
  await userDb.transaction((transaction) =>
    upload.markVocabularyListAsSynced(transaction, ["apple", "pear"]),
  );
  // "apple" is due again for its later level, "run" because it was not acknowledged, and "pear" is
  // done.
  const rest = await getDue();
  expect(rest.vocabularyList).toMatchObject([{ vocabularyId: "apple", level: 6 }, { vocabularyId: "run" }]);
  await userDb.transaction((transaction) => rest.markVocabularyListAsSynced(transaction, ["apple", "run"]));
  expect((await getDue()).vocabularyList).toEqual([]);
});

type Learner = Awaited<ReturnType<typeof createLearner>>;

/**
 * Fields are named as "part/field", with "*" where a mark stands for the whole of a part, so that
 * values and marks can be compared by name.
 */
interface Kind {
  /** What the server has in the end, by part and field. */
  newValues: Record<string, unknown>;
  /**
   * Writes `value` to all the tracked places at once, as a local change in one transaction.
   */
  change(learner: Learner, value: string): Promise<void>;
  /** Sends what is due. */
  send(learner: Learner): Promise<{ values: Record<string, unknown>; marks: ChangeMarks }>;
}

const term: Kind = {
  newValues: { "own/vocabularyText": "new", "own/setId": CHINESE, "category/*": "new" },
  change: ({ userDb, models }, value) =>
    userDb.transaction((transaction) => {
      const change = { vocabularyId: "apple", vocabularyText: value, category: { categoryName: value } };
      // "old" takes the term back to the English set, so that each round has a real move to the
      // Chinese one.
      const setId = value === "new" ? CHINESE : ENGLISH;
      models.vocabularyModel.updateVocabulary(transaction, change, setId, "local");
    }),
  // Reads and acknowledges at once, as if the server had confirmed everything. With nothing due,
  // the values are undefined and the test leaves them out.
  async send({ userDb, models }) {
    const due = await models.dirtyVocabularyModel.getDirtyVocabularyListForSyncing(userDb, 10);
    await userDb.transaction((transaction) => due.markVocabularyListAsSynced(transaction, ["apple"]));
    const values = {
      "own/vocabularyText": due.vocabularyList[0]?.vocabularyText,
      "own/setId": due.vocabularyIdSetIdPairs[0]?.[1],
      "category/*": due.vocabularyList[0]?.category?.categoryName,
    };
    return { values, marks: due.getChangeMarks("apple") };
  },
};

const set: Kind = {
  newValues: { "own/setName": "new", "extraData/setVoiceHigh/*": "new" },
  change: ({ userDb, models }, value) =>
    userDb.transaction((transaction) => {
      const extraData = [{ dataName: SetExtraDataName.SET_VOICE_HIGH, dataValue: value }];
      models.setModel.updateSet(transaction, { setId: ENGLISH, setName: value, extraData }, "local");
    }),
  async send({ userDb, models }) {
    const due = await models.dirtySetModel.getDirtySetsForSyncing(userDb, 10);
    await userDb.transaction((transaction) => due.markSetsAsSynced(transaction, [ENGLISH]));
    const [english] = due.setList;
    const values = {
      "own/setName": english?.setName,
      "extraData/setVoiceHigh/*": english?.extraData?.[0]?.dataValue,
    };
    return { values, marks: due.getChangeMarks(ENGLISH) };
  },
};

const user: Kind = {
  newValues: { "own/displayName": "new", "extraData/userPhone/*": "new" },
  change: ({ userDb, models }, value) =>
    userDb.transaction((transaction) => {
      const extraData = [{ dataName: UserExtraDataName.USER_PHONE, dataValue: value }];
      models.userModel.updateUser(transaction, { userId: USER_ID, displayName: value, extraData }, "local");
    }),
  async send({ userDb, models }) {
    const due = await models.dirtyUserModel.getDirtyUserForSyncing(userDb, USER_ID);
    // Handed over without its object, which works because the function does not use `this`.
    await userDb.transaction(due.markUserAsSynced);
    const values = {
      "own/displayName": due.user?.displayName,
      "extraData/userPhone/*": due.user?.extraData[0]?.dataValue,
    };
    return { values, marks: due.changeMarks };
  },
};

test.each(Object.entries({ term, set, user }))(
  "a %s that changes while an upload is put together travels with its marks, then or with the next one",
  async (_, { newValues, change, send }) => {
    const learner = await createLearner();
    // All rounds share one learner, so each must end with nothing left to send, or the next would
    // start with leftovers.
    for (let steps = 0; steps < 100; steps++) {
      await change(learner, "old");
      // Not awaited: the upload has to be still in the making when the second change is written.
      const sending = send(learner);
      // Each turn lets waiting promise callbacks run, so a higher count places the change later.
      // With 0 it follows directly on the call, with 99 after up to 99 such turns.
      for (let step = 0; step < steps; step++) await Promise.resolve();
      await change(learner, "new");
      const arrived: Record<string, unknown> = {};
      // The second upload starts only when the first is finished and acknowledged, and has to
      // bring whatever the first one missed.
      for (const { values, marks } of [await sending, await send(learner)]) {
        // Parts without changes may have undefined marks, hence the default. A mark on `setName`
        // in the part "own" becomes "own/setName".
        const marked = Object.entries(marks).flatMap(([part, fields = {}]) =>
          Object.keys(fields).flatMap((field) => (fields[field] ? `${part}/${field}` : [])),
        );
        const sent = Object.entries(values).filter(([, value]) => value !== undefined);
        // Holds for each upload by itself: a mark without its value, or a value without its mark,
        // fails here. Both sides are sorted because their order carries no meaning.
        expect(marked.sort()).toEqual(sent.map(([name]) => name).sort());
        Object.assign(arrived, Object.fromEntries(sent));
      }
      // The later upload overwrites the earlier. If the first still carried "old", the second must
      // have brought "new"; if "new" went with the first, the second may be empty.
      expect(arrived).toEqual(newValues);
    }
  },
);
