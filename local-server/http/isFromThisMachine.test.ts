/*
 * Checks who counts as the developer, first on the function alone with made-up connections, then
 * through a running server whose callers differ only in the host they name.
 */
import { request } from "node:http";
import { startTestServer } from "../testing/startTestServer";
import { isFromThisMachine } from "./isFromThisMachine";

test.each([
  ["127.0.0.1", "localhost:4747", true],
  ["::1", "[::1]:4747", true],
  ["::ffff:127.0.0.1", "127.0.0.1", true],
  ["192.168.1.2", "192.168.1.2:4748", true],
  ["192.168.1.9", "192.168.1.2:4748", false],
  ["192.168.1.9", "localhost", false],
  ["127.0.0.1", "evil.example", false],
  ["127.0.0.1", "127.0.0.1.evil.example", false],
  ["127.0.0.1", undefined, false],
])("a caller at %s who asks 192.168.1.2 for %s is the developer: %s", (remoteAddress, host, expected) => {
  const socket = { remoteAddress, localAddress: "192.168.1.2" };
  expect(isFromThisMachine({ socket, headers: { host } })).toBe(expected);
});

test("mail, forms, reports and the test token are closed to a page under a foreign name", async () => {
  const server = await startTestServer();
  // `fetch` does not let its caller name the host.
  const getStatus = (host: string, path: string, body?: object) =>
    new Promise((resolve, reject) =>
      request(server.url + path, { method: body ? "POST" : "GET", headers: { host } }, (response) =>
        resolve(response.resume().statusCode),
      )
        .on("error", reject)
        .end(JSON.stringify(body)),
    );
  const query = 'mutation { signIn(provider: "apple", token: "test:a@example.com") { jwt } }';
  const tryAll = (host: string) =>
    Promise.all([
      ...["/outbox", "/forms/report-bug", "/outside/analytics", "/outside/crashes"].map((path) =>
        getStatus(host, path),
      ),
      getStatus(host, "/sso/graphql", { query }),
    ]);
  const [foreign, own] = [await tryAll("evil.example"), await tryAll("localhost")];
  await server.close();
  // The four pages are hidden as if they did not exist. The GraphQL path stays open to foreign
  // names, so there it is the test token that is refused, with 403.
  expect(foreign).toEqual([404, 404, 404, 404, 403]);
  expect(own).toEqual([200, 200, 200, 200, 200]);
});
