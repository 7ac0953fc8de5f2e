import type { Services } from "../store/ServiceRegistry";
import { ServiceRegistry } from "../store/ServiceRegistry";
import { postGraphQL } from "./postGraphQL";

test("while the device is not known to be online, nothing is sent", async () => {
  const fetch = jest.spyOn(globalThis, "fetch").mockImplementation(async () => Response.json({ data: 1 }));
  const networkStore: { isConnected: boolean | null } = { isConnected: null };
  ServiceRegistry.registerAll({ rootStore: { networkStore } } as unknown as Services);
  await expect(postGraphQL("query", {})).rejects.toMatchObject({ code: 503, message: "Network Error" });
  expect(fetch).not.toHaveBeenCalled();
  networkStore.isConnected = true;
  await expect(postGraphQL("query", { a: 1 })).resolves.toMatchObject({ data: { data: 1 } });
  expect(fetch.mock.calls[0]?.[1]?.body).toBe('{"query":"query","variables":{"a":1}}');
});
