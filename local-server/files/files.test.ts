/*
 * Tests uploads and downloads over one running server, which all the tests share along with the
 * token of one learner. Most follow the same path: `sign` asks for an address, `upload` puts bytes
 * to it, and a GET on that address without its query reads them back. What one test stores is
 * still there for the next, so each test that uploads needs keys of its own.
 */
import { UploadImageResolver } from "@/validation/serviceRecords";
import { startTestServer, type TestServer } from "../testing/startTestServer";

let server: TestServer;
let token: string;

beforeAll(async () => {
  server = await startTestServer({ uploadKey: "image-key", uploadSecret: "client-secret" });
  ({ token } = await server.signUp("speaker@example.com"));
});
afterAll(() => server.close());

/**
 * Without a token the request has no account, and `secretKeyCli` is the only way left to get an
 * address. The whole reply comes back, so that a test can look at a refusal's status too.
 */
const sign = (key: string, options: { token?: string; secretKeyCli?: string }) => {
  const { token, secretKeyCli } = options;
  const body = { key, type: "audio/wav", keyUpload: "getSignUrl", secretKeyCli };
  return server.call("POST /content/get-sign-url", { token, body });
};
const upload = (url: string, content: string) =>
  server.call(`PUT ${url}`, { body: new TextEncoder().encode(content) });

test("a recording goes to a signed address, and players read it in ranges", async () => {
  const { url } = (await sign("hello.wav", { token })).body;
  expect((await upload(url, "0123456789")).status).toBe(200);
  // The query carries the signature and the expiry, which only the PUT route asks for.
  const address = url.split("?")[0];
  const read = async (range?: string) => {
    const { status, headers, body } = await server.call(`GET ${address}`, {
      headers: range ? { range } : {},
    });
    return [status, body, headers.get("content-range")];
  };
  expect(await read()).toEqual([200, "0123456789", null]);
  expect(await read("bytes=2-4")).toEqual([206, "234", "bytes 2-4/10"]);
  expect(await read("bytes=7-")).toEqual([206, "789", "bytes 7-9/10"]);
  // A range without a start counts from the end: 10 - 2 = 8, so bytes 8 and 9.
  expect(await read("bytes=-2")).toEqual([206, "89", "bytes 8-9/10"]);
  expect(await read("bytes=5-99")).toEqual([206, "56789", "bytes 5-9/10"]);
  // Too large an end is cut to the last byte, but a start at 10 lies behind the last index, 9.
  // Nothing is left to send, so the reply names the size alone.
  expect(await read("bytes=10-")).toEqual([416, "", "bytes */10"]);
  const { headers, body } = await server.call(`HEAD ${address}`);
  expect([headers.get("content-length"), headers.get("content-type"), body]).toEqual(["10", "audio/wav", ""]);
});

test("signed addresses end after ten minutes, and hold for one key and one learner", async () => {
  const { url } = (await sign("mine.wav", { token })).body;
  await upload(url, "mine");
  // The signature covers the key, so the same query does not verify under another one.
  expect((await upload(url.replace("mine.wav", "other.wav"), "forged")).status).toBe(403);
  const stranger = await server.signUp("stranger@example.com");
  const theirs = (await sign("mine.wav", { token: stranger.token })).body.url;
  // This address is properly signed, because signing does not look at who owns the key. The
  // refusal comes from `save`, which finds the file under the first learner's account.
  expect((await upload(theirs, "theirs")).status).toBe(403);
  // One second more than the 600 that an address lasts.
  server.wait(601);
  expect((await upload(url, "late")).status).toBe(403);
  // Neither the stranger's upload nor the late one has replaced the first content.
  expect((await server.call(`GET ${url.split("?")[0]}`)).body).toBe("mine");
});

test("without an account, only the configured secret gives an address, and only for plain names", async () => {
  expect((await sign("a.png", { secretKeyCli: "client-secret" })).status).toBe(200);
  expect((await sign("a.png", { secretKeyCli: "guess" })).status).toBe(403);
  expect((await sign("a.png", {})).status).toBe(403);
  // "a/b" does not begin with the learner's own audio folder, so it is checked as a single name,
  // in which a slash is not allowed.
  for (const key of ["../a", "a/b", "..", "a b"]) expect((await sign(key, { token })).status).toBe(400);
});

test("recordings may lie in folders, but only in those of their speaker", async () => {
  const { token, user } = await server.signUp("tidy@example.com");
  const own = `audio/${user.userId}`;
  const { url } = (await sign(`${own}/chat/1.mp3`, { token })).body;
  await upload(url, "voice");
  expect((await server.call(`GET ${url.split("?")[0]}`)).body).toBe("voice");
  // The last two do begin with the learner's folder and are checked section by section: ".."
  // consists of dots only, and "//" leaves an empty section.
  for (const key of ["audio/other/chat/1.mp3", `${own}/../1.mp3`, `${own}//1.mp3`])
    expect((await sign(key, { token })).status).toBe(400);
});

test("an image form answers where the picture is", async () => {
  const send = (key: string) => {
    const form = new FormData();
    form.append("files", new Blob(["pixels"], { type: "image/png" }), "cat.PNG");
    form.append("key", key);
    return server.call("POST /content/upload-image", { body: form });
  };
  // The reply goes through the app's own resolver, so a change to its shape fails here as well.
  const picture = new UploadImageResolver().resolve((await send("image-key")).body, true);
  // The extension is put in lower case, while `name` stays as it was sent.
  expect(picture).toMatchObject({ name: "cat.PNG", ext: ".png", mime: "image/png", size: 6 });
  expect((await server.call(`GET ${picture.url}`)).body).toBe("pixels");
  expect((await send("guess")).status).toBe(403);
});

test("an uploaded script or page is no code of the app", async () => {
  const getType = async (key: string) => {
    const { url } = (await sign(key, { token })).body;
    await upload(url, "alert(1)");
    return (await server.call(`GET ${url.split("?")[0]}`)).headers.get("content-type");
  };
  for (const key of ["x.js", "x.mjs", "x.html", "x.css"])
    expect(await getType(key)).toBe("application/octet-stream");
  expect(await getType("x.pdf")).toBe("application/pdf");
});

test("an upload that arrives after its account was deleted is refused", async () => {
  const leaving = await server.signUp("leaving@example.com");
  const { url } = (await sign("late.wav", { token: leaving.token })).body;
  const form = new FormData();
  form.append("token", leaving.token);
  await server.call("POST /delete-account-kest", { body: form });
  // The address is still in time and its signature still fits; it is the account lookup in `save`
  // that refuses it.
  expect(await upload(url, "late")).toMatchObject({ status: 403, body: { errorCode: "USER__FORBIDDEN" } });
});
