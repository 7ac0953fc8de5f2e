/*
 * Checks when a GraphQL request is sent at all and when its answer counts as one, with `fetch`
 * replaced by a mock. One `networkStore` object, registered as part of the root store, is shared
 * by the tests, which change its `isConnected` to steer the check. The last test sets no
 * connection state and runs with what the earlier ones left.
 */
import type { Services } from "../store/ServiceRegistry";
import { ServiceRegistry } from "../store/ServiceRegistry";
import { postGraphQL } from "./postGraphQL";

const networkStore: { isConnected: boolean | null } = { isConnected: null };
ServiceRegistry.registerAll({ rootStore: { networkStore } } as unknown as Services);

test("while the device is not known to be online, nothing is sent", async () => {
  const fetch = jest.spyOn(globalThis, "fetch").mockImplementation(async () => Response.json({ data: 1 }));
  networkStore.isConnected = null;
  await expect(postGraphQL("query", {})).rejects.toMatchObject({ code: 503, message: "Network Error" });
  expect(fetch).not.toHaveBeenCalled();
  networkStore.isConnected = true;
  await expect(postGraphQL("query", { a: 1 })).resolves.toMatchObject({ data: { data: 1 } });
  expect(fetch.mock.calls[0]?.[1]?.body).toBe('{"query":"query","variables":{"a":1}}');
});

test.each([
  ["no data", { data: null }, false],
  ["null for the one thing that was asked for", { data: { found: null } }, false],
  ["an answer that lacks only a part", { data: { found: { title: "Water", image: null } } }, true],
])("errors that come with status 200 and %s", async (_, body, isAnswer) => {
  networkStore.isConnected = true;
  // With errors present, the answer counts if a top-level field of `data` is not null: `{ found:
  // null }` fails, while `{ found: { title: "Water", image: null } }` passes, since its null lies
  // one level deeper.
  const errors = [{ message: "The database is busy" }];
  jest.spyOn(globalThis, "fetch").mockImplementation(async () => Response.json({ ...body, errors }));
  const answered = await postGraphQL("query", {}).then(
    () => true,
    () => false,
  );
  expect(answered).toBe(isAnswer);
});

test("an answer that is no record is a failure, not an answer without anything", async () => {
  for (const body of [null, "busy", []]) {
    jest.spyOn(globalThis, "fetch").mockImplementation(async () => Response.json(body));
    await expect(postGraphQL("query", {})).rejects.toThrow("could not answer");
  }
});
