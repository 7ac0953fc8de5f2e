/*
 * Registers tests that hold for any platform, given a function that supplies a device. They all
 * begin with openWords, which creates two linked tables through a handle and returns a reader for
 * the words. Its plain CREATE TABLE needs a device without an earlier "words" database, so the
 * caller has to see to that before each test.
 */
import type { DatabasePlatform } from "../types";

/** What every twin has to do alike. */
export function testDatabase(getNewDevice: () => DatabasePlatform): void {
  async function openWords() {
    const device = getNewDevice();
    const words = device.createDatabase();
    await words.open("words");
    await words.executeSql("CREATE TABLE word (id INTEGER PRIMARY KEY, text TEXT UNIQUE)");
    // The reference matters only where foreign keys are enforced, which the case with the word 99
    // below checks.
    await words.executeSql("CREATE TABLE meaning (wordId INTEGER REFERENCES word (id), text TEXT)");
    const getWords = async () =>
      (await words.executeSql<{ text: string }>("SELECT text FROM word ORDER BY id")).rows.map(
        ({ text }) => text,
      );
    return { device, words, getWords };
  }

  const insert = "INSERT INTO word (text) VALUES (?)";

  test("a transaction is stored whole, in order, before its callbacks and later statements", async () => {
    const { words, getWords } = await openWords();
    const seen: string[] = [];
    const stored = words
      .transaction((transaction) => {
        transaction.onCommit(() => seen.push("committed"));
        transaction.executeSql(insert, ["apple"]);
        // The 1 has to be bound as an integer: as a floating-point number it would be joined as
        // "apple1.0".
        transaction.executeSql("UPDATE word SET text = text || ? WHERE text = ?", [1, "apple"]);
        transaction.executeSql(insert, ["pear"]);
      })
      .then(() => seen.push("resolved"));
    // This read is asked for while the transaction may still be running; the handle's queue puts
    // it behind the write.
    expect(await getWords()).toEqual(["apple1", "pear"]);
    await stored;
    expect(seen).toEqual(["committed", "resolved"]);
  });

  test.each([
    ["a repeated word", insert, ["apple"]],
    ["a meaning without its word", "INSERT INTO meaning (wordId) VALUES (?)", [99]],
    ["a slip in the statement", "INSERT nonsense", []],
  ])("%s undoes the whole transaction, and the next one works", async (_, sql, params) => {
    const { words, getWords } = await openWords();
    // Stored outside the transaction, so it makes the first case a duplicate and has to survive
    // the undoing in all three.
    await words.executeSql(insert, ["apple"]);
    const onCommit = jest.fn();
    await expect(
      words.transaction((transaction) => {
        transaction.onCommit(onCommit);
        transaction.executeSql(insert, ["pear"]);
        transaction.executeSql(sql, params);
      }),
    ).rejects.toThrow();
    expect(onCommit).not.toHaveBeenCalled();
    // A transaction left open by the failure would get in the way of this one. That "pear" is
    // missing below shows that the statement before the failing one was undone too.
    await words.transaction((transaction) => transaction.executeSql(insert, ["plum"]));
    expect(await getWords()).toEqual(["apple", "plum"]);
  });

  test("a failing callback neither stops the others nor passes for a failed transaction", async () => {
    const { words } = await openWords();
    // The handle passes a callback's error to console.error, so the mock counts it and keeps it
    // out of the test output.
    const report = jest.spyOn(console, "error").mockImplementation();
    const onCommit = jest.fn();
    await words.transaction((transaction) => {
      transaction.onCommit(() => {
        throw new Error("broken listener");
      });
      transaction.onCommit(onCommit);
    });
    expect(onCommit).toHaveBeenCalledTimes(1);
    expect(report).toHaveBeenCalledTimes(1);
  });

  test("a statement that comes too late for its transaction is refused, not lost", async () => {
    const { words } = await openWords();
    let addLate = () => {};
    await words.transaction((transaction) => {
      // Only keeps the function for later: statements are taken while the callback runs, and a
      // call after that throws at once instead of rejecting.
      addLate = () => transaction.executeSql(insert, ["late"]);
    });
    expect(addLate).toThrow("no longer takes statements");
  });

  test("a closed database keeps its data until it is deleted", async () => {
    const { device, words, getWords } = await openWords();
    await words.executeSql(insert, ["apple"]);
    await words.close();
    await expect(getWords()).rejects.toThrow("not open");
    await words.open("words");
    expect(await getWords()).toEqual(["apple"]);
    await words.close();
    await device.deleteDatabase("words");
    // Deleting what is already gone must succeed as well.
    await device.deleteDatabase("words");
    await words.open("words");
    // The database opens, but empty: the error is about the table, not about the file.
    await expect(getWords()).rejects.toThrow("no such table");
  });

  test("names cannot lead out of the folder of the databases", async () => {
    const { device } = await openWords();
    // A slash is refused anywhere in a name, and a dot at its start. Opening and deleting both
    // have to check this.
    for (const name of ["../words", "a/b", "..", ""]) {
      await expect(device.createDatabase().open(name)).rejects.toThrow("cannot name a database");
      await expect(device.deleteDatabase(name)).rejects.toThrow("cannot name a database");
    }
  });
}
