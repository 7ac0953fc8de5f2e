/*
 * Runs small resolvers over good and broken values and checks both the converted results and the
 * failures. Most cases start from the valid `term` and change one thing, so that a failure can
 * come only from that change. `failuresOf` turns a thrown SchemaError into short tuples that can
 * be compared whole.
 */
import { resolverOf } from "./AbstractResolver";
import * as rule from "./rules";
import { isSchemaError, type SchemaError } from "./SchemaError";

class DefinitionResolver extends resolverOf({
  meaning: rule.text,
  note: rule.anyText.nullable().optional(),
}) {}
class TermResolver extends resolverOf({
  text: rule.text,
  level: rule.number,
  starred: rule.boolean,
  status: rule.oneOf(["ACTIVE", "DELETED"]),
  syncedAt: rule.date.nullable(),
  definitions: rule.list(rule.record(new DefinitionResolver().getRules())),
  value: rule.anything,
}) {}
/**
 * `query` has to be present but does not reach the result; `code` has a named pattern, so its
 * failure carries that name.
 */
class RequestResolver extends resolverOf({
  query: rule.stripped,
  body: rule.record({
    email: rule.email,
    password: rule.textOfAtLeast(6),
    code: rule.pattern(/^\w{2}$/, "code").optional(),
  }),
}) {}

const term = {
  text: "apple",
  level: 2,
  starred: true,
  status: "ACTIVE",
  syncedAt: "2025-01-31T08:05:00.000Z",
  definitions: [{ meaning: "a fruit" }],
  value: null,
};
/**
 * Gives path, type and, only when the context has one, the name. A run that throws nothing gives
 * an empty list, so a missing failure shows up as a difference; errors of other kinds are thrown
 * on.
 */
const failuresOf = (run: () => unknown): [string, string, string?][] => {
  try {
    run();
  } catch (error) {
    if (!isSchemaError(error)) throw error;
    return (error as SchemaError).details.map(
      ({ path, type, context }) =>
        [path.join("."), type, ...(context.name ? ([context.name] as const) : ([] as const))] as [
          string,
          string,
          string?,
        ],
    );
  }
  return [];
};

const resolver = new TermResolver();

test("dates, and numbers and booleans sent as texts, come out as what they are", () => {
  // `"2"` becomes 2 and `"false"` becomes false before the type check; a plain truth test would
  // have made the text `"false"` true.
  const resolved = resolver.resolve({ ...term, level: "2", starred: "false" }, false);
  expect(resolved).toEqual({ ...term, level: 2, starred: false, syncedAt: new Date("2025-01-31T08:05:00Z") });
});

test("unknown keys are kept or refused at every depth, as the caller says", () => {
  const extended = { ...term, extra: 1, definitions: [{ meaning: "a fruit", extra: { deep: 2 } }] };
  expect(resolver.resolve(extended, true)).toMatchObject({ extra: 1, definitions: [{ extra: { deep: 2 } }] });
  // Both depths are reported by one call, since checking goes on after the first failure. The
  // order is left open.
  expect(failuresOf(() => resolver.resolve(extended, false))).toEqual(
    expect.arrayContaining([
      ["extra", "object.allowUnknown"],
      ["definitions.0.extra", "object.allowUnknown"],
    ]),
  );
  expect(resolver.isValid(extended, true)).toBe(true);
  expect(resolver.isValid(extended, false)).toBe(false);
});

// `2025-13-45` has the form of a date and is converted, but to an invalid Date; `tomorrow` does
// not match the form and stays a text. Both end as `date.base`. An empty text is not numeric
// either, so it reaches the number check unchanged.
test.each<[string, object, string, string]>([
  ["an empty text", { text: "" }, "text", "any.empty"],
  ["a missing key", { value: undefined }, "value", "any.required"],
  ["a value outside the list", { status: "GONE" }, "status", "any.allowOnly"],
  ["an empty text inside a list", { definitions: [{ meaning: "" }] }, "definitions.0.meaning", "any.empty"],
  ["a text that is no date", { syncedAt: "tomorrow" }, "syncedAt", "date.base"],
  ["a day that does not exist", { syncedAt: "2025-13-45" }, "syncedAt", "date.base"],
  ["an empty text for a number", { level: "" }, "level", "number.base"],
])("%s fails with its path and kind", (_, change, path, type) => {
  // The exact list also proves that one broken field causes no further failures elsewhere.
  expect(failuresOf(() => resolver.resolve({ ...term, ...change }, true))).toEqual([[path, type]]);
});

test("a key may be absent only where its rule or a partial check says so", () => {
  // Takes the key out altogether, where the table above sets it to undefined.
  const { value: _, ...withoutValue } = term;
  expect(resolver.isValid(withoutValue, true)).toBe(false);
  expect(resolver.resolvePartialArray([{ text: "pear" }, {}], false)).toEqual([{ text: "pear" }, {}]);
  // Partial means that keys may be absent, not that present ones go unchecked: the empty `text` in
  // row 1 still fails.
  expect(failuresOf(() => resolver.resolvePartialArray([{}, { text: "" }], false))).toEqual([
    ["1.text", "any.empty"],
  ]);
  expect(failuresOf(() => resolver.resolveArray([term, null], false))).toEqual([["1", "object.base"]]);
});

test("a stripped key must be there and is gone from the result", () => {
  const body = { email: "a@b.co", password: "secret" };
  const request = new RequestResolver();
  // Null counts as present, because only undefined breaks the rule of `query`.
  expect(Object.keys(request.resolve({ query: null, body }, false))).toEqual(["body"]);
  expect(request.isValid({ body }, false)).toBe(false);
  // `abc` is wrong twice: three characters are too few for the password, which needs 6, and too
  // many for the code, which takes exactly 2.
  const wrong = { email: "a@b", password: "abc", code: "abc" };
  expect(failuresOf(() => request.resolve({ query: null, body: wrong }, false))).toEqual([
    ["body.email", "string.email"],
    ["body.password", "string.min"],
    ["body.code", "string.regex.name", "code"],
  ]);
});

test("a failure never repeats the value, which may be a secret", () => {
  try {
    new RequestResolver().resolve({ query: null, body: { email: "no-mail", password: "pw-12" } }, false);
  } catch (error) {
    // The JSON covers the enumerable fields such as `details`, the text covers name and message.
    expect(JSON.stringify(error) + String(error)).not.toMatch(/no-mail|pw-12/);
  }
  // Without this the test would also pass if nothing were thrown and the check above never ran.
  expect.assertions(1);
});
