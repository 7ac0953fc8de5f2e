/*
 * Runs the delegate, the media loaders, the saga and the keeper against a real local HTTP server
 * that serves `content` from memory. The server notes the range of each file it sends in `asked`
 * and can stall at a chosen offset, which lets a test cut a download midway and see what is
 * fetched afterwards. `content` is shared and changed by the tests, while `asked` and `hangsAt`
 * are reset before each one.
 */
import { once } from "node:events";
import { readFile } from "node:fs/promises";
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { fileURLToPath } from "node:url";
import { zipSync } from "fflate";
import { runInAction, when } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { RequestError } from "@/core/actions/RequestError";
import * as remoteSettings from "@/core/config/remoteSettings";
import { DownloadQueueType } from "@/core/enums/DownloadQueueType";
import { DownloadStatusType } from "@/core/enums/DownloadStatusType";
import { coreStores } from "@/core/store/coreStores";
import { makeInitialState } from "@/core/store/makeInitialState";
import { createTestCore } from "@/core/testing/createTestCore";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { database } from "@/platform/database";
import { files } from "@/platform/files";
import { cacheAudioFile } from "@/state/speech/cacheAudioFile";
import { stateStores } from "@/state/stateStores";
import { createTestDictionary } from "../../testing/createTestDictionary";
import { DictionaryTranslateModel } from "../DictionaryTranslateModel";
import { CacheFileSaga } from "./CacheFileSaga";
import { createMediaLoaders } from "./createMediaLoaders";
import { DownloadDelegate } from "./DownloadDelegate";
import { keepDownloading } from "./keepDownloading";

const MIB = 1024 * 1024;
/**
 * Nine MiB make three pieces of 4, 4 and 1 MiB, so there is a piece before the cut, one at it and
 * one after it.
 */
const video = Buffer.alloc(9 * MIB, "film");
const content: Record<string, Buffer> = { "/film.mp4": video, "/login.mp4": Buffer.from("<!doctype html>…") };
/** The ranges that were asked for. */
let asked: (string | undefined)[] = [];
/**
 * First byte, as text, of the answer that is to stall.
 */
let hangsAt: string | undefined;

const server = createServer(({ url = "", method, headers }, response) => {
  const whole = content[url];
  if (!whole) return response.writeHead(404).end();
  // Without a range the defaults cover the whole file, so such a request counts as starting at
  // "0".
  const [, start = "0", end = String(whole.length - 1)] = /bytes=(\d+)-(\d+)/.exec(headers.range ?? "") ?? [];
  // The end of an HTTP range is inclusive and that of `subarray` is not: bytes=0-4194303 must give
  // 4,194,304 bytes.
  const part = whole.subarray(Number(start), Number(end) + 1);
  response.writeHead(headers.range ? 206 : 200, { "content-length": part.length });
  // Leaves before `asked` is touched, so the question for the length does not show up among the
  // ranges.
  if (method === "HEAD") return response.end();
  asked.push(headers.range);
  // A stalled answer promises its full length, sends ten bytes and stays open until a test closes
  // the connections.
  if (start !== hangsAt) return response.end(part);
  response.write(part.subarray(0, 10));
  server.emit("hanging");
});

let address = "";
beforeAll(async () => {
  setFailureReporter(() => {});
  // Port 0 lets the system choose a free one, so the address is known only after listening has
  // begun.
  await new Promise<void>((resolve) => server.listen(0, resolve));
  address = `http://localhost:${(server.address() as AddressInfo).port}`;
});
afterAll(() => {
  // `close` waits for open connections to end, and a stalled one would not end by itself.
  server.closeAllConnections();
  server.close();
});
beforeEach(() => {
  asked = [];
  hangsAt = undefined;
});

/**
 * Gives fresh stores and a fresh delegate. The delegate's maps of work under way belong to its
 * module and are not renewed, so an id whose download still runs would meet that download again.
 */
function start() {
  const rootStore = makeInitialState([...coreStores, ...stateStores]);
  const publish = jest.fn();
  const downloads = new DownloadDelegate({ publish }, rootStore.downloadStore);
  const getStatus = (id: string) => downloads.getDownloadInfoById(id)?.download.status;
  return { rootStore, publish, downloads, getStatus };
}

test("a video that was cut off goes on where it was, and takes its place only when it is whole", async () => {
  const { downloads, publish, getStatus } = start();
  hangsAt = String(4 * MIB);
  const ended = downloads.downLoadVideo("v1", { uri: `${address}/film.mp4` }, { _id: "v1" });
  const entry = downloads.getDownloadInfoById("v1")!;
  // By now the first piece is complete and the second has begun, which is the moment to cut.
  await once(server, "hanging");
  server.closeAllConnections();
  // This resolves although the download failed: the delegate turns the failure into a status.
  await ended;
  expect(entry.download).toMatchObject({ status: DownloadStatusType.Error, size: video.length });
  expect(await files.exists("documents/v1/v1.mp4")).toBe(false);

  [asked, hangsAt] = [[], undefined];
  await downloads.resume(entry);
  // The first piece is on the device already, so just the second and third are fetched.
  expect(asked).toEqual([`bytes=${4 * MIB}-${8 * MIB - 1}`, `bytes=${8 * MIB}-${9 * MIB - 1}`]);
  expect(video.equals(await files.readBytes("documents/v1/v1.mp4"))).toBe(true);
  // The folder of pieces must be gone once they are joined.
  expect(await files.list("documents/v1")).toEqual(["v1.mp4"]);
  expect(downloads.getDownloadInfoById("v1")?.download).toMatchObject({ progress: 100, path: "/v1/v1.mp4" });
  // The attempt that failed publishes nothing; the one event is the success.
  expect(publish).toHaveBeenCalledTimes(1);

  await downloads.deleteById("v1", false);
  expect([getStatus("v1"), await files.list("documents/v1")]).toEqual([
    DownloadStatusType.DownloadDelete,
    [],
  ]);
});

test("cancelling leaves nothing behind, and neither does a page that came in place of the file", async () => {
  const { downloads, getStatus } = start();
  hangsAt = "0";
  void downloads.downLoadVideo("v2", { uri: `${address}/film.mp4` }, null);
  // Called in the same tick as the download, this aborts it before its turn begins; the removal
  // then waits behind it.
  await downloads.deleteById("v2", false);
  expect([getStatus("v2"), await files.list("documents/v2")]).toEqual([
    DownloadStatusType.DownloadDelete,
    [],
  ]);
  hangsAt = undefined;
  // The page arrives with the right length and status 200, so it is its first characters that give
  // it away.
  await downloads.downLoadVideo("v2", { uri: `${address}/login.mp4` }, null);
  expect([getStatus("v2"), await files.exists("documents/v2/v2.mp4")]).toEqual([
    DownloadStatusType.Error,
    false,
  ]);
  // The folder named after an id is deleted with it.
  await expect(downloads.deleteById("", false)).rejects.toThrow("cannot name a download");
});

test("a dictionary is unpacked to where look-ups find it; a damaged one is not", async () => {
  const { downloads, getStatus } = start();
  await createTestDictionary("made/word.db");
  const dictionary = await files.readBytes("documents/made/word.db");
  // The first entry points out of its folder. Its 9 bytes must not count in the size, which is
  // that of the unpacked word.db and not of the archive.
  const archive = Buffer.from(zipSync({ "../word.db": new Uint8Array(9), "word.db": dictionary }));
  // A zip keeps its directory at the end, so the first half cannot be read as an archive.
  content["/cut.zip"] = archive.subarray(0, archive.length / 2);
  content["/fr.zip"] = archive;
  await downloads.downLoadDicById("fr", `${address}/cut.zip`);
  expect(getStatus("fr")).toBe(DownloadStatusType.Error);
  // After a failure the same id can start again, even from another address.
  await downloads.downLoadDicById("fr", `${address}/fr.zip`);
  expect(downloads.getDownloadInfoById("fr")?.download.size).toBe(dictionary.length);

  const model = new DictionaryTranslateModel();
  const db = database.createDatabase();
  expect(await model.checkAndOpenDictionaryTranslate(db, "dic_from_zip5fr/fr/word.db", "fr")).toBe(true);
  expect((await model.transInfo(db, "went"))?.text).toBe("đi");
  await db.close();
  expect(await files.list("documents/dic_from_zip5fr/fr")).toEqual(["word.db"]);
});

test("everything is queued once, but for ignored pictures", () => {
  const { rootStore, downloads } = start();
  const { downloadQueueList } = rootStore.downloadStore;
  remoteSettings.set("ignoreImageDownload", ["ads."]);
  const shared = "https://ads.example/a";
  // The list of ignored addresses applies to pictures alone, so the same address is still queued
  // as a sound.
  downloads.addQueueVideoDownload({ images: [shared], audios: [shared] }, false);
  const first = downloadQueueList.get(shared);
  downloads.addQueueVideoDownload({ images: ["https://b"], audios: [shared], videos: ["v"] }, false);
  expect([...downloadQueueList.values()].map(({ _id, type }) => [_id, type])).toEqual([
    [shared, DownloadQueueType.AUDIO],
    ["https://b", DownloadQueueType.IMAGE],
    ["v", DownloadQueueType.VIDEO],
  ]);
  // The same object, not an equal one: queueing again must not replace an entry.
  expect(downloadQueueList.get(shared)).toBe(first);
});

test("queued pictures and sounds are kept among the documents, and those that fail do not stop the rest", async () => {
  const { downloads, getStatus } = start();
  const { loadPicture, loadSound } = createMediaLoaders(downloads);
  Object.assign(content, { "/cat.png": Buffer.from("cat"), "/cat.m4a": Buffer.from("meow") });
  const [picture, sound] = [`${address}/cat.png`, `${address}/cat.m4a`];
  // Three addresses answer 404 and the fourth sends a web page.
  const missing = ["a.png", "b.png", "c.png", "login.mp4"].map((name) => `${address}/${name}`);
  // The four that fail come first and fill all four places, so the picture and the sound can begin
  // only if failed items leave the queue.
  const outcomes = await Promise.allSettled([...[...missing, picture].map(loadPicture), loadSound(sound)]);
  expect(outcomes.filter(({ status }) => status === "rejected")).toHaveLength(missing.length);
  expect(missing.map(getStatus)).toEqual(missing.map(() => DownloadStatusType.Error));

  // With the cache emptied and `asked` cleared, the sound has to come from the documents without
  // another transfer.
  await files.delete("cache/");
  asked = [];
  const path = downloads.getPath(picture) ?? "";
  expect(path).toMatch(/^documents\/image_\w+\.jpg$/);
  expect(await files.readText(path)).toBe("cat");
  expect(await cacheAudioFile(sound)).toBe(await files.getUri(downloads.getPath(sound) ?? ""));
  expect(asked).toEqual([]);

  content["/a.png"] = Buffer.from("found");
  // A failed address has left the queue and is not downloaded, so loading it queues it afresh.
  await loadPicture(`${address}/a.png`);
  // The entry knows that this is a picture; `false` would matter only without an entry.
  await downloads.deleteById(picture, false);
  expect([await files.exists(path), await files.exists(downloads.getPath(sound) ?? "")]).toEqual([
    false,
    true,
  ]);
});

test("a file from elsewhere is kept on the device, or reported missing", async () => {
  const { bus } = createTestCore({ publicSagas: [() => new CacheFileSaga()] });
  const cache = (name: string) =>
    bus.request(ActionType.IMG__SYNTHESIZE, { uri: address + name, languageCode: "en" });
  content["/dog.m4a"] = Buffer.from("woof");
  const { filePath } = await cache("/dog.m4a");
  // The saga answers with a file URI, which Node must turn into a path before reading.
  expect(await readFile(fileURLToPath(filePath), "utf8")).toBe("woof");
  await expect(cache("/nothing.m4a")).rejects.toThrow(RequestError);
});

test("a download that lost its connection goes on when that is back", async () => {
  const { rootStore, downloads, getStatus } = start();
  const setConnected = (isConnected: boolean) =>
    runInAction(() => {
      rootStore.networkStore.isConnected = isConnected;
    });
  setConnected(false);
  const stop = keepDownloading(rootStore, downloads);
  const film = content["/film.mp4"]!;
  // Without its content the server answers 404, which makes the download fail as a lost connection
  // would.
  delete content["/film.mp4"];
  await downloads.downLoadVideo("v3", { uri: `${address}/film.mp4` }, null);
  expect(getStatus("v3")).toBe(DownloadStatusType.Error);
  content["/film.mp4"] = film;
  // The test itself never calls `resume`, so the download can finish only through
  // `keepDownloading`.
  setConnected(true);
  await when(() => downloads.isDownloaded("v3"));
  stop();
});
