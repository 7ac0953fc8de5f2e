import { DownloadDelegate } from "@/dictionary/offline/downloads/DownloadDelegate";
import { loadPicture } from "@/dictionary/offline/downloads/loadPicture";
import { getCachedSound } from "@/state/speech/getCachedSound";
import type { ScreenProps } from "@/ui-framework/containers/ScreenProps";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { VideoDetailDelegate } from "@/video/catalogue/VideoDetailDelegate";
import { DownloadQueueDelegate } from "@/video/offline/DownloadQueueDelegate";
import { LessonDownloadDelegate } from "./LessonDownloadDelegate";

export function createLessonDownloadDelegate(
  { eventBusFactory, rootStore, getLinkYt }: Pick<ScreenProps, "eventBusFactory" | "rootStore" | "getLinkYt">,
  dialogDelegate: DialogDelegate,
): LessonDownloadDelegate {
  // Downloads go on when the screen has closed, and so must the answers to their requests.
  const eventBus = eventBusFactory.createBus();
  const { downloadStore, networkStore } = rootStore;
  const loaders = { loadSound: getCachedSound, loadPicture };
  const queue = new DownloadQueueDelegate(
    eventBus,
    downloadStore,
    new DownloadDelegate(eventBus, downloadStore),
    new VideoDetailDelegate(eventBus, networkStore, downloadStore),
    getLinkYt,
    loaders,
  );
  return new LessonDownloadDelegate(eventBus, rootStore, dialogDelegate, {
    ...loaders,
    queueVideos: (videosTovi) => queue.addQueueVideoDownload({ videosTovi }, true),
  });
}
