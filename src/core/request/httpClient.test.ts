/*
 * Runs both clients against a real HTTP server on this machine. The server echoes what it received
 * unless the path or the token selects another behaviour, so the tests can check the wire form of
 * a request as well as how failures are converted. The server and its address are shared, and the
 * token source is state of the client's module that a test must end itself.
 */
import { createServer, type Server } from "node:http";
import type { AddressInfo } from "node:net";
import { ErrorCode } from "../enums/ErrorCode";
import { strings } from "../strings/strings";
import { apiHttpClient } from "./apiHttpClient";
import { createRequest } from "./createRequest";
import { errorConverter } from "./ErrorConverter";
import { httpClient, setTokenSource } from "./httpClient";

let server: Server;
let base: string;

beforeAll(async () => {
  server = createServer(async (request, response) => {
    // `request.url` holds only path and query, so `URL` needs some host to parse it.
    const { pathname } = new URL(request.url ?? "", "http://local");
    let body = "";
    for await (const chunk of request) body += chunk;
    // Returning without an answer leaves the request open until the client gives up.
    if (pathname === "/silent") return;
    // The tokens are looked at before the path: "old" stands for one that can be renewed after a
    // 401, "strange" for one refused with 403.
    if (request.headers.authorization === "Bearer old") {
      response.writeHead(401).end();
      return;
    }
    if (request.headers.authorization === "Bearer strange") {
      response.writeHead(403).end();
      return;
    }
    if (pathname === "/endless") {
      // 200,000 bytes, as "é" takes two in UTF-8, and no end: whoever reads to the end waits until
      // the time limit.
      response.write("é".repeat(100_000));
      return;
    }
    const [status, answer] = answers[pathname] ?? [
      200,
      {
        url: request.url,
        body,
        authorization: request.headers.authorization,
        type: request.headers["content-type"],
      },
    ];
    response.writeHead(status).end(typeof answer === "string" ? answer : JSON.stringify(answer));
  });
  // Port 0 lets the system pick a free one, so the address is known only once the server listens.
  await new Promise<void>((resolve) => server.listen(0, "127.0.0.1", resolve));
  base = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => {
  // `close` alone waits for connections that are still in use, such as unanswered ones.
  server.closeAllConnections();
  server.close();
});

const blocked = "Your account has been blocked by the administrator.";
/**
 * Status and body by path. "/blocked" answers 200 and still reports an error, which only the API
 * client treats as a failure; "/odd" has a null entry that must be skipped.
 */
const answers: Record<string, [number, unknown]> = {
  "/weak": [
    400,
    { error: true, errorCode: "USER__WEAK_PASSWORD", message: [{ messages: [{ id: "a", message: "b" }] }] },
  ],
  "/blocked": [200, { error: true, message: blocked }],
  "/text": [500, "Out of order"],
  "/page": [200, "<html>"],
  "/odd": [500, { data: [null, { messages: [{ id: "x", message: "y" }] }] }],
};

test("of a page without an end only the beginning is read", async () => {
  const asked = { url: `${base}/endless`, method: "get", responseType: "text", longest: 50_000 } as const;
  // `longest` counts bytes, not characters: 50,000 bytes are 25,000 times "é".
  expect((await httpClient.request(asked)).data).toBe("é".repeat(25_000));
});

test("query, body and credentials arrive in their wire form", async () => {
  const startAt = new Date("2025-01-31T08:05:00Z");
  // The null is left out, while `false` is sent. The date becomes ISO text, and the space in `q` a
  // plus sign.
  const query = { startAt, softLimit: 5, curatedOnly: false, setId: null, q: "a&b é" };
  const sent = createRequest("post", base, "/echo", {
    query,
    body: { startAt },
    credentials: { accessToken: "t1", apiKey: "k1" },
  });
  expect((await httpClient.request(sent)).data).toEqual({
    url: "/echo?startAt=2025-01-31T08%3A05%3A00.000Z&softLimit=5&curatedOnly=false&q=a%26b+%C3%A9",
    body: '{"startAt":"2025-01-31T08:05:00.000Z"}',
    authorization: "Bearer t1",
    type: "application/json",
  });
  // Without a token, email and password travel in the body and no header is set.
  const signIn = { email: "a@b.co", password: "secret" };
  expect(createRequest("post", base, "/x", { credentials: signIn })).toEqual({
    url: `${base}/x`,
    method: "post",
    data: signIn,
  });
});

test("a list in the learner's own order is asked for with their token, and as anybody when that is refused", async () => {
  const ask = async (isPersonal: boolean) =>
    (await httpClient.request({ url: `${base}/echo`, method: "get", isPersonal })).data.authorization;
  // No token source is set yet, so even a personal request goes out without a token.
  expect(await ask(true)).toBeUndefined();
  let token = "new";
  let renewed: string | undefined = "newer";
  const end = setTokenSource({ getToken: async () => token, renew: async () => renewed });
  expect([await ask(true), await ask(false)]).toEqual(["Bearer new", undefined]);
  token = "old";
  // The 401 for "old" leads to one renewal, and the request is repeated with "newer".
  expect(await ask(true)).toBe("Bearer newer");
  // The loop assigns the variable that `renew` reads. With nothing to renew, or a new token that
  // is refused as well, the last attempt goes out without a token.
  for (renewed of [undefined, "old"]) expect(await ask(true)).toBeUndefined();
  token = "strange";
  // A 403 brings no renewal; the request is repeated at once without the token.
  expect(await ask(true)).toBeUndefined();
  // Otherwise the source would stay set for the tests that follow.
  end();
});

test("a form gets the boundary that its own header lacked", async () => {
  const data = new FormData();
  data.append("key", "value");
  // The client drops this header for a form, so that `fetch` can write its own with the boundary.
  const headers = { "Content-Type": "multipart/form-data" };
  const reply = await httpClient.request({ url: `${base}/echo`, method: "post", data, headers });
  expect(reply.data.type).toMatch(/^multipart\/form-data; boundary=/);
  expect(reply.data.body).toContain('name="key"');
});

test("the plain client fails with the server's code, and never carries what was sent", async () => {
  const request = createRequest("get", base, "/weak", {
    query: { token: "hidden" },
    credentials: { accessToken: "hidden" },
  });
  // Turns the rejection into a value; a reply would come through as well, and then fail the checks
  // below.
  const failure = await httpClient.request(request).catch((error: unknown) => error);
  expect(failure).toMatchObject({
    response: { status: 400 },
    message: "Request failed with status code 400",
  });
  // Here the reply's `errorCode` decides, whereas the API client's record for the same path gives
  // the message "b".
  expect(errorConverter.getErrorCode(failure)).toBe(ErrorCode.USER__WEAK_PASSWORD);
  expect(JSON.stringify(failure)).not.toContain("hidden");
});

test.each([
  ["/weak", "a", "b"],
  ["/blocked", "user_block", blocked],
  ["/text", "unknow_error", "Out of order"],
  ["/odd", "x", "y"],
])("the API client turns the answer of %s into one record", async (path, id, message) => {
  const failure = await apiHttpClient
    .request(createRequest("get", base, path))
    .catch((error: unknown) => error);
  expect(failure).toMatchObject({ error: true, messages: [{ id, message }] });
  expect(errorConverter.getErrorCode(failure)).toBe(message);
});

test("no connection, no answer in time and a cancelled request are told apart", async () => {
  // A reply becomes text as well, so an unexpected success fails the comparison.
  const codeOf = (request: Promise<unknown>) =>
    request.then(String, (error) => errorConverter.getErrorCode(error));
  const silent = createRequest("get", base, "/silent");
  const cancel = new AbortController();
  setTimeout(() => cancel.abort(), 20);
  expect(await codeOf(httpClient.request({ ...silent, timeout: 20 }))).toBe(ErrorCode.GENERAL__TIMED_OUT);
  expect(await codeOf(apiHttpClient.request({ ...silent, timeout: 20 }))).toBe(ErrorCode.GENERAL__TIMED_OUT);
  expect(await codeOf(httpClient.request({ ...silent, cancelToken: cancel.signal }))).toBe(
    ErrorCode.GENERAL__CANCELLED,
  );
  // Nothing is expected to listen on this port, so the connection is refused at once.
  const nowhere = createRequest("get", "http://127.0.0.1:1", "/x?token=hidden");
  await expect(httpClient.request(nowhere)).rejects.toMatchObject({
    kind: "network",
    cause: { name: "TypeError" },
  });
  expect(await codeOf(httpClient.request(nowhere))).toBe(ErrorCode.GENERAL__NETWORK_ERROR);
  // The address is shown without its query, so the token in it doesn't reach the text.
  expect(await codeOf(apiHttpClient.request(nowhere))).toBe(
    `${strings.checkYourInternet}\n http://127.0.0.1:1/x`,
  );
});
