import { when } from "mobx";
import { createMediaLoaders } from "@/dictionary/offline/downloads/createMediaLoaders";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { VideoDownloader } from "@/video/offline/VideoDownloader";
import { LessonDownloadDelegate } from "./LessonDownloadDelegate";

export function createLessonDownloadDelegate(screen: ScreenTools): LessonDownloadDelegate {
  const { props, rootStore } = screen;
  // Downloads go on when the screen has closed, and so must the answers to their requests.
  const eventBus = props.eventBusFactory.createBus();
  const downloader = new VideoDownloader(eventBus, rootStore);
  const { downloads } = downloader;
  return new LessonDownloadDelegate(
    { ...screen, eventBus },
    {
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
    },
  );
}
