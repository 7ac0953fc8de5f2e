/*
 * Tests the download queue on a core made for tests, with loaders that fetch nothing. start()
 * joins the queue and a VideoDownloader on one bus and one store and notes each loaded address in
 * order. The test fills the queue twice, runs it, and compares what was queued, loaded and marked
 * as downloaded.
 */
import * as remoteSettings from "@/core/config/remoteSettings";
import { DownloadQueueType } from "@/core/enums/DownloadQueueType";
import { coreStores } from "@/core/stores/coreStores";
import { createTestCore } from "@/core/testing/createTestCore";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { stateStores } from "@/state/stateStores";
import { DownloadQueueDelegate } from "./DownloadQueueDelegate";
import { VideoDownloader } from "./VideoDownloader";

function start() {
  const core = createTestCore({
    stores: [...coreStores, ...stateStores],
  });
  const eventBus = core.eventBusFactory.createBus();
  const { downloadStore } = core.rootStore;
  const downloader = new VideoDownloader(eventBus, core.rootStore);
  const { downloads } = downloader;
  const loaded: string[] = [];
  // Serves for sounds and pictures alike. It throws before it notes the address, so loaded holds
  // successes only.
  const load = async (address: string) => {
    if (address.includes("broken")) throw new Error("gone");
    loaded.push(address);
  };
  const queue = new DownloadQueueDelegate(eventBus, downloadStore, downloader, {
    loadSound: load,
    loadPicture: load,
  });
  return { ...core, eventBus, downloadStore, downloads, queue, loaded };
}

test("everything is queued once, but for ignored pictures, and one failure does not stop the rest", async () => {
  const { queue, downloadStore, downloads, loaded } = start();
  setFailureReporter(() => {});
  // Applies to pictures alone: the shared address is passed over as an image but queued as audio.
  remoteSettings.set("ignoreImageDownload", ["ads."]);
  const shared = "https://ads.example/a";
  queue.addQueueVideoDownload({ images: [shared], audios: [shared, "https://broken"] }, false);
  const first = downloadStore.downloadQueueList.get(shared);
  queue.addQueueVideoDownload({ images: ["https://b"], audios: [shared], videos: ["v"] }, false);
  expect([...downloadStore.downloadQueueList.values()].map(({ _id, type }) => [_id, type])).toEqual([
    [shared, DownloadQueueType.AUDIO],
    ["https://broken", DownloadQueueType.AUDIO],
    ["https://b", DownloadQueueType.IMAGE],
    ["v", DownloadQueueType.VIDEO],
  ]);
  // toBe asks for the very same object: queueing an address again must not replace its entry.
  expect(downloadStore.downloadQueueList.get(shared)).toBe(first);
  downloadStore.downloadQueueList.delete("v");

  // One call works through the whole queue. The broken address leaves it like the others, so the
  // size ends at 0, but it does not count as downloaded.
  await queue.nextDownLoad();
  expect(loaded).toEqual([shared, "https://b"]);
  expect([shared, "https://broken", "https://b"].map(downloads.isDownloaded)).toEqual([true, false, true]);
  expect(downloadStore.downloadQueueList.size).toBe(0);
});
