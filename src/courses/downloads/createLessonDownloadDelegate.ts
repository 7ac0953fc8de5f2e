import { when } from "mobx";
import { loadPicture } from "@/dictionary/offline/downloads/loadPicture";
import { cacheAudioFile, deleteCachedSound } from "@/state/speech/cacheAudioFile";
import type { ScreenProps } from "@/ui-framework/containers/ScreenProps";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { DownloadQueueDelegate } from "@/video/offline/DownloadQueueDelegate";
import { VideoDownloader } from "@/video/offline/VideoDownloader";
import { LessonDownloadDelegate } from "./LessonDownloadDelegate";

export function createLessonDownloadDelegate(
  { eventBusFactory, rootStore }: Pick<ScreenProps, "eventBusFactory" | "rootStore">,
  dialogDelegate: DialogDelegate,
): LessonDownloadDelegate {
  // Downloads go on when the screen has closed, and so must the answers to their requests.
  const eventBus = eventBusFactory.createBus();
  const loaders = { loadSound: cacheAudioFile, loadPicture };
  const { downloadStore } = rootStore;
  const downloader = new VideoDownloader(eventBus, rootStore);
  const { isDownloaded, isDownloadeOrDownloading } = downloader.downloads;
  const queue = new DownloadQueueDelegate(eventBus, downloadStore, downloader, loaders);
  return new LessonDownloadDelegate(eventBus, rootStore, dialogDelegate, {
    ...loaders,
    async loadVideo(id) {
      queue.addQueueVideoDownload({ videosTovi: [id] }, true);
      await when(() => !downloadStore.downloadQueueList.has(id));
      // A video that others host has no file to wait for.
      if (!isDownloaded(id) && (await downloader.hasFile(id)))
        throw new Error("A video could not be loaded.");
    },
    hasVideo: isDownloadeOrDownloading,
    deleteSound: deleteCachedSound,
    deleteVideo: (id) => downloader.deleteById(id),
  });
}
