/*
 * Checks how lists and replies with broken rows are split into a usable value and rejected rows.
 * The resolvers nest settings in sets and sets in a reply, because the place of a failure decides
 * how much is dropped: an entry, a row or the whole value.
 */
import { resolverOf } from "./AbstractResolver";
import { resolveReply, resolveRows } from "./resolveRows";
import { anyText, list, number, record, text } from "./rules";
import type { SchemaError } from "./SchemaError";

class SettingResolver extends resolverOf({ dataName: text, dataValue: list(record({ id: text })) }) {}
class SetResolver extends resolverOf({
  setName: text,
  words: list(record({ meaning: text })),
  extraData: list(record(SettingResolver)),
}) {}
class ReplyResolver extends resolverOf({
  setList: list(record(SetResolver)),
  count: number,
  note: anyText,
}) {}

const bookmarks = { dataName: "bookmarks", dataValue: [{ id: "a" }] };
const set = { setName: "English", words: [{ meaning: "a fruit" }], extraData: [bookmarks] };
const pathsOf = (rejected: { path: (string | number)[] }[]) => rejected.map(({ path }) => path.join("."));

test("a bad row is set aside with its path, and the others are used", () => {
  // Rows 1 and 2 are wrong, one in a field and one as a whole; each path ends at the row, while
  // the details go on to the field.
  const list = [set, { ...set, setName: "" }, null, set];
  const { rows, rejected } = resolveRows(list, new SetResolver(), false);
  expect(rows).toEqual([set, set]);
  expect(rejected).toMatchObject([
    { path: [1], row: list[1], error: { details: [{ path: [1, "setName"], type: "any.empty" }] } },
    { path: [2], row: null },
  ]);
});

test("a broken setting costs neither its set nor the other entries of its list; a broken word costs its set", () => {
  const broken = { dataName: "", dataValue: [] };
  // Dropping the entry with the numeric id leaves exactly `bookmarks`, so the repaired first set
  // equals `set`.
  const halfBroken = { ...bookmarks, dataValue: [{ id: "a" }, { id: 5 }] };
  const setList = [
    { ...set, extraData: [broken, halfBroken] },
    { ...set, words: [{ meaning: "" }, { meaning: "a tree" }] },
  ];
  const { reply, rejected } = resolveReply({ setList, count: 2, note: "", more: true }, new ReplyResolver());
  expect(reply).toEqual({ setList: [set], count: 2, note: "", more: true });
  // Within settings the last index of a path marks what to drop, elsewhere the first:
  // `setList.1.words.0.meaning` costs `setList.1`. Indexes count in the value as it came, so the
  // second setting stays 1 although entry 0 is dropped.
  expect(pathsOf(rejected)).toEqual([
    "setList.0.extraData.0",
    "setList.0.extraData.1.dataValue.1",
    "setList.1",
  ]);
  // The rows were left out of a copy; the input still has both settings.
  expect(setList[0]?.extraData).toHaveLength(2);

  // The same holds without a reply around it: `dataValue` in the path is enough to spare the row.
  const stored = resolveRows([halfBroken], new SettingResolver(), false);
  expect(stored.rows).toEqual([bookmarks]);
});

test("what is bad outside of rows fails as a whole", () => {
  // A path without an index belongs to no row, so nothing can be set aside and the error is thrown
  // on.
  expect(() => resolveReply({ setList: [], note: "" }, new ReplyResolver())).toThrow("count");
  expect(() => resolveRows("no list", new SetResolver(), true)).toThrow("array");
});

test("a list of very many wrong rows is given up soon, and a few among many good ones are left out", () => {
  // An empty object lacks three keys. Checking stops after 200 wrong rows, which makes about 600
  // failures, below the limit of 1000 and far from 300,000.
  const createSets = (wrong: number, good: number) => [...Array(wrong).fill({}), ...Array(good).fill(set)];
  const reply = { setList: createSets(100_000, 1), count: 1, note: "" };
  for (const resolve of [
    () => resolveRows(reply.setList, new SetResolver(), true),
    () => resolveReply(reply, new ReplyResolver()),
  ]) {
    // All that there is to say of them would take up the memory of a phone.
    let failure: unknown;
    try {
      resolve();
    } catch (caught) {
      failure = caught;
    }
    // If nothing was thrown, `failure` is undefined and reading `details` fails the test.
    expect((failure as SchemaError).details.length).toBeLessThan(1000);
  }
  // 100 wrong rows stay below the 200 at which a list is given up.
  expect(resolveRows(createSets(100, 900), new SetResolver(), true).rows).toHaveLength(900);
});
