import { loadPicture } from "@/dictionary/offline/downloads/loadPicture";
import { getCachedSound } from "@/state/speech/getCachedSound";
import type { ScreenProps } from "@/ui-framework/containers/ScreenProps";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { LessonDetailDelegate } from "../info/LessonDetailDelegate";
import { LessonDownloadDelegate } from "./LessonDownloadDelegate";

export function createLessonDownloadDelegate(
  { eventBusFactory, rootStore }: Pick<ScreenProps, "eventBusFactory" | "rootStore">,
  dialogDelegate: DialogDelegate,
): LessonDownloadDelegate {
  // Downloads go on when the screen has closed, and so must the answers to their requests.
  const eventBus = eventBusFactory.createBus();
  return new LessonDownloadDelegate(eventBus, rootStore, dialogDelegate, new LessonDetailDelegate(eventBus), {
    loadSound: getCachedSound,
    loadPicture,
  });
}
