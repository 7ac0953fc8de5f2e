import { when } from "mobx";
import { createMediaLoaders } from "@/dictionary/offline/downloads/createMediaLoaders";
import type { ScreenProps } from "@/ui-framework/containers/ScreenProps";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { VideoDownloader } from "@/video/offline/VideoDownloader";
import { LessonDownloadDelegate } from "./LessonDownloadDelegate";

export function createLessonDownloadDelegate(
  { eventBusFactory, rootStore }: Pick<ScreenProps, "eventBusFactory" | "rootStore">,
  dialogDelegate: DialogDelegate,
): LessonDownloadDelegate {
  // Downloads go on when the screen has closed, and so must the answers to their requests.
  const eventBus = eventBusFactory.createBus();
  const downloader = new VideoDownloader(eventBus, rootStore);
  const { downloads } = downloader;
  return new LessonDownloadDelegate(eventBus, rootStore, dialogDelegate, {
    ...createMediaLoaders(downloads),
    async loadVideo(id) {
      downloads.addQueueVideoDownload({ videosTovi: [id] }, true);
      await when(() => !downloads.isQueued(id));
      // A video that others host has no file to wait for.
      if (!downloads.isDownloaded(id) && (await downloader.hasFile(id)))
        throw new Error("A video could not be loaded.");
    },
    hasVideo: downloads.isDownloadedOrDownloading,
    async deleteMedia(address) {
      if (downloads.getDownloadInfoById(address)) await downloads.deleteById(address, false);
    },
    deleteVideo: (id) => downloader.deleteById(id),
  });
}
